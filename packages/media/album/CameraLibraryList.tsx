/*
 * Shows the album as a grid in which files can be selected and previewed. The selection belongs to
 * the parent: a press on a checkbox passes through `toggleSelection`, which checks new videos
 * against the limits before it calls `onSelected`. Both these checks and previews run through
 * `trackRead`, which drives the loading spinner. `pendingIds` bridges the time between a press and
 * the parent's update.
 */
import { useApplicationContext } from '@pelloq/application';
import { Colors } from '@pelloq/look';
import type { AlbumAsset } from '@pelloq/platform/album';
import { getFullFilePath } from '@pelloq/transfer/file-path';
import { EmptyView } from '@pelloq/ui-kit/empty';
import { Loading, useDelayedSpinner } from '@pelloq/ui-kit/loading';
import { listScrollComponentProps } from '@pelloq/ui-kit/scroll-view';
import { Toast } from '@pelloq/ui-kit/toast';
import { useRef, useState } from 'react';
import { FlatList, StyleSheet, useWindowDimensions, View } from 'react-native';
import { CameraLibrary, compressImage } from '../library';
import type { AssetType } from '../picked-file';
import { toGalleryItem, useGallery } from '../preview';
import { AssetItemView } from './AssetItemView';
import { checkVideoLimits, type VideoLimits } from './checkVideoLimits';
import { useAlbumAssets } from './useAlbumAssets';

const columns = 4;
/** Size in KB up to which `compressImage` may leave a picture unchanged for its preview. */
const previewSize = 300;

type CameraLibraryListProps = VideoLimits & {
  assetType: AssetType;
  color: string;
  maxCount: number;
  /** Selected files in the order of selection. */
  selectedAssetItems: AlbumAsset[];
  /** Called when the checkbox of a file is pressed. `wasPicked` is its state before the press. */
  onSelected: (asset: AlbumAsset, wasPicked: boolean) => void;
};

export function CameraLibraryList({
  assetType,
  color,
  maxCount,
  maxDur,
  fileMaxSize,
  selectedAssetItems,
  onSelected,
}: CameraLibraryListProps) {
  const assets = useAlbumAssets(assetType);
  const { primaryColor = Colors.White } = useApplicationContext();
  const { show, gallery } = useGallery();
  const [isCompressing, setCompressing] = useState(false);
  // A counter rather than a flag, because several reads can overlap and the spinner has to stay
  // until the last one ends.
  const [pendingReads, setPendingReads] = useState(0);
  const isFetching = useDelayedSpinner(pendingReads > 0);
  const list = useRef<FlatList>(null);
  /** Identifiers of files whose selection is pending, because a video's size and duration are checked first. */
  const pendingIds = useRef(new Set<string>());
  // On a screen 360 wide, each tile measures 90. The same value serves as the row height in
  // `getItemLayout`, so tiles have to stay square.
  const tileSize = useWindowDimensions().width / columns;

  // `findIndex` returns -1 for a file that isn't selected, which becomes 0, and the first selected
  // file gets 1.
  const getSelectionNumber = ({ identifier }: AlbumAsset) =>
    selectedAssetItems.findIndex(picked => picked.identifier === identifier) + 1;

  /** Shows a loading spinner while the phone reads a file, which it may have to download from the cloud. */
  const trackRead = <Result,>(result: Promise<Result>) => {
    setPendingReads(count => count + 1);
    // `finally` passes on the result or failure, so callers still have to handle errors
    // themselves.
    return result.finally(() => setPendingReads(count => count - 1));
  };

  const toggleSelection = (asset: AlbumAsset) => {
    const wasPicked = getSelectionNumber(asset) > 0;
    // Counts pending files too. With a maximum of 9, 8 selected files and one video being checked,
    // a further file is refused, although the parent doesn't know about the ninth yet.
    const isFull = selectedAssetItems.length + pendingIds.current.size >= maxCount;
    // Ignores repeated presses on a file that is still pending. Deselecting stays possible when
    // the maximum is reached.
    if (pendingIds.current.has(asset.identifier) || (isFull && !wasPicked)) return;

    pendingIds.current.add(asset.identifier);
    // Photos and files being deselected need no check and go on with a resolved promise.
    const isNewVideo = asset.type === 'video' && !wasPicked;
    // The identifier is removed last, after either outcome, so a video that was refused can be
    // pressed again.
    (isNewVideo ? trackRead(checkVideoLimits(asset, { maxDur, fileMaxSize })) : Promise.resolve())
      .then(
        () => onSelected(asset, wasPicked),
        (failure: Error) => Toast.info(failure.message || '没有选择有效的图片/视频'),
      )
      .then(() => pendingIds.current.delete(asset.identifier));
  };

  // Falls back step by step: if the file's details can't be read, there is no path and a message
  // appears. If only the compression fails, the original file is shown.
  const preview = async (asset: AlbumAsset) => {
    const detail = await trackRead(CameraLibrary.getAssetItemDetail(asset)).catch(() => undefined);
    let path = detail?.path;
    // `fileMaxSize` is in KB and is converted for the comparison: 10240 KB become 10485760 bytes.
    // Smaller photos and videos are shown directly from their own path.
    if (detail?.type === 'photo' && detail.size > fileMaxSize * 1024) {
      setCompressing(true);
      const [compressed] = await compressImage([asset], previewSize).catch(() => []);
      path = compressed?.path ?? path;
      setCompressing(false);
    }
    if (path) show([toGalleryItem({ path: getFullFilePath(path), type: asset.type })]);
    else Toast.info('预览失败');
  };

  // Has to stay below all the hooks, since React needs them to run in the same order on every
  // render. An empty album is an empty list, not a missing one, so it gets past this line and
  // shows the `EmptyView`.
  if (!assets) return <Loading />;
  // With several columns, `FlatList` asks `getItemLayout` for rows rather than single files, so
  // row 3 starts at three times the tile size.
  return (
    <View style={styles.fill}>
      <FlatList
        {...listScrollComponentProps}
        ref={list}
        data={assets}
        numColumns={columns}
        keyExtractor={({ identifier }) => identifier}
        getItemLayout={(_, row) => ({ index: row, length: tileSize, offset: tileSize * row })}
        // Scrolls to the end, where the newest pictures are, because users mostly look for those.
        onContentSizeChange={() => list.current?.scrollToEnd({ animated: false })}
        ListEmptyComponent={<EmptyView title="暂无照片和视频" style={styles.empty} />}
        renderItem={({ item, index }) => (
          <AssetItemView
            assetItem={item}
            name={`${item.type === 'video' ? '视频' : '照片'}${index + 1}`}
            size={tileSize}
            index={getSelectionNumber(item)}
            disableCheck={selectedAssetItems.length >= maxCount && getSelectionNumber(item) === 0}
            selectedIconColor={color}
            onPress={() => preview(item)}
            onCheckPress={() => toggleSelection(item)}
          />
        )}
      />
      {(isCompressing || isFetching) && <Loading color={primaryColor} backgroundStyle={styles.cover} />}
      {gallery}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  empty: { marginTop: 120 },
  cover: { backgroundColor: 'rgba(0, 0, 0, 0.5)' },
});
