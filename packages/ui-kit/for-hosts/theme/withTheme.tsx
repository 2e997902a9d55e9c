import type { ComponentType } from 'react';
import { useThemeByKey } from '../../theme/useThemeByKey';

/**
 * Passes the theme colors of `key` to the component. They override its props. Without a key, returns the component
 * unchanged.
 */
export function withTheme<Props extends object>(Component: ComponentType<Props>, key?: string): ComponentType<Props> {
  if (!key) return Component;

  return function Themed(props: Props) {
    return <Component {...props} {...useThemeByKey(key)} />;
  };
}
