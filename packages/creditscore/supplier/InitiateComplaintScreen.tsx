import { BottomBar } from '@pelloq/business/bottom-bar';
import { CountedTextArea } from '@pelloq/business/counted-text-area';
import { ImageListPicker } from '@pelloq/media/image-list-picker';
import { KeyboardAwareScrollView } from '@pelloq/ui-kit/keyboard';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../look';
import { SingleBottomActionBtn } from '../look/bottom-buttons';
import type { CreditScreenProps } from '../routes';
import { isUploading, useAttachmentUpload } from '../rules/attachments';
import { FormItemTitle } from '../rules/FormItemList';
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
      <KeyboardAwareScrollView style={styles.fill} keyboardShouldPersistTaps="handled">
        <View style={styles.form}>
          <FormItemTitle must title="申诉材料" />
          <ImageListPicker
            {...uploads}
            itemWidth={60}
            itemHeight={60}
            model="add"
            allowDelete={!isUploading(files)}
            style={styles.files}
          />
          <FormItemTitle must title="申诉说明" style={styles.explain} />
          <CountedTextArea value={explainReason} onChangeValue={setExplainReason} />
        </View>
      </KeyboardAwareScrollView>
      <BottomBar>
        <SingleBottomActionBtn title="提交" loading={running} onPress={submitAndLeave} />
      </BottomBar>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.PrimaryBgColor },
  fill: { flex: 1 },
  form: { paddingHorizontal: 15, paddingBottom: 15, backgroundColor: Colors.White },
  files: { marginTop: 12 },
  explain: { marginBottom: 12 },
});
