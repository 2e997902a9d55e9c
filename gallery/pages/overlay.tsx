import { MenuPopover, NotifyView, type NotifyViewProps } from '@pelloq/ui-kit/for-hosts';
import { Icon } from '@pelloq/ui-kit/icon';
import { Overlay, OverlayPullView, type OverlayPullViewProps } from '@pelloq/ui-kit/overlay';
import { Text } from '@pelloq/ui-kit/text';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Sample, SampleButton, Samples } from '../Sample';

export const title = 'Overlay';

const actions = [
  { text: '编辑资料', icon: <Icon name="icgeneral_mark" /> },
  { text: '下载附件', icon: <Icon name="icimage" />, disabled: true },
  { text: '撤回报名', icon: <Icon name="icgeneral_clear_fill" /> },
];

export function Page() {
  return (
    <Samples>
      <Sample name="Panels that move the app aside">
        <SampleButton name="推开" onPress={() => pull({ side: 'left', rootTransform: 'translate' })} />
        <SampleButton name="缩小" onPress={() => pull({ side: 'bottom', rootTransform: 'scale' })} />
        <SampleButton name="顶部" onPress={() => pull({ side: 'top' })} />
      </Sample>
      <Sample name="Notices">
        <Notice text="有新的招标公告" status="primary" position="top" />
        <Notice text="报名成功" status="success" />
        <Notice text="证书即将到期" status="warning" />
        <Notice text="报价已被退回" status="danger" position="bottom" />
      </Sample>
      <Sample name="Menus" style={styles.menus}>
        <Menu />
        <Menu placement="left" />
      </Sample>
    </Samples>
  );
}

function pull(panel: OverlayPullViewProps) {
  const key = Overlay.show(
    <OverlayPullView {...panel} containerStyle={styles.panel} onCloseRequest={() => Overlay.hide(key)}>
      <Text>弹出内容</Text>
    </OverlayPullView>,
  );
}

function Notice(notice: NotifyViewProps) {
  const [visible, setVisible] = useState(false);
  return (
    <>
      <SampleButton name={`${notice.status}`} onPress={() => setVisible(true)} />
      <NotifyView {...notice} visible={visible} onRequestClose={() => setVisible(false)} />
    </>
  );
}

function Menu({ placement }: { placement?: 'left' }) {
  const [visible, setVisible] = useState(false);
  const close = () => setVisible(false);
  return (
    <MenuPopover
      visible={visible}
      placement={placement}
      offset={4}
      actions={actions}
      onSelect={close}
      onRequestClose={close}
      trigger={<SampleButton name="更多" onPress={() => setVisible(true)} />}
    />
  );
}

const styles = StyleSheet.create({
  panel: { padding: 60 },
  menus: { flexDirection: 'row', justifyContent: 'space-between', padding: 16 },
});
