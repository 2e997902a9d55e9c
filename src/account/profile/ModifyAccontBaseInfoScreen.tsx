/*
 * Shows the user's basic information and offers account deletion. Rows are built from the
 * session's user: the name row starts the real-name verification, while the others push a screen
 * that edits one field. Deletion goes through a dialog, which receives the action from
 * useLogOffAction. While either hook reports work in progress, a loading indicator is rendered as
 * well.
 */
import { Colors } from '@pelloq/look';
import { PrimaryLoading } from '@pelloq/look/loading';
import { signedInUser } from '@pelloq/records/signed-in-user';
import { withSharedData } from '@pelloq/records/with-shared-data';
import type { CellProps } from '@pelloq/ui-kit/cell';
import { useDialogModal } from '@pelloq/ui-kit/dialog';
import { ScrollView } from '@pelloq/ui-kit/scroll-view';
import { Text } from '@pelloq/ui-kit/text';
import { Palette } from '@pelloq/ui-kit/theme';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { RootScreenProps } from '../../routes';
import { useUserInfo } from '../../session';
import { displayName } from '../identity';
import { RowCard } from '../RowCard';
import { VerificationTag } from '../VerificationTag';
import { AccountHeaderCard } from './AccountHeaderCard';
import { getAccountDeletionDialog } from './getAccountDeletionDialog';
import { useLogOffAction } from './useLogOff';
import { useRealNameVerification } from './useRealNameVerification';

export const ModifyAccontBaseInfoScreen = withSharedData(signedInUser, BasicInformation);

function BasicInformation({ navigation }: RootScreenProps<'ModifyAccontBaseInfoScreen'>) {
  const { bottom } = useSafeAreaInsets();
  const { user } = useUserInfo();
  const { onPressLogOff, isLoggingOff } = useLogOffAction();
  const { refreshing, verify } = useRealNameVerification(navigation);
  const dialog = useDialogModal();

  // Rebuilt on each render, so the rows follow changes to the user. The name has a custom value
  // because it shares its line with the verification tag, and empty fields read 待设置.
  const rows: CellProps[] = [
    {
      title: '姓名',
      value: (
        <View style={styles.name}>
          <Text numberOfLines={1} style={styles.value}>
            {displayName(user)}
          </Text>
          <VerificationTag user={user} />
        </View>
      ),
      onPress: verify,
    },
    {
      title: '昵称',
      value: user.nickname || '待设置',
      // ProfileFieldScreen picks the field to edit by the route name, so this name must match a
      // key there.
      onPress: () => navigation.push('ModifyAccontNickNameScreen'),
    },
    { title: 'QQ', value: user.qq || '待设置', onPress: () => navigation.push('ModifyAccontQQScreen') },
    { title: '职位', value: user.position || '待设置', onPress: () => navigation.push('ModifyAccontJobScreen') },
  ];

  // Pressing 注销账号 only opens the dialog; onPressLogOff is handed over, not called. A missing
  // isAdminUser counts as false. The button sits below the scroll view and adds the safe area to
  // its margin, so an inset of 34 gives 80. The dialog is rendered from here, so renderDialogModal
  // has to stay in the tree.
  return (
    <View style={styles.page}>
      <ScrollView showsVerticalScrollIndicator={false}>
        <AccountHeaderCard user={user} />
        <View style={styles.rows}>
          <RowCard rows={rows} />
        </View>
      </ScrollView>
      <Touchable
        role="button"
        onPress={() => dialog.show(getAccountDeletionDialog(Boolean(user.isAdminUser), onPressLogOff))}
        style={[styles.cancel, { marginBottom: 46 + bottom }]}
      >
        <Text style={styles.cancelText}>注销账号</Text>
      </Touchable>
      {(refreshing || isLoggingOff) && <PrimaryLoading atOnce />}
      {dialog.renderDialogModal()}
    </View>
  );
}

/**
 * Both name and value need flexShrink: the group has to give way within the row, and the text
 * within the group, for a long name to be cut off before the tag.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.PrimaryBgColor },
  rows: { padding: 12 },
  name: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  value: { flexShrink: 1, fontSize: 14, lineHeight: 22, color: Colors.PlaceholderTextColor },
  cancel: {
    height: 56,
    marginHorizontal: 12,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: Colors.White,
  },
  cancelText: { fontSize: 15, color: Palette.Text.Error },
});
