import { Modal, type ModalProps } from '@pelloq/ui-kit/modal';
import { Text } from '@pelloq/ui-kit/text';
import { Toast } from '@pelloq/ui-kit/toast';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Sample, SampleButton, Samples } from '../Sample';

export const title = 'Modal';

export function Page() {
  return (
    <Samples>
      <Sample name="From each side">
        <Opener label="底部" height={300} />
        <Opener label="顶部" position="top" height={200} />
        <Opener label="左侧" position="left" width={280} />
        <Opener label="右侧" position="right" width={280} />
      </Sample>
      <Sample name="As high as its content, closed from inside only">
        <Opener label="打开" onBackdropEnable={false} />
      </Sample>
    </Samples>
  );
}

function Opener({ label, ...modal }: ModalProps & { label: string }) {
  const [visible, setVisible] = useState(false);
  const close = () => setVisible(false);

  return (
    <>
      <SampleButton name={label} onPress={() => setVisible(true)} />
      <Modal {...modal} visible={visible} onRequestClose={close}>
        <View style={styles.content}>
          <Text style={styles.text}>弹出内容</Text>
          <SampleButton name="提示" onPress={() => Toast.success('操作成功')} />
          <SampleButton name="关闭" onPress={close} />
        </View>
      </Modal>
    </>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 16, padding: 24 },
  text: { fontSize: 16 },
});
