import { createContext, type ReactNode, use } from 'react';

const InSightContext = createContext(true);

/** Whether the calling component is visible, that is, on the current screen and tab. */
export const useInSight = () => use(InSightContext);

/** Wraps a screen or tab and provides `useInSight` with its visibility. Can be nested. */
export function InSight({ when, children }: { when: boolean; children: ReactNode }) {
  const isParentInSight = useInSight();
  return <InSightContext value={isParentInSight && when}>{children}</InSightContext>;
}
