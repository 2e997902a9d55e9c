import { useEffect, useEffectEvent, useState } from 'react';
import { type Cookie, setCookies } from '../cookies';
import type { WebViewSource } from './types';

/** Whether the phone holds the cookies of a page, which it then sends with all that the page asks for. */
export function useStoredCookies(source: WebViewSource, cookies: Cookie[]) {
  const [isStored, setStored] = useState(cookies.length === 0);
  const store = useEffectEvent(async () => {
    if ('uri' in source) await setCookies(source.uri, cookies);
    setStored(true);
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: other cookies are stored while the page stays
  useEffect(() => void store(), [JSON.stringify(cookies)]);
  return isStored;
}
