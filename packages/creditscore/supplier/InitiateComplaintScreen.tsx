/*
 * Collects attachments and an explanation, and sends them as an appeal against the result whose id
 * is in the route. Text and sending belong to the appeal hook, while the files belong to the
 * upload hook and are handed over when the button is pressed. The form closes on the appeal event,
 * not in the press handler.
 */
import { BottomActionBar } from '@pelloq/forms/bottom-action-bar';
import { CountedTextArea } from '@pelloq/forms/counted-text-area';
import { RequiredLabel } from '@pelloq/forms/required-label';
import { ImageListPicker } from '@pelloq/media/image-list-picker';
import { useEmitter } from '@pelloq/ui-kit/emitter';
import { KeyboardAwareScrollView } from '@pelloq/ui-kit/keyboard';
import { StyleSheet, View } from 'react-native';
import { useConfirmLeave } from '../assess/useConfirmLeave';
import { Colors } from '../look';
import { SingleBottomActionBtn } from '../look/bottom-buttons';
import type { CreditScreenProps } from '../routes';
import { isUploading, useAttachmentUpload } from '../rules/attachments';
import { KEY_REFRESH_APPEAL_LIST } from '../service/keys';
import { useResultAppeal } from './useResultAppeal';

/** Screen where a supplier appeals against an assessment result. */
export function InitiateComplaintScreen({ navigation, route }: CreditScreenProps<'InitiateComplaintScreen'>) {
  const uploads = useAttachmentUpload();
  const files = uploads.dataSource;
  const { explainReason, setExplainReason, submit, running } = useResultAppeal(route.params.id);
  // One typed character or one attached file is enough to count as input that leaving would lose.
  useConfirmLeave(explainReason !== '' || files.length > 0);

  // Closes the form after the appeal has been sent, even if the user has left and reopened the form in the meantime.
  useEmitter(KEY_REFRESH_APPEAL_LIST, (resultId?: number) => {
    // The id has to match: a form for result 12 closes on an event with 12 and stays open on one
    // with 13.
    if (resultId === route.params.id) navigation.goBack();
  });

  // Attachments can't be deleted while `isUploading` holds for the list.
  return (
    <View style={styles.page}>
      <KeyboardAwareScrollView style={styles.fill} contentContainerStyle={styles.content}>
        <RequiredLabel text="申诉材料" />
        <ImageListPicker {...uploads} itemWidth={84} itemHeight={84} model="add" allowDelete={!isUploading(files)} />
        <RequiredLabel text="申诉说明" />
        <CountedTextArea value={explainReason} onChangeValue={setExplainReason} />
      </KeyboardAwareScrollView>
      <BottomActionBar>
        <SingleBottomActionBtn title="提交" loading={running} onPress={() => submit(files)} />
      </BottomActionBar>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.White },
  fill: { flex: 1 },
  content: { padding: 16, paddingTop: 4 },
});
