import { permissionModalRef } from '@pelloq/business/permission';
import { Icon } from '@pelloq/ui-kit/icon';
import { SheetWindow } from '@pelloq/ui-kit/modal';
import { useImperativeHandle, useState } from 'react';
import { Pressable, ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { placeholder } from '../routes/placeholder';

const PermissionScreen = placeholder('对不起，您暂无权限');

/** Slides over the whole app when the platform refuses a request; only its back icon closes it. */
export function PermissionModal() {
  const [visible, setVisible] = useState(false);
  const { top } = useSafeAreaInsets();
  useImperativeHandle(permissionModalRef, () => ({ show: () => setVisible(true) }), []);

  return (
    <SheetWindow visible={visible} side="right" openTime={500} backdropOpacity={visible ? 1 : 0} style={styles.page}>
      <ScrollView contentContainerStyle={[styles.content, { paddingTop: top }]}>
        <Pressable role="button" aria-label="返回" hitSlop={10} onPress={() => setVisible(false)} style={styles.back}>
          <Icon name="icnavigation_back" size={26} />
        </Pressable>
        <PermissionScreen />
      </ScrollView>
    </SheetWindow>
  );
}

const styles = StyleSheet.create({
  page: { left: 0, backgroundColor: '#FFFFFF' },
  content: { flexGrow: 1 },
  back: { alignSelf: 'flex-start', marginLeft: 10, marginVertical: 8 },
});
