import {
  NavigationContainer as Container,
  type NavigationContainerRef,
  type NavigationState,
  type ParamListBase,
} from '@react-navigation/native';
import { type ComponentProps, type Ref, useRef } from 'react';
import { describePage, type Page, type PageNames, trackPageChange } from './pageTracking';

type ContainerRef = NavigationContainerRef<ParamListBase>;

export type NavigationContainerProps = Omit<ComponentProps<typeof Container>, 'ref'> & {
  ref?: Ref<ContainerRef>;
  /** Called with the name of the page that was left. */
  onPageEnd?: (title?: string) => void;
  /** What people call the pages, and the business each belongs to, by route name. */
  zhNameMap?: PageNames;
};

/** The navigation's container, which counts each change from one page to another. */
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

  function follow() {
    const page = describePage(container.current?.getCurrentRoute(), zhNameMap);
    if (page.routeName === lastPage.current?.routeName) return;
    trackPageChange(lastPage.current, page, onPageEnd);
    lastPage.current = page;
  }

  return (
    <Container
      {...props}
      ref={(mounted: ContainerRef | null) => {
        container.current = mounted;
        hand(ref, mounted);
      }}
      onReady={() => {
        onReady?.();
        follow();
      }}
      onStateChange={(state: NavigationState | undefined) => {
        onStateChange?.(state);
        follow();
      }}
    />
  );
}

function hand(ref: Ref<ContainerRef> | undefined, mounted: ContainerRef | null) {
  if (typeof ref === 'function') ref(mounted);
  else if (ref) ref.current = mounted;
}
