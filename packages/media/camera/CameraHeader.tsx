/*
 * Draws the upper camera controls: a flash button that opens and closes a row of flash modes, and
 * a close button. Whether the row is open is local state, while the chosen mode belongs to the
 * parent: a choice goes out through `onFlashModel` and shows up here once it returns as
 * `flashMode`.
 */
import { Colors } from '@pelloq/look';
import type { FlashMode } from '@pelloq/platform/camera';
import { Icon } from '@pelloq/ui-kit/icon';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { useState } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';

/**
 * The array order is the order on screen, from left to right.
 */
const flashModes: { mode: FlashMode; label: string }[] = [
  { mode: 'auto', label: '自动' },
  { mode: 'torch', label: '打开' },
  { mode: 'off', label: '关闭' },
];

/**
 * Shared by the icon in torch mode and the label of the chosen mode, so that both mark the active
 * setting alike.
 */
const litColor = '#F8C81C';

type CameraHeaderProps = {
  flashMode?: FlashMode;
  onFlashModel: (mode: FlashMode) => void;
  onRequestClose: () => void;
};

export function CameraHeader({ flashMode = 'auto', onFlashModel, onRequestClose }: CameraHeaderProps) {
  const [isChoosing, setChoosing] = useState(false);

  // Closes the row after any choice, even when the current mode is tapped again.
  const choose = (mode: FlashMode) => {
    onFlashModel(mode);
    setChoosing(false);
  };

  // The container of the choices is rendered even when empty, because its `flex: 1` pushes the
  // close button to the right edge.
  return (
    <View style={styles.header}>
      <StatusBar barStyle="light-content" />
      <Touchable aria-label="闪光灯" style={styles.button} onPress={() => setChoosing(!isChoosing)}>
        <Icon
          name={flashMode === 'off' ? 'iccamera_flashlight_close' : 'iccamera_flashlight'}
          color={flashMode === 'torch' ? litColor : Colors.White}
          size={20}
        />
      </Touchable>
      <View style={styles.choices}>
        {isChoosing &&
          flashModes.map(({ mode, label }) => (
            <Touchable key={mode} style={styles.choice} onPress={() => choose(mode)}>
              <Text style={[styles.label, mode === flashMode && styles.chosen]}>{label}</Text>
            </Touchable>
          ))}
      </View>
      <Touchable aria-label="关闭相机" style={styles.button} onPress={onRequestClose}>
        <Icon name="iccamera_close" color={Colors.White} size={20} />
      </Touchable>
    </View>
  );
}

/**
 * The height of 44 is repeated as `headerHeight` in `CameraScreen`, which uses it to work out the
 * area free of controls.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', height: 44 },
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  choices: { flex: 1, flexDirection: 'row' },
  choice: { width: 60, height: 44, alignItems: 'center', justifyContent: 'center' },
  label: { fontSize: 13, color: Colors.White },
  chosen: { color: litColor },
});
