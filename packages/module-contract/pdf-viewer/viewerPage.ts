/** Message between the app and the web page that renders PDFs. */
export type PdfViewerMessage = { type: string; data?: unknown; error?: unknown };

/** Returns the viewer page's URL with a timestamp, which prevents the web view from showing a cached copy. */
export function ontainUrl(page: string) {
  return `${page}${page.includes('?') ? '&' : '?'}time=${Date.now()}`;
}

/**
 * Percent-encodes a message for the viewer page, including apostrophes, so it can be inserted into a JavaScript string.
 */
export const encodePdfViewerMessage = (message: PdfViewerMessage) =>
  encodeURIComponent(JSON.stringify(message)).replaceAll("'", '%27');

/** Parses a message from the viewer page. Returns undefined if it is malformed. */
export function parsePdfViewerMessage(text: string): PdfViewerMessage | undefined {
  try {
    const message = JSON.parse(text);
    return typeof message?.type === 'string' ? message : undefined;
  } catch {
    return undefined;
  }
}
