import { useEffect, useEffectEvent, useState } from 'react';
import { type Cookie, setCookies } from '../cookies';

/**
 * Whether the phone holds the cookies of a page, which it then sends with all that the page asks for. With another
 * `life` of the view they are stored anew: the process that held them may have ended too.
 */
export function useStoredCookies(address: string, cookies: Cookie[], life: number) {
  const [host = ''] = /^https?:\/\/[^/?#]+/i.exec(address) ?? [];
  const isNeeded = host !== '' && cookies.length > 0;
  const place = `${host} ${life}`;
  const [stored, setStored] = useState<string>();
  const store = useEffectEvent(() => setCookies(host, cookies));

  // biome-ignore lint/correctness/useExhaustiveDependencies: other cookies are stored while the page stays
  useEffect(() => {
    if (!isNeeded) return;
    let isWanted = true;
    store().then(() => isWanted && setStored(place));
    return () => {
      isWanted = false;
    };
  }, [isNeeded, place, JSON.stringify(cookies)]);
  return !isNeeded || stored === place;
}
