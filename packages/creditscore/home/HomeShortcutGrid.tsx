/*
 * Lays out the home screen's shortcuts as icons on gradient tiles with a name below. It shows
 * exactly the entries it receives, so the caller has to filter them by permission first, and it
 * reports a press by route name instead of navigating itself.
 */
import { Gradient } from '@pelloq/ui-kit/gradient';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../look';
import { CreditscoreIconFont } from '../look/icons';
import type { HomeShortcut } from './homeShortcuts';

type HomeEntriesProps = { entries: HomeShortcut[]; onOpen: (routeName: HomeShortcut['routeName']) => void };

/**
 * The route name doubles as the React key, so two entries must not share a route.
 */
export const HomeShortcutGrid = ({ entries, onOpen }: HomeEntriesProps) => (
  <View style={styles.grid}>
    {entries.map(({ name, icon, colors, routeName }) => (
      <Touchable key={routeName} onPress={() => onOpen(routeName)} style={styles.entry}>
        <Gradient colors={colors} direction="vertical" style={styles.picture}>
          <CreditscoreIconFont name={icon} size={22} color={Colors.White} />
        </Gradient>
        <Text style={styles.name}>{name}</Text>
      </Touchable>
    ))}
  </View>
);

/**
 * A width of 25% puts four entries in a row: with all six shortcuts, the last two wrap onto a
 * second row.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 20 },
  entry: { alignItems: 'center', gap: 8, width: '25%' },
  picture: { alignItems: 'center', justifyContent: 'center', width: 40, height: 40, borderRadius: 12 },
  name: { fontSize: 12, color: Colors.PlaceholderTextColor },
});
