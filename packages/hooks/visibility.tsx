import { createContext, type ReactNode, use } from 'react';

const InSightContext = createContext(true);

/** Whether the calling component is visible, that is, on the current screen and tab. */
export const useIsVisible = () => use(InSightContext);

/** Wraps a screen or tab and provides `useIsVisible` with its visibility. Can be nested. */
export function VisibilityProvider({ when, children }: { when: boolean; children: ReactNode }) {
  const isParentInSight = useIsVisible();
  return <InSightContext value={isParentInSight && when}>{children}</InSightContext>;
}
