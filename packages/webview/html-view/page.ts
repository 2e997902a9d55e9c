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

/** Asks for pictures by an encrypted address where theirs isn't. */
const encryptedPolicy = `${policy}; upgrade-insecure-requests`;

// What is too wide scrolls sideways inside of the body; the page itself is as high as its content. Chinese text breaks
// after each character, so that a table held to the width of a phone would be one character a column. Its columns are as
// wide as their texts instead, at most half of the phone, whatever widths were set for paper.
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
 * The page around a text. Its policy comes first, so that it holds for all of the text. By its language the browser
 * chooses the typeface, Latin letters included.
 */
export const toPage = (html: string, linkColor: string, isEncrypted = false) => `<!doctype html>
<html lang="zh-CN"><head>
  <meta charset="utf-8">
  <meta http-equiv="Content-Security-Policy" content="${isEncrypted ? encryptedPolicy : policy}">
  <meta name="viewport" content="width=device-width, initial-scale=1">
  <style>${getStyles(linkColor)}</style>
</head><body>${disableMetaTags(html)}</body></html>`;

/** A text could lead the reader elsewhere by a "refresh", which no policy forbids. */
const disableMetaTags = (html: string) => html.replace(/<meta\b/gi, '<x-meta');

/** Whether a link leads out of the app; all others do nothing. */
export const isOpenable = (url: string | null) => /^\s*(https?|tel|mailto):/i.test(url ?? '');
