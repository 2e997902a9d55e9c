import { HeaderBackButton } from '@pelloq/navigation';
import { NavBar2, type NavBar2Props } from '@pelloq/ui-kit/nav-bar';
import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';

type AuditHeaderProps = NavBar2Props & { title: string; allowBack?: boolean };

/** The header of the package's screens, which hide the one of the stack. */
export function AuditHeader({ title, allowBack = true, ...props }: AuditHeaderProps) {
  const navigation = useNavigation();
  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);

  return (
    <NavBar2
      underStatusBar
      leftView={allowBack ? <HeaderBackButton /> : <View />}
      titleStyle={styles.title}
      style={styles.bar}
      {...props}
      title={title}
    />
  );
}

const styles = StyleSheet.create({
  bar: { zIndex: 1 },
  title: { fontSize: 17, fontWeight: 'bold', color: '#36383B' },
});
