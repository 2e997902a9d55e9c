/*
 * Overlays a full-screen gallery with a close button and, if `picture` is set, a button that saves
 * it. Saving runs here, and the parent only learns of a success through `onSaved`.
 */
import { Icon } from '@pelloq/ui-kit/icon';
import { Text } from '@pelloq/ui-kit/text';
import { Palette } from '@pelloq/ui-kit/theme';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { useState } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { savePictureToAlbum } from './savePictureToAlbum';

type FullScreenBarProps = {
  /** URL of the current picture. If set, the bar contains a button that saves the picture. */
  picture?: string;
  onSaved: () => void;
  onClose?: () => void;
};

export function GalleryTopBar({ picture, onSaved, onClose }: FullScreenBarProps) {
  const insets = useSafeAreaInsets();
  const [isSaving, setIsSaving] = useState(false);

  async function save() {
    // Ignores a second press while a picture is being saved, so that it isn't stored twice.
    if (!picture || isSaving) return;
    setIsSaving(true);
    // `picture` and `onSaved` belong to the render in which the user pressed the button. If the
    // page is turned meanwhile, the parent is still told the index of the saved picture.
    if (await savePictureToAlbum(picture)) onSaved();
    setIsSaving(false);
  }

  // With "box-none", the gap between the buttons lets touches through to the page, while the
  // buttons still receive theirs.
  return (
    <View style={[styles.bar, { top: insets.top }]} pointerEvents="box-none">
      <StatusBar barStyle="light-content" />
      <Touchable aria-label="关闭" style={styles.button} onPress={onClose}>
        <Icon name="icnavigation_close" size={22} color={Palette.Theme.White} />
      </Touchable>
      {picture && (
        <Touchable style={styles.button} disabled={isSaving} onPress={save}>
          <Text style={[styles.save, isSaving && styles.saving]}>保存</Text>
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { position: 'absolute', left: 0, right: 0, flexDirection: 'row', justifyContent: 'space-between' },
  button: { minWidth: 48, height: 48, paddingHorizontal: 12, alignItems: 'center', justifyContent: 'center' },
  save: { fontSize: 16, color: Palette.Theme.White },
  saving: { opacity: 0.5 },
});
