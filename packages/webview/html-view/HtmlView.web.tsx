import { useApplicationContext } from '@pelloq/application';
import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { createHtmlPage, isExternalLink } from './page';
import type { HtmlViewProps } from './types';

/** Shows HTML in an iframe without scripts. The app accesses the frame's document to set its height and links. */
export function HtmlView({ html, style }: HtmlViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const [height, setHeight] = useState(0);
  const { primaryColor } = useApplicationContext();
  const page = createHtmlPage(html, primaryColor);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new page has to be observed again
  useEffect(() => {
    const size = new ResizeObserver(([{ target }]) => setHeight((target as HTMLElement).offsetHeight));
    let frameRequest: number;
    // Polls until the HTML is parsed, since the frame's `load` event waits for all images.
    function observePage() {
      const inside = frame.current?.contentDocument;
      if (inside?.URL !== 'about:srcdoc' || inside.readyState === 'loading') {
        frameRequest = requestAnimationFrame(observePage);
        return;
      }
      for (const link of inside.querySelectorAll('a, area')) prepareLink(link);
      size.observe(inside.body);
    }
    observePage();
    return () => {
      cancelAnimationFrame(frameRequest);
      size.disconnect();
    };
  }, [page]);

  return (
    <View style={style}>
      <iframe
        key={page}
        ref={frame}
        title="正文"
        srcDoc={page}
        sandbox="allow-same-origin allow-popups allow-popups-to-escape-sandbox"
        allowFullScreen
        style={{ display: 'block', width: '100%', height, border: 0 }}
      />
    </View>
  );
}

/**
 * Makes a link open in a new tab, or disables it. Uses attributes, since properties such as `href` aren't strings for
 * links in SVG images.
 */
function prepareLink(link: Element) {
  const url = link.getAttribute('href') ?? link.getAttribute('xlink:href');
  link.removeAttribute('xlink:href');
  if (url && isExternalLink(url)) link.setAttribute('href', url);
  else link.removeAttribute('href');
  link.setAttribute('target', /^\s*http/i.test(url ?? '') ? '_blank' : '');
  link.setAttribute('rel', 'noopener noreferrer');
}
