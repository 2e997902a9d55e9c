/*
 * Draws one app as an icon with its name, plus a label if the app is not enabled and a badge if it
 * can be added or removed. The parent's flags choose both the badge and the handler that a press
 * calls with the app. It keeps no state of its own.
 */
import { Colors } from '@pelloq/look';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { Image, StyleSheet, View } from 'react-native';
import { Images } from '../images';
import type { ShortcutApp } from './shortcuts';

type WorkbenchAppItemProps = {
  data: ShortcutApp;
  /** Whether a press adds the app to the user's own apps. Used in edit mode. */
  canAdd?: boolean;
  canRemove?: boolean;
  onAdd?: (app: ShortcutApp) => void;
  onRemove?: (app: ShortcutApp) => void;
  onPress?: (app: ShortcutApp) => void;
};

export function WorkbenchAppItem({ data, canAdd, canRemove, onAdd, onRemove, onPress }: WorkbenchAppItemProps) {
  // Adding comes before removing, and both before opening. An app with neither flag, such as a
  // disabled one in edit mode, falls back to onPress, which the workbench's handler ignores while
  // editing.
  const press = (canAdd && onAdd) || (canRemove && onRemove) || onPress;
  const mark = (canAdd && Images.ic_app_add) || (canRemove && Images.ic_app_remove);

  return (
    <Touchable
      // After each press, the next app moves to the same spot.
      action={(canAdd && 'add') || (canRemove && 'remove') || undefined}
      onPress={() => press?.(data)}
      style={styles.item}
    >
      <View>
        {data.iconUrl ? <Image source={{ uri: data.iconUrl }} style={styles.icon} /> : <View style={styles.icon} />}
        {!data.enable && <Image source={Images.icon_label_building} style={styles.building} />}
        {mark && <Image source={mark} style={styles.mark} />}
      </View>
      <Text numberOfLines={1} style={styles.name}>
        {data.name}
      </Text>
    </Touchable>
  );
}

/**
 * The 20% width puts five apps in a row, which WorkBenchScreen's overhang calculation relies on,
 * as it does on the icon width of 44.
 */
const styles = StyleSheet.create({
  item: { width: '20%', alignItems: 'center' },
  icon: { width: 44, height: 44, borderRadius: 12, backgroundColor: Colors.PrimaryBgColor },
  building: { position: 'absolute', right: -8, top: -5, width: 34, height: 14 },
  mark: { position: 'absolute', right: -7, top: -7, width: 18, height: 18 },
  name: { marginTop: 8, paddingHorizontal: 2, fontSize: 12, color: Colors.PrimaryFontColor },
});
