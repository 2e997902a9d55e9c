/*
 * Draws one app as a coloured tile with its name, an optional description and icon, and a label in
 * the corner if the app isn't enabled. A press hands the whole app to the caller, also for an app
 * that isn't enabled, so the handler must deal with both cases.
 */
import { Colors } from '@pelloq/look';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { Image, StyleSheet } from 'react-native';
import { Images } from '../../images';
import type { ShortcutApp } from './useShortcutApps';

type AppTileProps = {
  data: ShortcutApp;
  /** Position of the tile in a grid of two columns. */
  index: number;
  onPress: (app: ShortcutApp) => void;
};

export function AppTile({ data, index, onPress }: AppTileProps) {
  const { name, description, enable, localUrl, logo, backgroundColor, style } = data;
  // A bundled picture wins over the remote logo. Without either, or with an empty logo, the tile
  // has no icon.
  const icon = localUrl ?? (logo ? { uri: logo } : undefined);

  return (
    <Touchable
      onPress={() => onPress(data)}
      style={[styles.tile, index % 2 === 0 ? styles.left : styles.right, { backgroundColor }]}
    >
      <Text numberOfLines={1} style={[styles.name, !description && styles.alone]}>
        {name}
      </Text>
      {description ? (
        <Text numberOfLines={1} style={styles.description}>
          {description}
        </Text>
      ) : null}
      {icon && <Image source={icon} style={[styles.icon, style]} />}
      {!enable && <Image source={Images.icon_label_building} style={styles.building} />}
    </Touchable>
  );
}

/**
 * The inner margins of 5 and 5 make a gap of 10 between the columns, equal to the margin below
 * each tile. A name without a description starts at 14 + 9 = 23, which centres its line of 18 in
 * the height of 64.
 */
const styles = StyleSheet.create({
  tile: { height: 64, marginBottom: 10, paddingTop: 14, paddingLeft: 12, paddingRight: 46, borderRadius: 4 },
  left: { marginRight: 5 },
  right: { marginLeft: 5 },
  name: { fontSize: 14, lineHeight: 18, fontWeight: '600', color: Colors.PrimaryFontColor },
  alone: { marginTop: 9 },
  description: { marginTop: 3, fontSize: 12, color: Colors.SecondaryFontColor },
  icon: { position: 'absolute', right: 6, bottom: 4, width: 36, height: 36 },
  building: { position: 'absolute', top: 0, right: 0, width: 36, height: 14 },
});
