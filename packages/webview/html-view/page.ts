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

/** Content security policy that loads images over HTTPS even if their URL starts with "http:". */
const encryptedPolicy = `${policy}; upgrade-insecure-requests`;

// Styles for HTML content on a phone's screen. Wide content scrolls horizontally. Tables may be wider than the screen:
// Chinese text can wrap after each character, so a narrow table would get columns of one character. Instead, columns
// are as wide as their text, up to half of the screen. This overrides widths that were set for printing.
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
 * Wraps HTML from a service into a complete page. The content security policy comes first, so that it applies to
 * everything after it. The `lang` attribute determines which font the browser uses, even for Latin letters.
 */
export const createHtmlPage = (html: string, linkColor: string, isEncrypted = false) => `<!doctype html>
<html lang="zh-CN"><head>
  <meta charset="utf-8">
  <meta http-equiv="Content-Security-Policy" content="${isEncrypted ? encryptedPolicy : policy}">
  <meta name="viewport" content="width=device-width, initial-scale=1">
  <style>${getStyles(linkColor)}</style>
</head><body>${disableMetaTags(html)}</body></html>`;

/** Disables meta tags. A "refresh" tag could open another page, which content security policies can't prevent. */
const disableMetaTags = (html: string) => html.replace(/<meta\b/gi, '<x-meta');

/** Whether a link in the HTML may be opened, in a browser or another app. All other links do nothing. */
export const isExternalLink = (url: string | null) => /^\s*(https?|tel|mailto):/i.test(url ?? '');
