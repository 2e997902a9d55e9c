/*
 * Lets the user switch between photo and video, showing only the modes that the asset type allows.
 * The selected mode is owned by the parent; a tap merely reports the wanted one, and the row
 * slides once `mode` has changed.
 */
import { Colors } from '@pelloq/look';
import { useNativeDriver } from '@pelloq/platform/system';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import type { AssetType } from '../picked-file';

export type CameraMode = 'photo' | 'video';

/**
 * The position in this array decides both the order on screen and the direction of the slide.
 */
const modes: { mode: CameraMode; label: string }[] = [
  { mode: 'video', label: '视频' },
  { mode: 'photo', label: '照片' },
];

/**
 * Used for the tab style and for the slide distance, which must agree for the selected tab to end
 * up centered.
 */
const tabWidth = 74;

type ModeSwitchProps = {
  assetType?: AssetType;
  mode: CameraMode;
  onChange: (mode: CameraMode) => void;
};

/** Tabs for photo and video. The row slides so that the selected tab is centered. */
export function CameraModeTabs({ assetType = 'all', mode, onChange }: ModeSwitchProps) {
  const offered = modes.filter(each => assetType === 'all' || each.mode === assetType);
  // Distance in tabs from the selected tab to the middle of the row. With two tabs, video gives
  // 0.5 - 0 = 0.5, a shift of 37 to the right, and photo gives 0.5 - 1 = -0.5, a shift of 37 to
  // the left. A single tab gives 0. `mode` must be among the offered ones, or the index of -1
  // shifts the row wrongly.
  const middle = (offered.length - 1) / 2 - offered.findIndex(each => each.mode === mode);
  // Created once, already at the right offset, so the row doesn't slide when it first appears.
  const [offset] = useState(() => new Animated.Value(middle * tabWidth));

  useEffect(() => {
    Animated.timing(offset, { toValue: middle * tabWidth, duration: 200, useNativeDriver }).start();
  }, [offset, middle]);

  return (
    <Animated.View role="tablist" style={[styles.row, { transform: [{ translateX: offset }] }]}>
      {offered.map(({ mode: each, label }) => (
        <Touchable
          key={each}
          role="tab"
          aria-selected={each === mode}
          style={[styles.mode, each !== mode && styles.other]}
          onPress={() => onChange(each)}
        >
          <Text style={styles.label}>{label}</Text>
        </Touchable>
      ))}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', height: 30 },
  mode: { width: tabWidth, alignItems: 'center', justifyContent: 'center' },
  other: { opacity: 0.7 },
  label: { fontSize: 14, color: Colors.White },
});
