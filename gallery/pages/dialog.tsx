/*
 * Shows dialogs in three ways: DialogView drawn inline, Dialog.show called without any element in
 * this page, and a hook whose modal the page has to render itself. One question object feeds all
 * three. The other buttons open a dialog from within a dialog, a very long message and a message
 * that is a component.
 */
import { Dialog, DialogView, useDialogModal } from '@pelloq/ui-kit/dialog';
import { TextArea } from '@pelloq/ui-kit/input';
import { Palette } from '@pelloq/ui-kit/theme';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Sample, SampleButton, Samples } from '../Sample';

export const title = 'Dialog';

const question = {
  title: '确认退出登录吗？',
  message: '退出后需要重新登录才能查看招标信息',
  actions: [{ children: '取消' }, { children: '确定' }],
};

export function Page() {
  // The question is given to the hook once, so show() needs no argument. renderDialogModal() must
  // stay in the returned tree, or show() has nothing to display.
  const { show, renderDialogModal } = useDialogModal(question);

  return (
    <Samples>
      <Sample name="Question" style={styles.ground}>
        <DialogView {...question} />
      </Sample>
      <Sample name="Notice" style={styles.ground}>
        <DialogView
          title="温馨提示"
          message="您的资质证书将于30天后到期，请及时更新"
          actions={[{ children: '知道了' }]}
        />
      </Sample>
      <Sample name="Over the app">
        <SampleButton name="随处打开" onPress={() => Dialog.show(question)} />
        <SampleButton name="属于页面" onPress={() => show()} />
        <SampleButton name="连续两个" onPress={showChain} />
        <SampleButton name="长文" onPress={showLong} />
        <SampleButton name="填写" onPress={() => Dialog.show({ ...question, title: '退回原因', message: Reason })} />
      </Sample>
      {renderDialogModal()}
    </Samples>
  );
}

/**
 * Passed to Dialog.show as a component, not as an element, so the dialog creates it. The typed
 * text lives in this component's own state, and the dialog's buttons don't read it.
 */
function Reason() {
  const [reason, setReason] = useState('');
  return <TextArea value={reason} onChangeValue={setReason} placeholder="请输入退回原因" style={styles.reason} />;
}

/**
 * The second dialog opens from the press handler of 删除, so 取消 ends the chain after the first.
 */
function showChain() {
  Dialog.show({
    message: '确定删除该报价吗？',
    actions: [
      { children: '取消' },
      { children: '删除', onPress: () => Dialog.show({ message: '已删除', actions: [{ children: '好' }] }) },
    ],
    option: { cancelable: false },
  });
}

/**
 * Eighteen characters repeated 60 times make a message of 1080 characters, enough to test how the
 * dialog copes with overflow.
 */
function showLong() {
  Dialog.show({
    title: '投标须知',
    message: '投标人应仔细阅读招标文件的全部内容。'.repeat(60),
    actions: [{ children: '已阅读' }],
  });
}

const styles = StyleSheet.create({
  reason: { margin: 16 },
  ground: { paddingVertical: 20, backgroundColor: Palette.Ribs.Disable },
});
