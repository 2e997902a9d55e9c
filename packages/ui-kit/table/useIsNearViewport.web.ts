import { type RefObject, useEffect, useState } from 'react';

/** Returns true once the element has been visible or within one screen height of the visible area. */
export function useIsNearViewport(place: RefObject<unknown>) {
  const [isNear, setIsNear] = useState(false);

  useEffect(() => {
    if (!place.current) return;
    const observer = new IntersectionObserver(
      entries => {
        if (!entries.some(entry => entry.isIntersecting)) return;
        observer.disconnect();
        setIsNear(true);
      },
      // `rootMargin` extends the visible area of the page, `scrollMargin` that of a scroll container around the table.
      { rootMargin: '100%', scrollMargin: '100%' } as IntersectionObserverInit,
    );
    observer.observe(place.current as Element);
    return () => observer.disconnect();
  }, [place]);

  return isNear;
}
