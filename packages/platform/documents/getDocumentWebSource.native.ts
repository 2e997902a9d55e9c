import { Platform } from 'react-native';
import { getFileUrl, readTextFile } from '../files';
import type { WebViewSource } from '../webview/types';

const shownByView = /\.(pdf|docx?|xlsx?|pptx?|rtf|txt|csv|jpe?g|png|gif|webp|heic|tiff?|bmp|mp4|mov|m4v|mp3|m4a)$/i;

export async function getDocumentWebSource(path: string): Promise<WebViewSource | undefined> {
  if (Platform.OS !== 'ios' || !shownByView.test(path)) return undefined;
  const file = { uri: await getFileUrl(path) };
  // The web view assumes a legacy encoding for text files, which garbles UTF-8. So the app reads these files and passes
  // them as HTML.
  return /\.(txt|csv)$/i.test(path) ? readTextFile(path).then(textPage, () => file) : file;
}

const textPage = (text: string) => ({
  html: `<meta name="viewport" content="width=device-width">
    <pre style="white-space: pre-wrap; font: 16px sans-serif">${text.replace(/&/g, '&amp;').replace(/</g, '&lt;')}</pre>`,
});
