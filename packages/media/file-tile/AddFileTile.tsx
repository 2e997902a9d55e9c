/*
 * Draws the tile with a plus icon for adding files and reports presses through `onPress`; it keeps
 * no state. The tip is also the accessibility label; if it is missing or empty, a general label is
 * used and no text is rendered. The caller's style comes last, so it can override the width and
 * height.
 */
import { Icon } from '@pelloq/ui-kit/icon';
import { Text } from '@pelloq/ui-kit/text';
import { Palette } from '@pelloq/ui-kit/theme';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

type AddTileProps = {
  width: number;
  height: number;
  /** Text under the plus icon. */
  tip?: string;
  style?: StyleProp<ViewStyle>;
  onPress: () => void;
};

export function AddFileTile({ width, height, tip, style, onPress }: AddTileProps) {
  return (
    <Touchable aria-label={tip || '添加文件'} style={[styles.tile, { width, height }, style]} onPress={onPress}>
      <Icon name="icic_jiahao" color={Palette.Text.Subordinate} size={25} />
      {tip ? <Text style={styles.tip}>{tip}</Text> : null}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  tile: { alignItems: 'center', justifyContent: 'center', borderRadius: 4, backgroundColor: Palette.Ribs.Background },
  tip: { marginTop: 4, fontSize: 10, textAlign: 'center', color: Palette.Text.Subordinate },
});
