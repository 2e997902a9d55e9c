import { type RefObject, useEffect, useState } from 'react';

/** Whether the place has been within a screen's height of the window. */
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
      // The second is for tables that scroll by themselves.
      { rootMargin: '100%', scrollMargin: '100%' } as IntersectionObserverInit,
    );
    observer.observe(place.current as Element);
    return () => observer.disconnect();
  }, [place]);

  return isNear;
}
