import { useApplicationContext } from '@pelloq/application';
import { canPageRunBeforeGlobals } from '@pelloq/platform/webview';
import { getOrigin, type WebPageState, WebView, type WebViewProps, type WebViewReference } from '@pelloq/webview';
import { type RefObject, useImperativeHandle, useRef, useState } from 'react';
import { encodePdfViewerMessage, ontainUrl, type PdfViewerMessage, parsePdfViewerMessage } from './viewerPage';

export type PdfViewReference = {
  getWebRef: () => WebViewReference | null;
  sendMessage: (message: PdfViewerMessage) => void;
  insertItem: (items: unknown, options?: unknown) => void;
  scrollTo: (target: unknown) => void;
  deleteItem: (name: string) => void;
  textToBase64: (name: string, config: unknown, text: string, data?: unknown) => void;
  captureItem: (name: string, data?: unknown, scale?: number) => void;
  setWaterMask: (config: unknown) => void;
  setPdf: (url: string) => void;
  isScrolling: () => boolean;
  /** Whether Android renders the page with the X5 web engine. Undefined until the page has sent its user agent. */
  isX5: () => boolean | undefined;
};

type Viewer = RefObject<PdfViewReference | null>;
type Listener = (viewer: Viewer, content: unknown) => void;

export type PdfViewProps = Omit<WebViewProps, 'ref' | 'source' | 'globals' | 'onMessage'> & {
  ref: Viewer;
  pdfUrl: string;
  /** Called with each message from the viewer page, before the other listeners. Return true to skip them. */
  onEventCallBack?: (viewer: Viewer, message: PdfViewerMessage) => boolean | undefined;
  onLifeCycle?: (viewer: Viewer, message: PdfViewerMessage) => void;
  onPageInfo?: Listener;
  onPageError?: Listener;
  onClick?: Listener;
  onDocumentInfo?: Listener;
  onCapture?: Listener;
};

/** Message types that the page sends only after it has received a document. */
const documentMessages = ['LoadSuccess', 'PagesInfo', 'DocumentInfo'];

/** Displays a PDF in a web view, using a viewer page that the platform hosts. */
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
  const hasDocument = useRef(false);

  useImperativeHandle(ref, () => {
    const send = (type: string, data: unknown) =>
      page.current?.call('_onMessage', encodePdfViewerMessage({ type, data }));
    return {
      getWebRef: () => page.current,
      sendMessage: message => page.current?.call('_onMessage', encodePdfViewerMessage(message)),
      insertItem: (items, options) => send('InsertItem', { items, options }),
      scrollTo: target => send('ScrollTo', target),
      deleteItem: name => send('RemoveItem', { name }),
      textToBase64: (name, config, text, data) => send('TextToBase64', { name, data, config, text }),
      captureItem: (name, data, scale) => send('CaptureItem', { name, data, scale }),
      setWaterMask: config => send('SetWaterMask', config),
      setPdf: url => send('SetPdf', url),
      isScrolling: () => isScrolling.current,
      isX5: () => userAgent.current?.includes('TBS'),
    };
  });

  /**
   * Checks that the web view still shows the viewer page. A link in the document may have opened another page, which
   * must not receive the document or send messages to the app.
   */
  const isViewerPage = ({ url }: WebPageState) => getOrigin(url) === getOrigin(uri);

  /**
   * Sends the URL of the document to the viewer page. Needed if the page has loaded before its `_pdf` global was set.
   * Sends the URL only once, because the page would download the document again each time.
   */
  function sendDocument() {
    if (!hasDocument.current) ref.current?.setPdf(pdfUrl);
    hasDocument.current = true;
  }

  function handleMessage(text: string) {
    const message = parsePdfViewerMessage(text);
    if (!message) return;
    const { type, data, error } = message;
    if (documentMessages.includes(type)) hasDocument.current = true;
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
        hasDocument.current = false;
        onLoadStart?.();
      }}
      onLoadEnd={event => {
        if (canPageRunBeforeGlobals() && isViewerPage(event.nativeEvent)) sendDocument();
        onLoadEnd?.(event);
      }}
      onMessage={({ nativeEvent }) => isViewerPage(nativeEvent) && handleMessage(nativeEvent.data)}
    />
  );
}
