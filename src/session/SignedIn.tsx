import { onNavigation } from '@pelloq/navigation/container';
import { type ReactNode, useSyncExternalStore } from 'react';
import { isAtLogin } from './logout';

/** For what opens over the app and is for the signed-in user alone: it ends with the sign-in, as his screens do. */
export const SignedIn = ({ children }: { children: ReactNode }) =>
  useSyncExternalStore(onNavigation, isAtLogin) ? null : children;
