import { Colors } from '@pelloq/look';
import { AssetImage } from '@pelloq/platform/album';
import { Icon } from '@pelloq/ui-kit/icon';
import { Text } from '@pelloq/ui-kit/text';
import { Palette } from '@pelloq/ui-kit/theme';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { useState } from 'react';
import { type ImageStyle, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Image } from '../image';
import { isPictureOrVideo, type PickerFileItem } from '../picked-file';
import { FileTileOverlay, type FileTileState } from './FileTileOverlay';
import { FileTypeIcon } from './FileTypeIcon';

export type FileTileProps = {
  file: PickerFileItem;
  width: number;
  height: number;
  /** State shown on top of the file. With "waiting" or "failed", the tile can't be pressed. */
  state?: FileTileState;
  /** Upload progress from 0 to 1. */
  progress?: number;
  /**
   * Vertical position of the main subject in a photo taken with the camera, from 0 (top) to 1 (bottom). The photo is
   * cropped around it. Defaults to the center.
   */
  subjectHeight?: number;
  /** Whether the tile dims while it is pressed. */
  dims?: boolean;
  style?: StyleProp<ViewStyle>;
  onPress: () => void;
  /** If set, the tile has a delete button. */
  onDelete?: () => void;
};

/** Tile for one file in a grid of attachments. */
export function FileTile({
  file,
  width,
  height,
  state,
  progress,
  subjectHeight,
  dims = true,
  style,
  onPress,
  onDelete,
}: FileTileProps) {
  const isVideo = file.type === 'video';
  const isPicture = isPictureOrVideo(file.type) && !isVideo;
  const name = file.filename || (isVideo ? '视频' : isPicture ? '图片' : '文件');
  const address = file.path || file.coverImageUrl || file.url;
  const [unreadable, setUnreadable] = useState<string>();

  return (
    <View style={[styles.tile, { width, height }, style]}>
      <Touchable
        aria-label={name}
        disabled={state === 'waiting' || state === 'failed'}
        style={styles.content}
        pressedStyle={dims ? undefined : null}
        onPress={onPress}
      >
        {isVideo || (isPicture && address !== unreadable) ? (
          <Picture
            file={file}
            address={address}
            onError={() => setUnreadable(address)}
            style={
              subjectHeight && file.fromCamera
                ? coverAround(subjectHeight, file, { width, height })
                : StyleSheet.absoluteFill
            }
          />
        ) : (
          <>
            <View style={state && styles.covered}>
              <FileTypeIcon type={file.type} size={Math.min(width, height - 20) * 0.7} />
            </View>
            <Text numberOfLines={1} style={styles.name}>
              {name}
            </Text>
          </>
        )}
      </Touchable>
      {state && <FileTileOverlay state={state} progress={progress} />}
      {onDelete && (
        <Touchable aria-label="删除" style={styles.deleteArea} onPress={onDelete}>
          <View style={styles.badge} />
          <Icon name="icic_jianhao" color={Colors.White} size={10} />
        </Touchable>
      )}
    </View>
  );
}

type Size = { width?: number; height?: number };

/**
 * Returns a style that fills the tile like `resizeMode="cover"`, but centers the main subject instead of the picture.
 */
function coverAround(subjectHeight: number, picture: Size, tile: Required<Size>): ImageStyle {
  if (!picture.width || !picture.height) return StyleSheet.absoluteFill;
  const scale = Math.max(tile.width / picture.width, tile.height / picture.height);
  const width = picture.width * scale;
  const height = picture.height * scale;
  const top = Math.min(0, Math.max(tile.height - height, tile.height / 2 - subjectHeight * height));
  return { position: 'absolute', top, left: (tile.width - width) / 2, width, height };
}

type PictureProps = { file: PickerFileItem; address?: string; style: StyleProp<ImageStyle>; onError: () => void };

function Picture({ file: { path, coverImageUrl, type }, address, style, onError }: PictureProps) {
  const film = type === 'video' && (path || !coverImageUrl) ? address : undefined;

  return (
    <>
      {film ? (
        <AssetImage asset={{ identifier: film, type: 'video' }} resizeMode="cover" style={StyleSheet.absoluteFill} />
      ) : (
        <Image source={{ uri: address }} resizeMethod="resize" style={style} onError={onError} />
      )}
      {type === 'video' && (
        <View style={[StyleSheet.absoluteFill, styles.film]}>
          <Icon name="iccamera_video" color={Colors.White} size={30} />
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  tile: { overflow: 'hidden', borderRadius: 4, backgroundColor: Palette.Ribs.Background },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  // Dims the file icon, so that the overlay's text on top of it stays readable.
  covered: { opacity: 0.2 },
  film: { alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0, 0, 0, 0.2)' },
  name: { maxWidth: '100%', paddingHorizontal: 4, marginTop: 4, fontSize: 12, color: Palette.Text.Subordinate },
  // Larger than the visible delete badge, so that it is easy to hit with a thumb.
  deleteArea: { position: 'absolute', top: 0, right: 0, width: 30, height: 30, alignItems: 'flex-end', padding: 4 },
  badge: {
    position: 'absolute',
    top: -20,
    right: -20,
    width: 40,
    height: 40,
    borderRadius: 20,
    backgroundColor: 'rgba(0, 0, 0, 0.8)',
  },
});
