import type { ViewProps } from 'react-native';

/** For what holds options: React Native's types leave this role out, as phones have none like it. */
export const listBox = { role: 'listbox' } as unknown as Pick<ViewProps, 'role'>;
