/*
 * Shows the action sheet in place, opened over the whole app through `ActionSheet.show`, and owned
 * by this page through `useActionSheetModal`.
 */
import { ActionSheet, ActionSheetView, useActionSheetModal } from '@pelloq/ui-kit/action-sheet';
import { Toast } from '@pelloq/ui-kit/toast';
import { Sample, SampleButton, Samples } from '../Sample';

export const title = 'ActionSheet';

const sources = ['拍照', '从相册选择', '选择文件'].map(children => ({ children, onPress: () => Toast.info(children) }));
/**
 * Twelve rows, 退回原因1 to 退回原因12, without handlers of their own, to try a long sheet.
 */
const reasons = Array.from({ length: 12 }, (_, index) => ({ children: `退回原因${index + 1}` }));

export function Page() {
  // `show` needs the result of `renderModal()` in this page's tree, hence the call at the end of
  // `Samples`.
  const { show, renderModal } = useActionSheetModal({ title: '请选择', actions: sources });

  return (
    <Samples>
      <Sample name="With a title" style={{}}>
        <ActionSheetView title="请选择上传方式" actions={sources} />
      </Sample>
      <Sample name="Over the app">
        <SampleButton name="随处打开" onPress={() => ActionSheet.show({ actions: sources })} />
        <SampleButton name="属于页面" onPress={() => show()} />
        <SampleButton
          name="十二行"
          onPress={() => ActionSheet.show({ title: '退回原因', actions: reasons, cancelText: '暂不退回' })}
        />
      </Sample>
      {renderModal()}
    </Samples>
  );
}
