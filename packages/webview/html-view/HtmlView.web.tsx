import { useApplicationContext } from '@pelloq/application';
import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { isOpenable, toPage } from './page';
import type { HtmlViewProps } from './types';

/** A frame that may run no scripts; the app looks into it from outside. */
export function HtmlView({ html, style }: HtmlViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const [height, setHeight] = useState(0);
  const { primaryColor } = useApplicationContext();
  const page = toPage(html, primaryColor);

  // biome-ignore lint/correctness/useExhaustiveDependencies: another page is measured anew
  useEffect(() => {
    const size = new ResizeObserver(([{ target }]) => setHeight((target as HTMLElement).offsetHeight));
    let frameRequest: number;
    // As soon as the text is there: the frame's own event would wait for the last picture.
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

/** By attributes, since the links of a drawing have no properties that could be set. */
function prepareLink(link: Element) {
  const url = link.getAttribute('href') ?? link.getAttribute('xlink:href');
  link.removeAttribute('xlink:href');
  if (url && isOpenable(url)) link.setAttribute('href', url);
  else link.removeAttribute('href');
  link.setAttribute('target', /^\s*http/i.test(url ?? '') ? '_blank' : '');
  link.setAttribute('rel', 'noopener noreferrer');
}
