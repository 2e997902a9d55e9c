import { createContext, type ReactNode, use } from 'react';

const InSightContext = createContext(true);

/** Whether the user can see the caller: neither its screen nor its tab lies behind another one. */
export const useInSight = () => use(InSightContext);

/** Around what isn't always to be seen, within others of its kind too. */
export function InSight({ when, children }: { when: boolean; children: ReactNode }) {
  const isAroundInSight = useInSight();
  return <InSightContext value={isAroundInSight && when}>{children}</InSightContext>;
}
