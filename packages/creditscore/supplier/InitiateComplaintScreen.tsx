import { BottomBar } from '@pelloq/business/bottom-bar';
import { CountedTextArea } from '@pelloq/business/counted-text-area';
import { RequiredLabel } from '@pelloq/business/required-label';
import { ImageListPicker } from '@pelloq/media/image-list-picker';
import { KeyboardAwareScrollView } from '@pelloq/ui-kit/keyboard';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../look';
import { SingleBottomActionBtn } from '../look/bottom-buttons';
import type { CreditScreenProps } from '../routes';
import { isUploading, useAttachmentUpload } from '../rules/attachments';
import { useResultAppeal } from './useResultAppeal';

/** Appeals against a result. */
export function InitiateComplaintScreen({ navigation, route }: CreditScreenProps<'InitiateComplaintScreen'>) {
  const uploads = useAttachmentUpload();
  const files = uploads.dataSource;
  const { explainReason, setExplainReason, submit, running } = useResultAppeal(route.params.id);

  async function submitAndLeave() {
    // The result as it was lies below.
    if (await submit(files)) navigation.pop(2);
  }

  return (
    <View style={styles.page}>
      <KeyboardAwareScrollView
        keyboardShouldPersistTaps="handled"
        style={styles.fill}
        contentContainerStyle={styles.content}
      >
        <RequiredLabel text="申诉材料" />
        <ImageListPicker {...uploads} itemWidth={84} itemHeight={84} model="add" allowDelete={!isUploading(files)} />
        <RequiredLabel text="申诉说明" />
        <CountedTextArea value={explainReason} onChangeValue={setExplainReason} />
      </KeyboardAwareScrollView>
      <BottomBar>
        <SingleBottomActionBtn title="提交" loading={running} onPress={submitAndLeave} />
      </BottomBar>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.White },
  fill: { flex: 1 },
  content: { padding: 16, paddingTop: 4 },
});
