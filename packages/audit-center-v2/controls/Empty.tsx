/*
 * Wraps the shared empty view with a fixed picture size and label color, so callers pass only the
 * text.
 */
import { EmptyView } from '@pelloq/ui-kit/empty';
import { StyleSheet } from 'react-native';
import { Colors } from '../colors';

/** Placeholder for an empty list. */
export const Empty = ({ text }: { text: string }) => (
  <EmptyView title={text} textColor={Colors.Label} imageStyle={styles.picture} />
);

const styles = StyleSheet.create({
  picture: { width: 120, height: 120 },
});
