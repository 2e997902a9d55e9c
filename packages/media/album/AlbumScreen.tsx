/*
 * Lets the user pick photos and videos from the phone's album. Once permission is granted,
 * `CameraLibraryList` reports presses on checkboxes to `select`, which keeps the chosen assets in
 * `picked`. Confirming runs `finish`, which has the assets compressed and hands the resulting
 * files to `onClose`. With a `maxCount` of 1, a selection goes straight to `finish`.
 */
import { Colors } from '@pelloq/look';
import type { AlbumAsset } from '@pelloq/platform/album';
import { ActivityIndicator } from '@pelloq/ui-kit/loading';
import { NavBar2 } from '@pelloq/ui-kit/nav-bar';
import { Text } from '@pelloq/ui-kit/text';
import { Toast } from '@pelloq/ui-kit/toast';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CameraLibrary, compressImage } from '../library';
import { PermissionDeniedNotice } from '../permission/PermissionDeniedNotice';
import { useRequestPermissionOnMount } from '../permission/useRequestPermissionOnMount';
import type { AssetType, PickerFileItem } from '../picked-file';
import { CameraLibraryList } from './CameraLibraryList';

export type AlbumScreenProps = {
  assetType?: AssetType;
  /** Maximum number of files. With 1, selecting a file closes the album. */
  maxCount?: number;
  /** Maximum duration of a video in seconds. */
  maxDur?: number;
  /** Maximum size of a video in KB. */
  fileMaxSize?: number;
  /** Size in KB above which pictures are compressed. */
  compressSize?: number;
  /** Color of selected checkboxes and of the confirm button. */
  color?: string;
  /** Called when the selected files can't be read or compressed. The album stays open. */
  onError?: (failure: Error) => void;
};

/**
 * Calls `onClose` without an argument when the user cancels and with a list of files after a
 * selection. By default a video may have up to 20 seconds and 10240 KB, which is 10 MB.
 */
export function AlbumScreen({
  assetType = 'all',
  maxCount = 9,
  maxDur = 20,
  fileMaxSize = 10240,
  compressSize = 300,
  color = Colors.InfoColor,
  onError = () => {},
  onClose,
}: AlbumScreenProps & { onClose: (picked?: PickerFileItem[]) => void }) {
  const insets = useSafeAreaInsets();
  // Compared with false explicitly further down, so that neither the list nor the notice appears
  // while the answer is still undefined.
  const isGranted = useRequestPermissionOnMount('album');
  // The order matters: it gives the numbers shown on the tiles and the order in which the files
  // are passed to `compressImage`.
  const [picked, setPicked] = useState<AlbumAsset[]>([]);
  const [isBusy, setBusy] = useState(false);

  // Takes the assets as a parameter because a single selection never enters `picked`.
  const finish = (assets: AlbumAsset[]) => {
    setBusy(true);
    // As the second argument of `then`, `onError` receives failures of `compressImage` but not
    // errors thrown by the handler beside it. Once it returns, the chain continues normally, so
    // the last step ends the busy state after a failure too and the user can try again.
    compressImage(assets, compressSize)
      .then(readable => {
        // The result can be shorter than the input. With 5 assets and 4 readable files, the
        // message reports 1 and the screen closes with the other 4.
        const missing = assets.length - readable.length;
        if (missing > 0) Toast.info(`${missing}个图片/视频无法读取，未添加`);
        onClose(readable);
      }, onError)
      .then(() => setBusy(false));
  };

  const select = (asset: AlbumAsset, wasPicked: boolean) => {
    // While files are being compressed, a change to the selection would no longer affect the
    // result.
    if (isBusy) return;
    // The updater works on the latest list rather than the one of this render, since checks of
    // several videos can finish shortly after one another. Files are removed by identifier, so the
    // asset object itself may differ.
    if (maxCount === 1) finish([asset]);
    else setPicked(last => (wasPicked ? last.filter(each => each.identifier !== asset.identifier) : [...last, asset]));
  };

  // Shows "3/9" for 3 of 9 files, but just "3" if `maxCount` is Infinity.
  const limit = Number.isFinite(maxCount) ? `/${maxCount}` : '';
  // The confirm button stays usable with nothing picked and then closes the album as cancelling
  // does.
  return (
    <View style={[styles.screen, { paddingBottom: insets.bottom }]}>
      <NavBar2
        title="我的相册"
        underStatusBar
        leftView={<NavAction label="取消" onPress={() => onClose()} />}
        rightView={
          CameraLibrary.shouldShowPickMoreImage() ? (
            <NavAction label="更多照片" onPress={CameraLibrary.showPickMoreImage} />
          ) : undefined
        }
      />
      {isGranted && (
        <>
          <CameraLibraryList
            assetType={assetType}
            color={color}
            maxCount={maxCount}
            maxDur={maxDur}
            fileMaxSize={fileMaxSize}
            selectedAssetItems={picked}
            onSelected={select}
          />
          <View style={styles.bar}>
            <Touchable
              disabled={isBusy}
              style={[styles.confirm, picked.length > 0 && !isBusy && { backgroundColor: color }]}
              onPress={() => (picked.length > 0 ? finish(picked) : onClose())}
            >
              {isBusy && <ActivityIndicator size={16} color={Colors.White} />}
              <Text style={styles.confirmText}>{`完成${picked.length}${limit}`}</Text>
            </Touchable>
          </View>
        </>
      )}
      {isGranted === false && (
        <PermissionDeniedNotice
          title="未获取到您的储存权限，请前往手机设置打开应用储存权限再使用服务。"
          onClose={() => onClose()}
        />
      )}
    </View>
  );
}

function NavAction({ label, onPress }: { label: string; onPress: () => void }) {
  return (
    <Touchable style={styles.navAction} onPress={onPress}>
      <Text style={styles.navText}>{label}</Text>
    </Touchable>
  );
}

/**
 * The gray background of `confirm` is its inactive look. `color` replaces it once a file is picked
 * and no compression is running.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.White },
  navAction: { height: '100%', paddingHorizontal: 16, justifyContent: 'center' },
  navText: { fontSize: 16, color: Colors.PrimaryFontColor },
  bar: { height: 54, alignItems: 'flex-end', justifyContent: 'center', paddingHorizontal: 16 },
  confirm: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    height: 34,
    paddingHorizontal: 16,
    borderRadius: 17,
    backgroundColor: Colors.PlaceholderTextColor,
  },
  confirmText: { fontSize: 14, color: Colors.White },
});
