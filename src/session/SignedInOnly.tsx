import { subscribeToNavigation } from '@pelloq/navigation/container';
import { type ReactNode, useSyncExternalStore } from 'react';
import { isLoginOpen } from './logout';

/**
 * Renders its children only while a user is signed in. For dialogs that open over the whole app and have to close at
 * the sign-out.
 */
export const SignedInOnly = ({ children }: { children: ReactNode }) =>
  useSyncExternalStore(subscribeToNavigation, isLoginOpen) ? null : children;
