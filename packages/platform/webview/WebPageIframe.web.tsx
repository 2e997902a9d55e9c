import { useEffect, useEffectEvent, useImperativeHandle, useLayoutEffect, useRef } from 'react';
import { setCookies } from '../cookies';
import { type IframeCommand, type IframeReport, iframeBridgeScript } from './iframeBridgeScript';
import type { WebPageState, WebViewProps } from './types';

type PageFrameProps = Omit<WebViewProps, 'style'> & { onReload: () => void };

/**
 * Shows a web page in an iframe. Only pages that include `iframeBridgeScript` report their title, history, scrolling
 * and messages.
 */
export function WebPageIframe(props: PageFrameProps) {
  const { ref, source, javaScriptEnabled = true, onReload } = props;
  const frame = useRef<HTMLIFrameElement>(null);
  const page = useRef<WebPageState>(undefined);

  useImperativeHandle(ref, () => {
    function send(message: string | IframeCommand) {
      // A page that was passed as an HTML string has no origin to which the message could be restricted.
      const target = 'html' in source ? '*' : new URL(page.current?.url ?? source.uri).origin;
      frame.current?.contentWindow?.postMessage(message, target);
    }
    return {
      reload: onReload,
      goBack: () => send({ webView: 'back' }),
      postMessage: send,
      call: (name, ...args) => send({ webView: 'call', name, args }),
    };
  }, [source, onReload]);

  const receive = useEffectEvent((event: MessageEvent<IframeReport | undefined>) => {
    const report = event.data;
    if (event.source !== frame.current?.contentWindow || !report?.webView) return;
    const { url, title, canGoBack } = report;
    // Ignores messages with a forged URL. The URL must match the origin that the browser reports.
    if ('uri' in source && !String(url).startsWith(`${event.origin}/`)) return;
    page.current = { url, title: String(title), canGoBack };
    if (report.webView === 'start') props.onLoadStart?.();
    if (report.webView === 'page') props.onPageChange?.(page.current);
    if (report.webView === 'message') props.onMessage?.(report.text, page.current);
    if (report.webView === 'scroll') props.onScroll?.(report.scroll);
  });

  const finish = useEffectEvent(async () => {
    const inside = frame.current?.contentDocument;
    if ('uri' in source && !inside && !page.current && !(await isReachable(source.uri))) {
      props.onError?.({ code: -1, description: 'net::ERR_FAILED' });
      return;
    }
    if ('uri' in source && inside && props.script) run(props.script, inside);
    props.onLoadProgress?.(1);
    props.onLoadEnd?.(page.current ?? { url: 'uri' in source ? source.uri : '', title: '', canGoBack: false });
  });

  const start = useEffectEvent((element: HTMLIFrameElement) => {
    props.onLoadStart?.();
    if ('html' in source) {
      element.srcdoc = completePage(source.html, props.script);
    } else if (/^https?:/i.test(source.uri)) {
      setCookies(source.uri, props.cookies ?? []).catch(() => {});
      element.src = source.uri;
    } else {
      props.onError?.({ code: -10, description: 'net::ERR_UNKNOWN_URL_SCHEME' });
    }
  });

  useEffect(() => {
    const listener = (event: MessageEvent) => receive(event);
    window.addEventListener('message', listener);
    return () => window.removeEventListener('message', listener);
  }, []);

  // Sets the URL in an effect instead of in the element's props, so that the cookies are stored before the page is
  // requested.
  useLayoutEffect(() => {
    const element = frame.current;
    if (!element) return;
    let finishing = 0;
    const listener = () => {
      // Waits for messages that the page sent while it was loading.
      clearTimeout(finishing);
      finishing = window.setTimeout(() => finish());
    };
    element.addEventListener('load', listener);
    start(element);
    return () => {
      element.removeEventListener('load', listener);
      clearTimeout(finishing);
    };
  }, []);

  const rights = [
    'allow-forms allow-popups',
    javaScriptEnabled && 'allow-scripts',
    'uri' in source && 'allow-same-origin',
  ];
  return (
    <iframe
      ref={frame}
      title="web view"
      name={props.globals && JSON.stringify(props.globals)}
      sandbox={rights.filter(Boolean).join(' ')}
      style={{ border: 0, width: '100%', height: '100%' }}
    />
  );
}

/** Checks that the server responds, since an iframe reports the browser's error page as a successful load. */
const isReachable = (uri: string) =>
  fetch(uri, { mode: 'no-cors' }).then(
    () => true,
    () => false,
  );

function run(script: string, inside: Document) {
  const element = inside.createElement('script');
  element.textContent = script;
  inside.body.append(element);
}

function completePage(html: string, script = '') {
  const tag = (code: string) => `<script>${code.replace(/<\/script/gi, '<\\/script')}</script>`;
  return (
    html.replace(/^\s*(<!doctype[^>]*>)?/i, doctype => doctype + tag(iframeBridgeScript)) + (script && tag(script))
  );
}
