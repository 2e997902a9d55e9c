import { VerticalDivider } from '@pelloq/ui-kit/divider';
import { DotLine } from '@pelloq/ui-kit/dot-line';
import { Space } from '@pelloq/ui-kit/for-hosts';
import { Tag } from '@pelloq/ui-kit/tag';
import { Text } from '@pelloq/ui-kit/text';
import { Palette } from '@pelloq/ui-kit/theme';
import { StyleSheet, View } from 'react-native';
import { Sample, Samples } from '../Sample';

export const title = 'Space, DotLine';

const trades = ['土建施工', '装饰装修', '给排水', '暖通空调', '电气', '幕墙'];

export function Page() {
  return (
    <Samples>
      <Sample name="A row with dividers" style={styles.padded}>
        <Space align="center" divider={<VerticalDivider style={styles.rule} />}>
          <Text>总包</Text>
          <Text>分包</Text>
          <Text>监理</Text>
        </Space>
      </Sample>
      <Sample name="Spread, wrapping" style={styles.padded}>
        <Space justify="between">
          <Text>合同金额</Text>
          <Text>1,280.50 万元</Text>
        </Space>
        <Space wrap gap={12}>
          {trades.map(trade => (
            <Tag key={trade}>{trade}</Tag>
          ))}
        </Space>
      </Sample>
      <Sample name="A column" style={styles.padded}>
        <Space direction="vertical" gap={16}>
          <Text>报名截止</Text>
          <Text>投标截止</Text>
        </Space>
      </Sample>
      <Sample name="Dashed lines" style={styles.lines}>
        <DotLine />
        <DotLine color={Palette.Theme.Primary} dashedWidth={4} />
        <View style={styles.upright}>
          <DotLine flexDirection="column" color={Palette.Theme.Danger} />
          <DotLine flexDirection="column" color={Palette.Theme.Danger} dashedWidth={4} backgroundColor="#FDE1DA" />
        </View>
      </Sample>
    </Samples>
  );
}

const styles = StyleSheet.create({
  padded: { padding: 16, gap: 12 },
  rule: { height: 12, marginLeft: 8 },
  lines: { padding: 16, gap: 16 },
  upright: { flexDirection: 'row', gap: 24, height: 60 },
});
