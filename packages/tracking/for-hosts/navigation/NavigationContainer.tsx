import {
  NavigationContainer as Container,
  type NavigationContainerRef,
  type NavigationState,
  type ParamListBase,
} from '@react-navigation/native';
import { type ComponentProps, type Ref, useRef } from 'react';
import { getTrackedPage, type Page, type PageNames, trackPageChange } from './pageTracking';

type ContainerRef = NavigationContainerRef<ParamListBase>;

export type NavigationContainerProps = Omit<ComponentProps<typeof Container>, 'ref'> & {
  ref?: Ref<ContainerRef>;
  /** Called with the display name of the page that the user has left. */
  onPageEnd?: (title?: string) => void;
  /** Display name and business area of each page, by route name. */
  zhNameMap?: PageNames;
};

/** React Navigation's container, which also sends usage events for each page change. */
export function NavigationContainer({
  ref,
  onReady,
  onStateChange,
  onPageEnd,
  zhNameMap,
  ...props
}: NavigationContainerProps) {
  const container = useRef<ContainerRef>(null);
  const lastPage = useRef<Page>(undefined);

  function trackCurrentPage() {
    const page = getTrackedPage(container.current?.getCurrentRoute(), zhNameMap);
    if (page.routeName === lastPage.current?.routeName) return;
    trackPageChange(lastPage.current, page, onPageEnd);
    lastPage.current = page;
  }

  return (
    <Container
      {...props}
      ref={(mounted: ContainerRef | null) => {
        container.current = mounted;
        assignRef(ref, mounted);
      }}
      onReady={() => {
        onReady?.();
        trackCurrentPage();
      }}
      onStateChange={(state: NavigationState | undefined) => {
        onStateChange?.(state);
        trackCurrentPage();
      }}
    />
  );
}

function assignRef(ref: Ref<ContainerRef> | undefined, mounted: ContainerRef | null) {
  if (typeof ref === 'function') ref(mounted);
  else if (ref) ref.current = mounted;
}
