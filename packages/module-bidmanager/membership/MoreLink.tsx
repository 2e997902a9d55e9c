/*
 * Renders a small text link with an arrow and leaves the action to its caller.
 */
import { Icon } from '@pelloq/ui-kit/icon';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { StyleSheet } from 'react-native';
import { Colors } from '../colors';

export const MoreLink = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <Touchable hitSlop={8} onPress={onPress} style={styles.link}>
    <Text style={styles.title}>{title}</Text>
    <Icon name="icnavigation_arrow_right" size={12} color={Colors.PlaceholderTextColor} />
  </Touchable>
);

/**
 * The link is 20 high, and its `hitSlop` of 8 on each side makes a touch area of 36 without moving
 * its neighbours.
 */
const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignItems: 'center', height: 20, marginLeft: 5 },
  title: { fontSize: 13, color: Colors.PlaceholderTextColor },
});
