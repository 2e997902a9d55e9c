/*
 * Renders a header inside the screen and also stores its title in the navigator's options, so that
 * both agree.
 */
import { ScreenHeader } from '@pelloq/navigation/screen-header';
import type { NavBar2Props } from '@pelloq/ui-kit/nav-bar';
import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { View } from 'react-native';

type AuditHeaderProps = NavBar2Props & { title: string; allowBack?: boolean };

/** Header of the approval screens, which hide the navigation stack's own header. */
export function AuditHeader({ title, allowBack = true, ...props }: AuditHeaderProps) {
  const navigation = useNavigation();
  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);

  // The empty view takes the place of the default left side. `props` come later, so a caller's own
  // `leftView` still wins.
  return <ScreenHeader {...(!allowBack && { leftView: <View /> })} {...props} title={title} />;
}
