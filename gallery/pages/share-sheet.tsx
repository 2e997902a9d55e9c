import { ShareSheet, type ShareSheetProps } from '@pelloq/ui-kit/for-hosts';
import { Toast } from '@pelloq/ui-kit/toast';
import { useState } from 'react';
import { Sample, SampleButton, Samples } from '../Sample';

export const title = 'ShareSheet';

const people = ['微信好友', '朋友圈', '微信收藏', '企业微信', '短信'].map(name => ({ name }));
const files = ['复制链接', '生成海报', '保存图片'].map(name => ({ name }));

export function Page() {
  return (
    <Samples>
      <Sample name="One row, several rows">
        <Opener label="一行" title="分享到" options={people} />
        <Opener label="多行" title="分享到" type="multiline" options={[people, files, people]} />
      </Sample>
    </Samples>
  );
}

function Opener({ label, ...sheet }: ShareSheetProps<{ name: string }> & { label: string }) {
  const [visible, setVisible] = useState(false);
  const close = () => setVisible(false);

  return (
    <>
      <SampleButton name={label} onPress={() => setVisible(true)} />
      <ShareSheet {...sheet} visible={visible} onClose={close} onSelect={({ name }) => Toast.info(name)} />
    </>
  );
}
