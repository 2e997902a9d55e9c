import { useQueryOnMount } from '@pelloq/http/useQueryOnMount';
import axios from 'axios';

/**
 * Loads the HTML of a news item. Uses a plain request without the user's token, because the file can be on any server.
 */
export const useNewsHtml = (url = '') =>
  useQueryOnMount(async () => {
    if (!url) throw new Error();
    const { data } = await axios.get<string>(url, { responseType: 'text', timeout: 20_000 });
    return prepareNewsHtml(data, url);
  }, {});

/**
 * Prepares the HTML for display inside the app. Makes relative URLs absolute and stops videos from playing
 * automatically.
 */
export function prepareNewsHtml(html: string, url: string) {
  return html
    .replace(/(\s(?:src|href|poster)=)(["'])(?!#)(.*?)\2/gi, (_, attribute, quote, link) => {
      return attribute + quote + toAbsoluteUrl(link, url) + quote;
    })
    .replace(/<video\b[^>]*/gi, video => `${video.replace(/\s(autoplay|style)\b(=(["']).*?\3)?/gi, '')} ${player}`);
}

function toAbsoluteUrl(link: string, base: string) {
  try {
    return new URL(link, base).href;
  } catch {
    return link;
  }
}

const player =
  'controls playsinline controlslist="nofullscreen nodownload" ' +
  'style="display: block; width: 100%; aspect-ratio: 16 / 9; margin: 8px 0; border-radius: 4px; background: #000"';
