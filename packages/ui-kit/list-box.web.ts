import type { ViewProps } from 'react-native';

/** Props of a view that contains options. React Native's types lack this role, since phones don't support it. */
export const listBoxRoleProps = { role: 'listbox' } as unknown as Pick<ViewProps, 'role'>;
