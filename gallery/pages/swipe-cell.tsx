import { SwipeCell, SwipeCellController, TextSwipeCellController } from '@pelloq/ui-kit/for-hosts';
import { Icon } from '@pelloq/ui-kit/icon';
import { Text } from '@pelloq/ui-kit/text';
import { Palette } from '@pelloq/ui-kit/theme';
import { Toast } from '@pelloq/ui-kit/toast';
import { useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { Sample, Samples } from '../Sample';

export const title = 'SwipeCell';

export function Page() {
  const [names, setNames] = useState(['光谷科技大厦项目', '汉阳滨江住宅一期', '武昌地铁站改造']);
  const [isRead, setIsRead] = useState(false);

  const text = TextSwipeCellController({
    content: isRead ? '已读消息' : '未读消息',
    leftButtons: [
      {
        text: '已读',
        color: Palette.Theme.Success,
        onPress: () => {
          setIsRead(true);
          text.getHolder()?.close();
        },
      },
    ],
    rightButtons: [
      { text: '置顶', color: Palette.Theme.Warning, onPress: () => Toast.info('置顶') },
      { text: '删除', color: Palette.Theme.Danger, onPress: () => text.getHolder()?.close() },
    ],
  });

  return (
    <Samples>
      <Sample name="Text, buttons on both sides" style={styles.area}>
        <SwipeCell controller={text} />
      </Sample>
      <Sample name="Rows that can be pressed" style={styles.area}>
        {names.map(name => (
          <Project key={name} name={name} onDelete={() => setNames(names.filter(other => other !== name))} />
        ))}
      </Sample>
    </Samples>
  );
}

function Project({ name, onDelete }: { name: string; onDelete: () => void }) {
  const controller = SwipeCellController({
    rightButtons: [
      {
        color: Palette.Theme.Danger,
        onPress: onDelete,
        renderItem: () => <Icon name="iccamera_close" color="#fff" style={styles.icon} />,
      },
    ],
    children: (
      <Pressable role="button" onPress={() => Toast.info(name)} style={styles.row}>
        <Text>{name}</Text>
      </Pressable>
    ),
  });
  return <SwipeCell controller={controller} />;
}

const styles = StyleSheet.create({
  area: { gap: 1, backgroundColor: Palette.Ribs.Divider },
  row: { padding: 16 },
  icon: { alignSelf: 'center' },
});
