import { Progress } from '@pelloq/ui-kit/progress';
import { Palette } from '@pelloq/ui-kit/theme';
import { StyleSheet } from 'react-native';
import { Sample, Samples } from '../Sample';

export const title = 'Progress';

export function Page() {
  return (
    <Samples>
      <Sample name="Label after the bar" style={styles.column}>
        <Progress />
        <Progress percent={45} />
        <Progress percent={130} strokeColor={Palette.Theme.Success} />
        <Progress percent={60} strokeWidth={4} format={percent => `已完成 ${percent}%`} />
      </Sample>
      <Sample name="Label on the bar" style={styles.column}>
        <Progress infoType="inner" />
        <Progress infoType="inner" percent={45} />
        <Progress infoType="inner" percent={100} strokeWidth={4} />
      </Sample>
    </Samples>
  );
}

const styles = StyleSheet.create({
  column: { gap: 20, padding: 16 },
});
