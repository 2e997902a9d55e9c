/*
 * Provides a text button for screen headers, sized by its text.
 */
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { StyleSheet } from 'react-native';
import { Colors } from '.';

/**
 * The touch area reaches 12 beyond the text on each side, because the small text alone would be
 * hard to hit.
 */
type HeaderLinkProps = { title: string; onPress: () => void };

/** Text button at the right end of a screen's header. */
export const HeaderTextButton = ({ title, onPress }: HeaderLinkProps) => (
  <Touchable role="button" hitSlop={12} onPress={onPress} style={styles.link}>
    <Text style={styles.title}>{title}</Text>
  </Touchable>
);

const styles = StyleSheet.create({
  link: { marginRight: 12 },
  title: { fontSize: 14, color: Colors.PrimaryColor },
});
