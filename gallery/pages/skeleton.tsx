import { Line, Skeleton } from '@pelloq/ui-kit/skeleton';
import { Switch } from '@pelloq/ui-kit/switch';
import { Text } from '@pelloq/ui-kit/text';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Sample, Samples } from '../Sample';

export const title = 'Skeleton';

export function Page() {
  const [loading, setLoading] = useState(true);

  return (
    <Samples>
      <Sample name="Paragraph" style={styles.column}>
        <Skeleton />
      </Sample>
      <Sample name="Avatar, own widths" style={styles.column}>
        <Skeleton avatar paragraphRows={3} rowWidth={['80%', 120, '50%']} />
        <Skeleton avatar avatarShape="square" avatarSize={44} paragraphRows={2} />
      </Sample>
      <Sample name="Without the sheen" style={styles.column}>
        <Skeleton animationEnable={false} paragraphRows={2} />
        <Line firstLine rowWidth={200} animationEnable={false} style={styles.line} />
      </Sample>
      <Sample name="Loading, then content">
        <Switch value={loading} onChange={setLoading} />
        <Skeleton loading={loading} paragraphRows={2}>
          <Text>滨江建工集团有限公司 · 光谷科技大厦项目</Text>
        </Skeleton>
      </Sample>
    </Samples>
  );
}

const styles = StyleSheet.create({
  column: { paddingBottom: 4 },
  line: { marginLeft: 15, marginBottom: 20 },
});
