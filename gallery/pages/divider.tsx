/*
 * Draws the divider variants without any state: plain and inset horizontal lines, a vertical one
 * between two texts, lines with a caption at the left, centre or right, and dashed lines in both
 * directions. Colours and dash measures are passed as props, while the styles give the room and
 * the height around them.
 */
import { ComplexDivider, Divider, VerticalDivider } from '@pelloq/ui-kit/divider';
import { Text } from '@pelloq/ui-kit/text';
import { Palette } from '@pelloq/ui-kit/theme';
import { StyleSheet } from 'react-native';
import { Sample, Samples } from '../Sample';

export const title = 'Divider';

export function Page() {
  return (
    <Samples>
      <Sample name="Divider" style={styles.box}>
        <Divider />
        <Divider backgroundColor={Palette.Theme.Danger} style={styles.inset} />
      </Sample>
      <Sample name="VerticalDivider">
        <Text>已投标</Text>
        <VerticalDivider style={styles.upright} />
        <Text>已中标</Text>
      </Sample>
      <Sample name="ComplexDivider" style={styles.box}>
        <ComplexDivider childrenPosition="left">
          <Text style={styles.caption}>左侧</Text>
        </ComplexDivider>
        <ComplexDivider childrenPosition="center">
          <Text style={styles.caption}>没有更多了</Text>
        </ComplexDivider>
        <ComplexDivider childrenPosition="right">
          <Text style={styles.caption}>右侧</Text>
        </ComplexDivider>
      </Sample>
      <Sample name="DashedDivider" style={styles.dashed}>
        <Divider.DashedDivider />
        <Divider.DashedDivider dashGap={6} dashLength={10} dashThickness={1} dashColor={Palette.Theme.Primary} />
        <Divider.DashedDivider direction="vertical" style={styles.upright} />
      </Sample>
    </Samples>
  );
}

const styles = StyleSheet.create({
  box: { gap: 16, paddingVertical: 16 },
  dashed: { gap: 16, padding: 16 },
  inset: { marginHorizontal: 24 },
  upright: { height: 30 },
  caption: { paddingHorizontal: 12, color: Palette.Text.Subordinate },
});
