import type { ViewProps } from 'react-native';

export const listBox: Pick<ViewProps, 'role'> = {};
