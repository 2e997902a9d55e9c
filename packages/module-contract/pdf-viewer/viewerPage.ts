/** What the app and the page that draws PDFs tell each other. */
export type PdfViewerMessage = { type: string; data?: unknown; error?: unknown };

/** The page's address with the present time, so that no older copy of it is shown. */
export function ontainUrl(page: string) {
  return `${page}${page.includes('?') ? '&' : '?'}time=${Date.now()}`;
}

/** As the page takes it: percent-encoded, apostrophes too, so that nothing in it can end a text. */
export const encodeMessage = (message: PdfViewerMessage) =>
  encodeURIComponent(JSON.stringify(message)).replaceAll("'", '%27');

/** Whatever a page posts, the app goes on. */
export function readMessage(text: string): PdfViewerMessage | undefined {
  try {
    const message = JSON.parse(text);
    return typeof message?.type === 'string' ? message : undefined;
  } catch {
    return undefined;
  }
}
