import { Colors } from '@pelloq/look';
import { Icon } from '@pelloq/ui-kit/icon';
import { SheetWindow } from '@pelloq/ui-kit/modal';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { NoPermissionContent, useRoleApplicationState } from './PermissionScreen';

type PermissionPageProps = { visible: boolean; onClose: () => void };

/** Full-screen sheet with the "no permission" page. It can only be closed by its back icon. */
export function NoPermissionSheet({ visible, onClose }: PermissionPageProps) {
  const { top } = useSafeAreaInsets();
  const application = useRoleApplicationState();
  // Opens after the first render, because a sheet that is visible on mount appears without its slide-in animation.
  const [open, setOpen] = useState(false);
  useEffect(() => setOpen(visible), [visible]);

  return (
    <SheetWindow
      aria-label="暂无权限"
      visible={open}
      side="right"
      openTime={500}
      backdropOpacity={open ? 1 : 0}
      style={styles.page}
    >
      <View style={[styles.content, { paddingTop: top }]}>
        <Touchable aria-label="返回" hitSlop={10} onPress={onClose} style={styles.back}>
          <Icon name="icnavigation_back" size={26} />
        </Touchable>
        <NoPermissionContent application={application} />
      </View>
    </SheetWindow>
  );
}

const styles = StyleSheet.create({
  page: { left: 0, backgroundColor: Colors.White },
  content: { flex: 1 },
  back: { alignSelf: 'flex-start', marginLeft: 10, marginVertical: 8 },
});
