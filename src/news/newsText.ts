import { useSelfRunningQuery } from '@pelloq/http/useSelfRunningQuery';
import axios from 'axios';

/** The text of a notice, from wherever the platform keeps it: no sign-in goes there. */
export const useNewsText = (address = '') =>
  useSelfRunningQuery(async () => {
    if (!address) throw new Error();
    const { data } = await axios.get<string>(address, { responseType: 'text', timeout: 20_000 });
    return toShownText(data, address);
  }, {});

/** Away from its own place, a page needs whole addresses; and its videos get a player that waits to be started. */
export function toShownText(page: string, address: string) {
  return page
    .replace(/(\s(?:src|href|poster)=)(["'])(?!#)(.*?)\2/gi, (_, attribute, quote, link) => {
      return attribute + quote + wholeAddress(link, address) + quote;
    })
    .replace(/<video\b[^>]*/gi, video => `${video.replace(/\s(autoplay|style)\b(=(["']).*?\3)?/gi, '')} ${player}`);
}

function wholeAddress(link: string, base: string) {
  try {
    return new URL(link, base).href;
  } catch {
    return link;
  }
}

const player =
  'controls playsinline controlslist="nofullscreen nodownload" ' +
  'style="display: block; width: 100%; aspect-ratio: 16 / 9; margin: 8px 0; border-radius: 4px; background: #000"';
