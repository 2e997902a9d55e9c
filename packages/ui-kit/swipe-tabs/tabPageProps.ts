/*
 * Props that the native and web variants of `TabPage` share.
 */
import type { ReactNode } from 'react';

export type TabPageProps = { isActive: boolean; children: ReactNode };
