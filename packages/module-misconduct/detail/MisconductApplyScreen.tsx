/*
 * Form with which a supplier applies to revert a misconduct record, giving a reason and
 * attachments. The reason is kept here, the files in the attachments hook, and the submission runs
 * in useRevertApply. `submit` checks the input step by step, sends it and leaves the screen only
 * on success.
 */
import { AppButton } from '@pelloq/forms/app-button';
import { BottomActionBar } from '@pelloq/forms/bottom-action-bar';
import { useShowMissingField } from '@pelloq/forms/missing-field';
import { RequiredLabel } from '@pelloq/forms/required-label';
import { PrimaryLoading } from '@pelloq/look/loading';
import { useFileDownload } from '@pelloq/media/download';
import { checkUploadFiles } from '@pelloq/media/file-upload';
import { ImageListPicker } from '@pelloq/media/image-list-picker';
import { TextArea } from '@pelloq/ui-kit/input';
import { KeyboardAwareScrollView } from '@pelloq/ui-kit/keyboard';
import { Text } from '@pelloq/ui-kit/text';
import { Toast } from '@pelloq/ui-kit/toast';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../colors';
import type { MisconductScreenProps } from '../routes';
import { useRevertApplicationAttachments } from './useRevertApplicationAttachments';
import { useRevertApply } from './useRevertApply';

/**
 * Limit for the picker's uploads, the check in `submit` and its message, which therefore stay in
 * step.
 */
const MAX_FILES = 5;

export function MisconductApplyScreen({ navigation, route }: MisconductScreenProps<'MisconductApplyScreen'>) {
  // Only the record's number is needed to submit. The other parameters just decide whether the
  // reviewing organization is displayed, which happens for an upgraded record whose application
  // was rejected.
  const { supBadBehaviorNo, revertStatus, orgName, badBehaviorSource } = route.params;
  const [reason, setReason] = useState('');
  // Two views of the same files: `picker` holds the props and entries of the image picker,
  // `attachments` the list that is sent.
  const { picker, attachments } = useRevertApplicationAttachments();
  const { downloadFile } = useFileDownload();
  const { run, running } = useRevertApply(supBadBehaviorNo);

  // `form` has to be the ref of the scroll view and `placeOf` has to be spread on the label of
  // each field, under the same names that `tellMissing` is called with.
  const { form, placeOf, tellMissing } = useShowMissingField<'reason' | 'files'>();

  // The first failed check ends the submission with its own message, so the user deals with one
  // problem at a time. A reason of spaces counts as missing, and five files pass while six don't.
  // The state of the uploads is checked last, on the picker's entries rather than on
  // `attachments`.
  async function submit() {
    if (!reason.trim()) return tellMissing('reason', '请输入申请解除说明');
    if (attachments.length === 0) return tellMissing('files', '请上传申请解除附件');
    if (attachments.length > MAX_FILES) return Toast.warning(`附件上传个数不能超过${MAX_FILES}个`);
    const uploadError = checkUploadFiles(picker.dataSource);
    if (uploadError) return Toast.info(uploadError);
    const isDone = await run({ revertApplyAttachmentList: attachments, revertApplyReason: reason });
    // After a failure the form stays open with its input, so that the user can try again.
    if (isDone) navigation.goBack();
  }

  return (
    <View style={styles.page}>
      <KeyboardAwareScrollView ref={form} contentContainerStyle={styles.content}>
        {badBehaviorSource === 'UPGRADE' && revertStatus === 'REVIEW_REJECT' && (
          <Text style={styles.label}>审核单位 {orgName}</Text>
        )}
        <RequiredLabel {...placeOf('reason')} text="申请解除说明" />
        <TextArea
          value={reason}
          onChangeValue={setReason}
          maxLength={200}
          placeholder="请输入说明"
          textInputStyle={styles.reason}
        />
        <RequiredLabel {...placeOf('files')} text="申请解除附件" />
        <ImageListPicker
          {...picker}
          sourceType="photo"
          maxNum={MAX_FILES + 1}
          maxUploadNum={MAX_FILES}
          allowDelete
          itemWidth={84}
          itemHeight={84}
          fileMaxSize={5120}
          videoMaxDuration={60}
          withFile="with"
          filterFileTypes={['doc', 'pdf', 'ppt', 'text', 'xls', 'zip', 'other']}
          downloadFile={fileUrl => downloadFile({ fileUrl })}
        />
      </KeyboardAwareScrollView>
      <BottomActionBar>
        <AppButton text="提交" disable={running} onPress={submit} />
      </BottomActionBar>
      {running && <PrimaryLoading text="提交中..." />}
    </View>
  );
}

/**
 * Equal height and maximum height keep the text field at 200, however long the reason gets.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.White },
  content: { padding: 16, paddingTop: 4 },
  label: { marginTop: 16, marginBottom: 10, fontSize: 14, fontWeight: 'bold', color: Colors.PrimaryFontColor },
  reason: { height: 200, maxHeight: 200 },
});
