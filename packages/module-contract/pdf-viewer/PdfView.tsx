import { useApplicationContext } from '@pelloq/application';
import { areGlobalsLate } from '@pelloq/platform/webview';
import { originOf, type WebPageState, WebView, type WebViewProps, type WebViewReference } from '@pelloq/webview';
import { type RefObject, useImperativeHandle, useRef, useState } from 'react';
import { encodeMessage, ontainUrl, type PdfViewerMessage, readMessage } from './viewerPage';

export type PdfViewReference = {
  getWebRef: () => WebViewReference | null;
  sendMessage: (message: PdfViewerMessage) => void;
  insertItem: (items: unknown, options?: unknown) => void;
  scrollTo: (target: unknown) => void;
  deleteItem: (name: string) => void;
  textToBase64: (name: string, config: unknown, text: string, data?: unknown) => void;
  captureItem: (name: string, data?: unknown, scale?: number) => void;
  setWaterMask: (config: unknown) => void;
  setPdf: (address: string) => void;
  isScrolling: () => boolean;
  /** Whether the phone shows the page with another web core than its own; unknown until the page has said so. */
  isX5: () => boolean | undefined;
};

type Viewer = RefObject<PdfViewReference | null>;
type Listener = (viewer: Viewer, content: unknown) => void;

export type PdfViewProps = Omit<WebViewProps, 'ref' | 'source' | 'globals' | 'onMessage'> & {
  ref: Viewer;
  pdfUrl: string;
  /** Sees each message first; true keeps it from the other listeners. */
  onEventCallBack?: (viewer: Viewer, message: PdfViewerMessage) => boolean | undefined;
  onLifeCycle?: (viewer: Viewer, message: PdfViewerMessage) => void;
  onPageInfo?: Listener;
  onPageError?: Listener;
  onClick?: Listener;
  onDocumentInfo?: Listener;
  onCapture?: Listener;
};

/** What only a page with a document has to tell. */
const toldOfDocument = ['LoadSuccess', 'PagesInfo', 'DocumentInfo'];

/** A PDF, drawn by a page that the platform hosts. */
export function PdfView({
  ref,
  pdfUrl,
  onEventCallBack,
  onLifeCycle,
  onPageInfo,
  onPageError,
  onClick,
  onDocumentInfo,
  onCapture,
  onLoadStart,
  onLoadEnd,
  ...webViewProps
}: PdfViewProps) {
  const { pdfViewerUrl } = useApplicationContext().config;
  const [uri] = useState(() => ontainUrl(pdfViewerUrl));
  const page = useRef<WebViewReference>(null);
  const isScrolling = useRef(false);
  const userAgent = useRef<string>(undefined);
  const knowsDocument = useRef(false);

  useImperativeHandle(ref, () => {
    const send = (type: string, data: unknown) => page.current?.call('_onMessage', encodeMessage({ type, data }));
    return {
      getWebRef: () => page.current,
      sendMessage: message => page.current?.call('_onMessage', encodeMessage(message)),
      insertItem: (items, options) => send('InsertItem', { items, options }),
      scrollTo: target => send('ScrollTo', target),
      deleteItem: name => send('RemoveItem', { name }),
      textToBase64: (name, config, text, data) => send('TextToBase64', { name, data, config, text }),
      captureItem: (name, data, scale) => send('CaptureItem', { name, data, scale }),
      setWaterMask: config => send('SetWaterMask', config),
      setPdf: address => send('SetPdf', address),
      isScrolling: () => isScrolling.current,
      isX5: () => userAgent.current?.includes('TBS'),
    };
  });

  /** A link in a document may lead to any page, which is then neither heard nor given the document. */
  const isViewer = ({ url }: WebPageState) => originOf(url) === originOf(uri);

  /** For a page whose global came too late. Each time, it would fetch the same document once more. */
  function handOver() {
    if (!knowsDocument.current) ref.current?.setPdf(pdfUrl);
    knowsDocument.current = true;
  }

  function receive(text: string) {
    const message = readMessage(text);
    if (!message) return;
    const { type, data, error } = message;
    if (toldOfDocument.includes(type)) knowsDocument.current = true;
    if (onEventCallBack?.(ref, message)) return;
    if (type === 'LoadSuccess') onLifeCycle?.(ref, message);
    if (type === 'PagesInfo') onPageInfo?.(ref, data);
    if (type === 'LoadError' || type === 'SourceError') onPageError?.(ref, error);
    if (type === 'Click') onClick?.(ref, data);
    if (type === 'DocumentInfo') onDocumentInfo?.(ref, data);
    if (type === 'Capture') onCapture?.(ref, data);
    if (type === 'ScrollingChanged') isScrolling.current = data === true;
    if (type === 'userAgent') userAgent.current = String(data);
  }

  return (
    <WebView
      {...webViewProps}
      ref={page}
      source={{ uri }}
      globals={{ _pdf: pdfUrl }}
      onLoadStart={() => {
        knowsDocument.current = false;
        onLoadStart?.();
      }}
      onLoadEnd={event => {
        if (areGlobalsLate() && isViewer(event.nativeEvent)) handOver();
        onLoadEnd?.(event);
      }}
      onMessage={({ nativeEvent }) => isViewer(nativeEvent) && receive(nativeEvent.data)}
    />
  );
}
