import { useMouseDrag } from '@pelloq/ui-kit/mouse-drag';
import type { ScrollView } from '@pelloq/ui-kit/scroll-view';
import { useEffect, useRef, useState } from 'react';
import { useWindowDimensions } from 'react-native';

/** For a row of tabs that scrolls sideways: brings the active one into sight. The tabs tell where their centres are. */
export function useTabsInSight(activeIndex = -1) {
  const scroller = useRef<ScrollView>(null);
  useMouseDrag(scroller);
  const { width } = useWindowDimensions();
  const [centres, setCentres] = useState<Record<number, number>>({});

  const centre = centres[activeIndex];
  useEffect(() => {
    if (centre !== undefined) scroller.current?.scrollTo({ x: centre - width / 2 });
  }, [centre, width]);

  return {
    scroller,
    centres,
    setCentre: (index: number, x: number) => setCentres(known => ({ ...known, [index]: x })),
  };
}
