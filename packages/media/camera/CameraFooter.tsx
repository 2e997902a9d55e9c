/*
 * Draws the lower camera controls: mode tabs, shutter button, side switch and, during a recording,
 * the running time. It keeps no state of its own. The mode and activity come in as props, and taps
 * go back out through callbacks, so the parent decides what a tap means in the current activity.
 */
import { Colors } from '@pelloq/look';
import { Icon } from '@pelloq/ui-kit/icon';
import { ActivityIndicator } from '@pelloq/ui-kit/loading';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { StyleSheet, View } from 'react-native';
import type { AssetType } from '../picked-file';
import { type CameraMode, CameraModeTabs } from './CameraModeTabs';
import { RecordingTimer } from './RecordingTimer';
import type { CameraStatus } from './useCameraCapture';

type CameraFooterProps = {
  assetType?: AssetType;
  mode: CameraMode;
  /**
   * Decides what is shown: the timer and square shutter while recording, a spinner while
   * processing, and the side switch only when idle.
   */
  activity: CameraStatus;
  /** Disables the shutter button while the camera isn't ready. */
  disabled: boolean;
  onTypeSwitch: (mode: CameraMode) => void;
  /**
   * Called for starting as well as stopping, and also for taps during processing, because
   * `disabled` doesn't depend on the activity. The receiver has to tell these cases apart.
   */
  onTrigger: () => void;
  onSwitchSide: () => void;
};

export function CameraFooter({
  assetType,
  mode,
  activity,
  disabled,
  onTypeSwitch,
  onTrigger,
  onSwitchSide,
}: CameraFooterProps) {
  // Mounting `RecordingTimer` on this flag is what starts its count at zero for a new recording.
  const isRecording = activity === 'recording';

  // The empty box on the left is as wide as the one for the side switch, which keeps the shutter
  // centered. The right box stays in place when its button disappears, so the shutter doesn't jump
  // when a recording starts.
  return (
    <View style={styles.footer}>
      {isRecording && <RecordingTimer />}
      <CameraModeTabs assetType={assetType} mode={mode} onChange={onTypeSwitch} />
      <View style={styles.controls}>
        <View style={styles.side} />
        <Touchable
          // With a key, the second tap of a double tap doesn't end the recording.
          key={String(isRecording)}
          aria-label={mode === 'photo' ? '拍照' : isRecording ? '停止录像' : '开始录像'}
          disabled={disabled}
          style={[styles.trigger, disabled && styles.dim]}
          onPress={onTrigger}
        >
          <View style={[styles.disc, mode === 'video' && styles.red, isRecording && styles.square]}>
            {activity === 'processing' && <ActivityIndicator color="#7A7A8A" size={28} />}
          </View>
        </Touchable>
        <View style={styles.side}>
          {activity === 'idle' && (
            <Touchable aria-label="切换摄像头" style={styles.side} onPress={onSwitchSide}>
              <Icon name="iccamera_switchcamera" color={Colors.White} size={32} />
            </Touchable>
          )}
        </View>
      </View>
    </View>
  );
}

/**
 * The tab row (30) and the shutter (74) add up to the 104 that `CameraScreen` reserves as
 * `footerHeight`, so change them together. The timer is positioned above the footer and adds no
 * height.
 */
const styles = StyleSheet.create({
  footer: { alignItems: 'center' },
  controls: { flexDirection: 'row', width: '100%', alignItems: 'center', justifyContent: 'space-evenly' },
  side: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  trigger: {
    width: 74,
    height: 74,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 5,
    borderRadius: 37,
    borderColor: Colors.White,
  },
  dim: { opacity: 0.6 },
  disc: {
    width: 60,
    height: 60,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 30,
    backgroundColor: Colors.White,
  },
  red: { backgroundColor: '#FF392C' },
  square: { width: 32, height: 32, borderRadius: 6 },
});
