import { useEffect, useEffectEvent, useState } from 'react';
import { type Cookie, setCookies } from '../cookies';
import type { WebViewSource } from './types';

/** Stores the cookies for a page. Returns true when all of them are stored, and the page may load. */
export function useSetPageCookies(source: WebViewSource, cookies: Cookie[]) {
  const [isStored, setStored] = useState(cookies.length === 0);
  const store = useEffectEvent(async () => {
    if ('uri' in source) await setCookies(source.uri, cookies);
    setStored(true);
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: new cookies are stored without reloading the page
  useEffect(() => void store(), [JSON.stringify(cookies)]);
  return isStored;
}
