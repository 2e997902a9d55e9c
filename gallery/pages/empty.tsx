/*
 * Shows the empty-state view with its default status and a title alone, then with the network and
 * error statuses and a button element passed in. The buttons get no press handler here, so the
 * samples show appearance only.
 */
import { EmptyBorderButton, EmptySolidButton, EmptyView } from '@pelloq/ui-kit/empty';
import { StyleSheet } from 'react-native';
import { Sample, Samples } from '../Sample';

export const title = 'EmptyView';

export function Page() {
  return (
    <Samples>
      <Sample name="Nothing found" style={styles.box}>
        <EmptyView title="抱歉，暂未找到相关数据!" />
      </Sample>
      <Sample name="No network" style={styles.box}>
        <EmptyView status="network" title="网络错误" button={<EmptySolidButton />} />
      </Sample>
      <Sample name="Failed" style={styles.box}>
        <EmptyView status="error" title="系统错误" button={<EmptyBorderButton description="返回首页" />} />
      </Sample>
    </Samples>
  );
}

const styles = StyleSheet.create({
  box: { paddingVertical: 24 },
});
