import { useApplicationContext } from '@pelloq/application';
import { Colors } from '@pelloq/look';
import type { AlbumAsset } from '@pelloq/platform/album';
import { getFullFilePath } from '@pelloq/transfer/file-path';
import { EmptyView } from '@pelloq/ui-kit/empty';
import { Loading, useLongWait } from '@pelloq/ui-kit/loading';
import { scrolling } from '@pelloq/ui-kit/scroll-view';
import { Toast } from '@pelloq/ui-kit/toast';
import { useRef, useState } from 'react';
import { FlatList, StyleSheet, useWindowDimensions, View } from 'react-native';
import { CameraLibrary, compressImage } from '../library';
import type { AssetType } from '../picked-file';
import { toGalleryItem, useGallery } from '../preview';
import { AssetItemView } from './AssetItemView';
import { checkVideo, type VideoLimits } from './checkVideo';
import { useAlbumAssets } from './useAlbumAssets';

const columns = 4;
/** In KB. */
const previewSize = 300;

type CameraLibraryListProps = VideoLimits & {
  assetType: AssetType;
  color: string;
  maxCount: number;
  /** In the order in which they were picked. */
  selectedAssetItems: AlbumAsset[];
  /** Called when the mark of an asset was pressed, and whether it was picked until then. */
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
  const [awaitedAnswers, setAwaitedAnswers] = useState(0);
  const isFetching = useLongWait(awaitedAnswers > 0);
  const list = useRef<FlatList>(null);
  /** Assets whose mark was pressed and hasn't changed yet: a new video is checked first. */
  const awaited = useRef(new Set<string>());
  const tileSize = useWindowDimensions().width / columns;

  const placeOf = ({ identifier }: AlbumAsset) =>
    selectedAssetItems.findIndex(picked => picked.identifier === identifier) + 1;

  /** Shows that the phone takes its time: it may have to fetch the asset from a cloud first. */
  const awaitAnswer = <Answer,>(answer: Promise<Answer>) => {
    setAwaitedAnswers(count => count + 1);
    return answer.finally(() => setAwaitedAnswers(count => count - 1));
  };

  const check = (asset: AlbumAsset) => {
    const wasPicked = placeOf(asset) > 0;
    const isFull = selectedAssetItems.length + awaited.current.size >= maxCount;
    if (awaited.current.has(asset.identifier) || (isFull && !wasPicked)) return;

    awaited.current.add(asset.identifier);
    const isNewVideo = asset.type === 'video' && !wasPicked;
    (isNewVideo ? awaitAnswer(checkVideo(asset, { maxDur, fileMaxSize })) : Promise.resolve())
      .then(
        () => onSelected(asset, wasPicked),
        (refusal: Error) => Toast.info(refusal.message || '没有选择有效的图片/视频'),
      )
      .then(() => awaited.current.delete(asset.identifier));
  };

  const preview = async (asset: AlbumAsset) => {
    const detail = await awaitAnswer(CameraLibrary.getAssetItemDetail(asset)).catch(() => undefined);
    let path = detail?.path;
    if (detail?.type === 'photo' && detail.size > fileMaxSize * 1024) {
      setCompressing(true);
      const [compressed] = await compressImage([asset], previewSize).catch(() => []);
      path = compressed?.path ?? path;
      setCompressing(false);
    }
    if (path) show([toGalleryItem({ path: getFullFilePath(path), type: asset.type })]);
    else Toast.info('预览失败');
  };

  if (!assets) return <Loading />;
  return (
    <View style={styles.fill}>
      <FlatList
        {...scrolling}
        ref={list}
        data={assets}
        numColumns={columns}
        keyExtractor={({ identifier }) => identifier}
        getItemLayout={(_, row) => ({ index: row, length: tileSize, offset: tileSize * row })}
        // The newest, which stand at the end, are what is mostly looked for.
        onContentSizeChange={() => list.current?.scrollToEnd({ animated: false })}
        ListEmptyComponent={<EmptyView title="暂无照片和视频" style={styles.empty} />}
        renderItem={({ item, index }) => (
          <AssetItemView
            assetItem={item}
            name={`${item.type === 'video' ? '视频' : '照片'}${index + 1}`}
            size={tileSize}
            index={placeOf(item)}
            disableCheck={selectedAssetItems.length >= maxCount && placeOf(item) === 0}
            selectedIconColor={color}
            onPress={() => preview(item)}
            onCheckPress={() => check(item)}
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
