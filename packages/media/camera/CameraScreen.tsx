import {
  type CameraHandle,
  type CameraSide,
  CameraView,
  type FlashMode,
  type PhotoOptions,
  type RecordingOptions,
} from '@pelloq/platform/camera';
import { EmptyView } from '@pelloq/ui-kit/empty';
import { type ReactNode, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getFullFilePath } from '../file-path';
import { compressImageAsync } from '../library';
import { PermissionMissing } from '../permission/PermissionMissing';
import { usePermission } from '../permission/usePermission';
import type { AssetType, PickerFileItem } from '../picked-file';
import { type CameraActivity, CameraFooter } from './CameraFooter';
import { CameraHeader } from './CameraHeader';
import type { CameraMode } from './ModeSwitch';

/** What was shot: a compressed picture, or a recording with its length in seconds as `dur`. */
export type CameraResult = Pick<PickerFileItem, 'width' | 'height' | 'size' | 'filename' | 'originFileName' | 'dur'> & {
  path: string;
  type: 'photo' | 'video';
};

/** Distances from the edges of the screen. */
export type CameraArea = { top: number; left: number; right: number; bottom: number };

export type CameraScreenProps = {
  assetType?: AssetType;
  /** In KB; a smaller picture isn't compressed. */
  compressSize?: number;
  /** Longest recording in seconds. */
  maxDur?: number;
  cameraOption?: PhotoOptions;
  videoOption?: RecordingOptions;
  /** Draws over the free area between the controls. */
  cameraMask?: (area: CameraArea) => ReactNode;
};

type CameraSettings = {
  flash: FlashMode;
  side: CameraSide;
  onFlashChange: (flash: FlashMode) => void;
  onSideChange: (side: CameraSide) => void;
  onClose: (result?: CameraResult) => void;
};

const headerHeight = 44;
const footerHeight = 104;
const footerGap = 15;

export function CameraScreen({
  assetType = 'all',
  compressSize = 300,
  maxDur = 20,
  cameraOption,
  videoOption,
  cameraMask,
  flash,
  side,
  onFlashChange,
  onSideChange,
  onClose,
}: CameraScreenProps & CameraSettings) {
  const insets = useSafeAreaInsets();
  const isGranted = usePermission('camera');
  const camera = useRef<CameraHandle>(null);
  const stoppedAt = useRef<number>(undefined);
  const [mode, setMode] = useState<CameraMode>(assetType === 'video' ? 'video' : 'photo');
  const [activity, setActivity] = useState<CameraActivity>('idle');
  const [isBroken, setBroken] = useState(false);

  /** A shot that fails leaves the camera as it was. */
  const shoot = (next: CameraActivity, take: (handle: CameraHandle) => Promise<CameraResult>) => {
    if (!camera.current) return;
    setActivity(next);
    take(camera.current).then(onClose, () => setActivity('idle'));
  };

  const takePhoto = async (handle: CameraHandle): Promise<CameraResult> => {
    const photo = await handle.takePhoto({ quality: 1, ...cameraOption });
    const [{ path, ...compressed }] = await compressImageAsync([photo.path], compressSize);
    return { ...compressed, path: getFullFilePath(path), type: 'photo', originFileName: lastSegment(photo.path) };
  };

  const record = async (handle: CameraHandle): Promise<CameraResult> => {
    const startedAt = Date.now();
    stoppedAt.current = undefined;
    const { maxDuration = maxDur } = videoOption ?? {};
    const { path } = await handle.record({ ...videoOption, maxDuration });
    const seconds = Math.floor(((stoppedAt.current ?? Date.now()) - startedAt) / 1000);
    return { path, type: 'video', filename: lastSegment(path), dur: Math.min(seconds, maxDuration) };
  };

  const stopRecording = () => {
    stoppedAt.current = Date.now();
    camera.current?.stopRecording();
  };

  const trigger = () => {
    if (activity === 'recording') stopRecording();
    else if (activity === 'idle') mode === 'photo' ? shoot('processing', takePhoto) : shoot('recording', record);
  };

  const switchMode = (next: CameraMode) => {
    if (activity === 'idle') setMode(next);
    else if (activity === 'recording' && next === 'photo') stopRecording();
  };

  return (
    <View style={styles.screen}>
      {isGranted && !isBroken && (
        <CameraView
          ref={camera}
          mode={mode}
          side={side}
          flash={flash}
          audio={assetType !== 'photo'}
          style={StyleSheet.absoluteFill}
          onError={() => setBroken(true)}
        />
      )}
      {isBroken && <EmptyView status="error" title="相机启动失败，请稍后重试" textColor="#fff" />}
      {!isGranted && (
        <PermissionMissing
          title="未获取到您的相机权限，请前往手机设置打开应用相机权限再使用服务。"
          textColor="#fff"
          onClose={onClose}
        />
      )}
      {cameraMask && (
        <View style={StyleSheet.absoluteFill} pointerEvents="none">
          {cameraMask({
            top: insets.top + headerHeight,
            left: 0,
            right: 0,
            bottom: insets.bottom + footerGap + footerHeight,
          })}
        </View>
      )}
      <View style={[styles.header, { paddingTop: insets.top }]}>
        <CameraHeader flashMode={flash} onFlashModel={onFlashChange} onRequestClose={onClose} />
      </View>
      <View style={[styles.footer, { paddingBottom: insets.bottom + footerGap }]}>
        <CameraFooter
          assetType={assetType}
          mode={mode}
          activity={activity}
          onTypeSwitch={switchMode}
          onTrigger={trigger}
          onSwitchSide={() => onSideChange(side === 'back' ? 'front' : 'back')}
        />
      </View>
    </View>
  );
}

const lastSegment = (path: string) => path.slice(path.lastIndexOf('/') + 1);

const styles = StyleSheet.create({
  screen: { flex: 1 },
  // Shaded, so that the white controls show before a bright scene.
  header: { position: 'absolute', top: 0, left: 0, right: 0, backgroundColor: 'rgba(0, 0, 0, 0.3)' },
  footer: { position: 'absolute', bottom: 0, left: 0, right: 0, backgroundColor: 'rgba(0, 0, 0, 0.3)' },
});
