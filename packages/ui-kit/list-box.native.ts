/*
 * Leaves the role out on phones, so spreading it changes nothing.
 */
import type { ViewProps } from 'react-native';

export const listBoxRoleProps: Pick<ViewProps, 'role'> = {};
