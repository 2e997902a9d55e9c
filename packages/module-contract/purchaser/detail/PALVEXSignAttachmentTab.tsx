/*
 * Lists the signing method, the attachment groups and the note on changes of stamped attachments.
 * If the contract requires a password, each group displays a button instead of its files. The
 * button opens a dialog, the password goes to `unlock`, and the loaded lists then replace all
 * buttons at once. Those lists live in the state of this tab's hook, so unmounting the tab locks
 * the attachments again.
 */
import type { FilePreviewModalReference } from '@pelloq/file-viewer/preview';
import { Dialog } from '@pelloq/ui-kit/dialog';
import { EmptyView } from '@pelloq/ui-kit/empty';
import { Glyph } from '@pelloq/ui-kit/icon';
import { Text } from '@pelloq/ui-kit/text';
import { TextInput } from '@pelloq/ui-kit/text-input';
import { Toast } from '@pelloq/ui-kit/toast';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { AttachmentLinks } from '../../attachment-links';
import { Colors } from '../../colors';
import { contractGlyphs } from '../../contractGlyphs';
import { PURCHASER_COLOR } from '../purchaserColor';
import type { AttachmentLists } from '../records';
import { DetailRenderer, type DetailRow } from './DetailRenderer';
import { PALVEXAttachmentPreview, toPreviewedAttachment } from './PALVEXAttachmentPreview';
import { usePALVEXContractContext } from './PALVEXDetailsContext';
import { usePALVEXContractAttachments } from './usePALVEXContractAttachments';

/**
 * The titles are more than labels: they are compared with the contract's
 * `displayAttachmentsTypeName`, so rewording one here would hide its group.
 */
type Groups = [title: string, list: keyof AttachmentLists][];

const groupsV1: Groups = [
  ['框架协议合同附件', 'frameworkAttachmentList'],
  ['采购商合同附件', 'purchaserAttachmentList'],
  ['供应商合同附件', 'supplierAttachmentList'],
  ['盖章合同附件', 'stampAttachmentList'],
];

const groups: Groups = [
  ['框架协议合同附件', 'frameworkAttachmentList'],
  ['待签章合同附件', 'pendingSignAttachmentList'],
  ['其他说明附件', 'otherAttachmentList'],
  ['已签章合同附件', 'signedAttachmentList'],
  ['解除合同附件', 'terminatedAttachmentList'],
];

/** Tab with a contract's signing method and its attachments, which can be protected by a password. */
export function PALVEXSignAttachmentTab() {
  const { isV1, passwordRequired, purchaserAppContractBasicVO: contract = {} } = usePALVEXContractContext();
  const { signWay, changelog, displayAttachmentsTypeName: shownGroups } = contract;
  const { contractAttachments, getAttchment } = usePALVEXContractAttachments();
  const preview = useRef<FilePreviewModalReference>(null);

  // Turns false as soon as the hook holds a result, even if all of its lists are empty.
  const isLocked = passwordRequired && !contractAttachments;
  // With a password, the lists come only from the unlocked result, never from the contract itself.
  const lists = passwordRequired ? contractAttachments : contract;

  // Both ways of submitting the dialog end here, so an empty password gives a warning and no
  // request is sent.
  function unlock(password: string) {
    if (password) getAttchment(contract.sysNo, password);
    else Toast.warning('请输入密码');
  }

  // Shows just the groups that the contract names, in the order of the table above. If
  // `displayAttachmentsTypeName` is missing, there are no groups at all.
  const attachmentRows = (isV1 ? groupsV1 : groups)
    .filter(([title]) => shownGroups?.includes(title))
    .flatMap(([title, name]): DetailRow[] => {
      // Whether a locked group has files isn't known yet, so it gets a button in any case. After
      // unlocking, a group that turns out to be empty loses its row.
      if (isLocked) return [{ title, value: <PasswordButton onPress={() => askPassword(unlock)} />, endsGroup: true }];
      const attachments = lists?.[name] ?? [];
      const links = (
        <AttachmentLinks
          attachments={attachments}
          color={PURCHASER_COLOR}
          onPress={attachment => preview.current?.show(toPreviewedAttachment(attachment))}
        />
      );
      // `flatMap` drops the empty array, which leaves out a group without files.
      return attachments.length > 0 ? [{ title, value: links, endsGroup: true }] : [];
    });

  // Any method other than 'ONLINE' reads as offline signing. If the method is missing, this text
  // goes unused, because the row is left out.
  const signWayText = signWay === 'ONLINE' ? '线上电子签章' : '线下合同签章';
  const rows: DetailRow[] = [
    ...(signWay ? [{ title: '签章方式', value: signWayText, endsGroup: true }] : []),
    ...attachmentRows,
    ...(changelog ? [{ title: '盖章附件变更说明', value: changelog }] : []),
  ];
  // Reached if there is no signing method, no group to show and no note. It has to stay below the
  // hooks, which must run on every render.
  if (rows.length === 0) return <EmptyView title="暂无数据" />;

  return (
    <>
      <DetailRenderer titleWidth={42} data={rows} />
      <PALVEXAttachmentPreview ref={preview} />
    </>
  );
}

const PasswordButton = ({ onPress }: { onPress: () => void }) => (
  <Touchable hitSlop={8} onPress={onPress} style={styles.button}>
    <Glyph path={contractGlyphs.ic_lock} size={13} color={PURCHASER_COLOR} />
    <Text style={styles.buttonText}>附件密码</Text>
  </Touchable>
);

/**
 * Keeps the input in a local variable, because this is a plain function without state. The text
 * field is uncontrolled, and both callbacks read the latest value when they run.
 */
function askPassword(onSubmit: (password: string) => void) {
  let password = '';
  const updatePassword = (text: string) => {
    password = text;
  };
  const close = Dialog.show({
    title: '请输入附件密码',
    message: (
      <TextInput
        secureTextEntry
        autoFocus
        aria-label="附件密码"
        autoCapitalize="none"
        onChangeText={updatePassword}
        onSubmitEditing={() => {
          // Submitting from the keyboard presses none of the dialog's buttons, so the dialog has
          // to be closed here.
          close?.();
          onSubmit(password);
        }}
        containerStyle={styles.password}
      />
    ),
    actions: [{ title: '取消' }, { title: '确定', onPress: () => onSubmit(password) }],
  });
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 4,
    height: 26,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderColor: PURCHASER_COLOR,
    borderRadius: 4,
  },
  buttonText: { fontSize: 12, color: PURCHASER_COLOR },
  password: {
    height: 40,
    marginVertical: 18,
    marginHorizontal: 20,
    paddingHorizontal: 10,
    borderRadius: 4,
    backgroundColor: Colors.InputBgColor,
  },
});
