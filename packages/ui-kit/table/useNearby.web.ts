import { type RefObject, useEffect, useState } from 'react';

/** Returns whether the element is or has been visible, or at most one screen height away from that. */
export function useNearby(place: RefObject<unknown>) {
  const [isNear, setIsNear] = useState(false);

  useEffect(() => {
    if (!place.current) return;
    const observer = new IntersectionObserver(
      entries => {
        if (!entries.some(entry => entry.isIntersecting)) return;
        observer.disconnect();
        setIsNear(true);
      },
      // `scrollMargin` applies to tables inside a scroll container of their own.
      { rootMargin: '100%', scrollMargin: '100%' } as IntersectionObserverInit,
    );
    observer.observe(place.current as Element);
    return () => observer.disconnect();
  }, [place]);

  return isNear;
}
