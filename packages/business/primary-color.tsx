import { ApplicationContext, useApplicationContext } from '@pelloq/application';
import type { ReactNode } from 'react';

/** Draws the shared pieces within it in the colour of a feature package. */
export function PrimaryColor({ color, children }: { color: string; children: ReactNode }) {
  const app = useApplicationContext();
  return <ApplicationContext value={{ ...app, primaryColor: color }}>{children}</ApplicationContext>;
}
