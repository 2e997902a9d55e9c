/*
 * Draws the icon and the name of a rating level in a small box of fixed size. The colors come from
 * the badge entry, the layout from the style sheet.
 */
import { Text } from '@pelloq/ui-kit/text';
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { RatingBadge } from './supplierRating';

type LevelBadgeProps = { badge: RatingBadge; style?: StyleProp<ViewStyle> };

/**
 * The caller's style comes last in the array, so it can override the size and even the background
 * color of the badge.
 */
export const LevelBadge = ({ badge: { icon, name, backgroundColor, color }, style }: LevelBadgeProps) => (
  <View style={[styles.badge, { backgroundColor }, style]}>
    <Image source={icon} style={styles.icon} />
    <Text style={[styles.name, { color }]}>{name}</Text>
  </View>
);

const styles = StyleSheet.create({
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    width: 52,
    height: 20,
    borderRadius: 2,
  },
  icon: { width: 16, height: 16 },
  name: { fontSize: 12 },
});
