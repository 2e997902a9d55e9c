/*
 * Puts the camera image, an optional overlay and the header and footer on one screen, and turns
 * taps into camera actions. The camera appears once permission is granted, and its callbacks move
 * the screen from opening to ready or broken, which in turn enables the shutter and the overlay.
 * Photos and recordings run through `useCameraCapture`, which hands its result straight to
 * `onClose`, so a successful shot also ends the screen.
 */
import { Colors } from '@pelloq/look';
import { type CameraSide, CameraView, type FlashMode } from '@pelloq/platform/camera';
import { EmptyView } from '@pelloq/ui-kit/empty';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PermissionDeniedNotice } from '../permission/PermissionDeniedNotice';
import { useRequestPermissionOnMount } from '../permission/useRequestPermissionOnMount';
import type { AssetType } from '../picked-file';
import { CameraFooter } from './CameraFooter';
import { CameraHeader } from './CameraHeader';
import type { CameraMode } from './CameraModeTabs';
import { type CameraCaptureOptions, type CameraResult, useCameraCapture } from './useCameraCapture';

/** Free area between the camera's controls, as distances from the edges of the screen. */
export type CameraArea = { top: number; left: number; right: number; bottom: number };

export type CameraScreenProps = CameraCaptureOptions & {
  assetType?: AssetType;
  /** Renders an overlay on the camera image, such as a frame for an ID card. `area` is free of controls. */
  cameraMask?: (area: CameraArea) => ReactNode;
};

/**
 * Flash and side are held by the parent, so they keep their values when this screen is mounted
 * anew.
 */
type CameraSettings = {
  flash: FlashMode;
  side: CameraSide;
  onFlashChange: (flash: FlashMode) => void;
  onSideChange: (side: CameraSide) => void;
  onClose: (result?: CameraResult) => void;
};

/**
 * These sizes repeat the layout of `CameraHeader` and `CameraFooter` and must follow changes
 * there, or the overlay's free area will be wrong.
 */
const headerHeight = 44;
const footerHeight = 104;
const footerGap = 15;

export function CameraScreen({
  assetType = 'all',
  cameraMask,
  flash,
  side,
  onFlashChange,
  onSideChange,
  onClose,
  ...options
}: CameraScreenProps & CameraSettings) {
  const insets = useSafeAreaInsets();
  const isGranted = useRequestPermissionOnMount('camera');
  // Once broken, the `CameraView` is removed and nothing here tries again, so the shutter stays
  // disabled until the screen is remounted.
  const [state, setState] = useState<'opening' | 'ready' | 'broken'>('opening');
  // Read only on mount. With 'all' the camera starts in photo mode.
  const [mode, setMode] = useState<CameraMode>(assetType === 'video' ? 'video' : 'photo');
  // `options` holds the remaining props, such as the compression size and maximum duration. The
  // hook returns to idle only after a failed shot, so a successful one allows no second shot
  // before a remount.
  const { camera, activity, takePhoto, startRecording, stopRecording } = useCameraCapture(options, onClose);

  // Recording is checked first, because the mode is still 'video' then and the last branch would
  // try to start again. Taps during processing end up in the hook, which ignores them unless it is
  // idle.
  const trigger = () => {
    if (activity === 'recording') stopRecording();
    else if (mode === 'photo') takePhoto();
    else startRecording();
  };

  // Tapping the photo tab during a recording ends it and leaves the mode unchanged, so the video
  // is still delivered. During processing, taps on the tabs have no effect.
  const switchMode = (next: CameraMode) => {
    if (activity === 'idle') setMode(next);
    else if (activity === 'recording' && next === 'photo') stopRecording();
  };

  // Drops the arguments, because the header passes this handler directly to `onPress`, and a press
  // event would otherwise arrive as the result.
  const leave = () => onClose();

  // The notice needs an explicit `false`, so neither it nor the camera shows while the permission
  // is undecided. Later children lie on top, which puts the controls above the camera and overlay.
  // The overlay lets touches through. With insets of 47 and 34, its free area starts 47 + 44 = 91
  // from the top and ends 34 + 15 + 104 = 153 from the bottom.
  return (
    <View style={styles.screen}>
      {isGranted && state !== 'broken' && (
        <CameraView
          ref={camera}
          mode={mode}
          side={side}
          flash={flash}
          audio={assetType !== 'photo'}
          style={StyleSheet.absoluteFill}
          onReady={() => setState('ready')}
          onError={() => setState('broken')}
        />
      )}
      {state === 'broken' && <EmptyView status="error" title="相机启动失败，请稍后重试" textColor={Colors.White} />}
      {isGranted === false && (
        <PermissionDeniedNotice
          title="未获取到您的相机权限，请前往手机设置打开应用相机权限再使用服务。"
          textColor={Colors.White}
          onClose={leave}
        />
      )}
      {cameraMask && state === 'ready' && (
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
        <CameraHeader flashMode={flash} onFlashModel={onFlashChange} onRequestClose={leave} />
      </View>
      <View style={[styles.footer, { paddingBottom: insets.bottom + footerGap }]}>
        <CameraFooter
          assetType={assetType}
          mode={mode}
          activity={activity}
          disabled={state !== 'ready'}
          onTypeSwitch={switchMode}
          onTrigger={trigger}
          onSwitchSide={() => onSideChange(side === 'back' ? 'front' : 'back')}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  // Shaded, so that the white controls are visible on a bright camera image.
  header: { position: 'absolute', top: 0, left: 0, right: 0, backgroundColor: 'rgba(0, 0, 0, 0.3)' },
  footer: { position: 'absolute', bottom: 0, left: 0, right: 0, backgroundColor: 'rgba(0, 0, 0, 0.3)' },
});
