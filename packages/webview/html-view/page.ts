import { Palette } from '@pelloq/ui-kit/theme';

const policy = [
  "default-src 'none'",
  'img-src * data:',
  'media-src * data:',
  'font-src * data:',
  "style-src * 'unsafe-inline'",
  "base-uri 'none'",
  "form-action 'none'",
].join('; ');

/** Loads images over HTTPS even if their URL starts with "http:". */
const encryptedPolicy = `${policy}; upgrade-insecure-requests`;

// Wide content scrolls horizontally inside the body, and the page takes the height of its content. Chinese text can
// wrap after each character, so tables limited to a phone's width would get columns of one character. Instead, columns
// are as wide as their text, up to half of the screen. Widths that were set for printing are overridden.
const getStyles = (linkColor: string) => `
  html { overflow: hidden; }
  body {
    margin: 0; overflow-x: auto; overflow-wrap: break-word; -webkit-text-size-adjust: 100%;
    font: 14px/1.75 -apple-system, Roboto, sans-serif; color: ${Palette.Text.Primary};
  }
  img, video { max-width: 100%; height: auto; }
  table {
    width: max-content !important; min-width: 100%; max-width: none !important; table-layout: auto !important;
    border-collapse: collapse;
  }
  td, th { width: auto !important; max-width: 11em; padding: 4px 6px; border: 1px solid ${Palette.Ribs.Divider}; }
  a { color: ${linkColor}; }`;

/**
 * Creates a page for HTML from a service. The content security policy comes first, so that it applies to all of the
 * HTML. The `lang` attribute determines the browser's font, even for Latin letters.
 */
export const toPage = (html: string, linkColor: string, isEncrypted = false) => `<!doctype html>
<html lang="zh-CN"><head>
  <meta charset="utf-8">
  <meta http-equiv="Content-Security-Policy" content="${isEncrypted ? encryptedPolicy : policy}">
  <meta name="viewport" content="width=device-width, initial-scale=1">
  <style>${getStyles(linkColor)}</style>
</head><body>${disableMetaTags(html)}</body></html>`;

/** Disables meta tags. A "refresh" tag could open another page, which content security policies can't prevent. */
const disableMetaTags = (html: string) => html.replace(/<meta\b/gi, '<x-meta');

/** Whether a link may be opened, in a browser or another app. All other links do nothing. */
export const isOpenable = (url: string | null) => /^\s*(https?|tel|mailto):/i.test(url ?? '');
