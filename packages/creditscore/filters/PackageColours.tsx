import { ApplicationContext, useApplicationContext } from '@pelloq/application';
import type { ReactNode } from 'react';
import { Colors } from '../look';

/** Draws the app's shared filter pieces in the blue of this package. */
export function PackageColours({ children }: { children: ReactNode }) {
  const app = useApplicationContext();
  return <ApplicationContext value={{ ...app, primaryColor: Colors.PrimaryColor }}>{children}</ApplicationContext>;
}
