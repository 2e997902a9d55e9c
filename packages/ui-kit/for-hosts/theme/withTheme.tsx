import type { ComponentType } from 'react';
import { useThemeByKey } from '../../theme/useThemeByKey';

/** Lays the theme's colours for `key` over the component's props; without a key the props pass unchanged. */
export function withTheme<Props extends object>(Component: ComponentType<Props>, key?: string): ComponentType<Props> {
  if (!key) return Component;

  return function Themed(props: Props) {
    return <Component {...props} {...useThemeByKey(key)} />;
  };
}
