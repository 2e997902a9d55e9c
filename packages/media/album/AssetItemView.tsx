/*
 * Draws one square tile of the album: the picture, a dark veil, the length of a video and a
 * checkbox. It keeps no state of its own. The selection comes in through `index`, and presses go
 * out through two callbacks, one for the preview and one for the checkbox.
 */
import { Colors } from '@pelloq/look';
import { type AlbumAsset, AssetImage } from '@pelloq/platform/album';
import { Icon } from '@pelloq/ui-kit/icon';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { StyleSheet, View } from 'react-native';
import { videoDuration } from '../library';

type AssetItemViewProps = {
  assetItem: AlbumAsset;
  /** Accessible name for screen readers. */
  name: string;
  /** Width and height of the square tile. */
  size: number;
  /** Position among the selected files, starting at 1. 0 if the file isn't selected. */
  index: number;
  /**
   * Blocks only the checkbox. The picture can still be pressed for a preview.
   */
  disableCheck?: boolean;
  selectedIconColor?: string;
  onPress: () => void;
  onCheckPress: () => void;
};

export function AssetItemView({
  assetItem,
  name,
  size,
  index,
  disableCheck = false,
  selectedIconColor = Colors.InfoColor,
  onPress,
  onCheckPress,
}: AssetItemViewProps) {
  // `index` doubles as the selection flag, which works because numbering starts at 1.
  const isPicked = index > 0;

  // The checkbox is a sibling placed after the picture, so it lies on top and a press on it
  // doesn't also open the preview.
  return (
    <View style={{ width: size, height: size }}>
      <Touchable aria-label={`预览${name}`} style={styles.picture} onPress={onPress}>
        <AssetImage asset={assetItem} resizeMode="cover" style={StyleSheet.absoluteFill} />
        <View style={[StyleSheet.absoluteFill, styles.veil, isPicked && styles.pickedVeil]} />
        {assetItem.type === 'video' && (
          <View style={styles.video}>
            <Icon name="iccamera_video" color={Colors.White} size={15} />
            <Text style={styles.duration}>{durationText(videoDuration(assetItem.duration ?? 0))}</Text>
          </View>
        )}
      </Touchable>
      <Touchable
        role="checkbox"
        aria-label={name}
        aria-checked={isPicked}
        disabled={disableCheck}
        hitSlop={{ bottom: 8, left: 8 }}
        style={styles.checkArea}
        onPress={onCheckPress}
      >
        {isPicked ? (
          <View style={[styles.mark, { backgroundColor: selectedIconColor }]}>
            <Text style={styles.index}>{index}</Text>
          </View>
        ) : (
          <Icon name="iccamera_checkBox" color={disableCheck ? Colors.PlaceholderTextColor : Colors.White} size={20} />
        )}
      </Touchable>
    </View>
  );
}

/**
 * Formats minutes and seconds with two digits each: 75 seconds give 1 and 15, shown as "01:15".
 */
const durationText = (seconds: number) =>
  [Math.floor(seconds / 60), Math.round(seconds % 60)].map(part => String(part).padStart(2, '0').slice(-2)).join(':');

/**
 * With its padding, `checkArea` measures 10 + 20 + 6 = 36 in both directions, and the `hitSlop` of
 * 8 to the left and bottom extends that to 44. `mark` has the same size as the unchecked icon, so
 * nothing moves when a file is selected. The margin of 1 around each picture leaves a gap of 2
 * between neighbors.
 */
const styles = StyleSheet.create({
  picture: { flex: 1, margin: 1, overflow: 'hidden', backgroundColor: Colors.DivideBorderColor },
  veil: { backgroundColor: 'rgba(0, 0, 0, 0.1)' },
  pickedVeil: { backgroundColor: 'rgba(0, 0, 0, 0.35)' },
  video: { position: 'absolute', left: 4, bottom: 4, flexDirection: 'row', alignItems: 'center', gap: 4 },
  duration: { fontSize: 12, color: Colors.White },
  // Larger than the 20 px checkbox, so that it is easy to hit with a thumb.
  checkArea: {
    position: 'absolute',
    top: 0,
    right: 0,
    paddingTop: 6,
    paddingRight: 6,
    paddingLeft: 10,
    paddingBottom: 10,
  },
  mark: { width: 20, height: 20, alignItems: 'center', justifyContent: 'center', borderRadius: 10 },
  index: { fontSize: 12, color: Colors.White },
});
