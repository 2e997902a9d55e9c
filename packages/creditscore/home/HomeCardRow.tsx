/*
 * Provides the titled card of the home screen and the pressable rows inside it. Both the
 * assessment counts and the help documents are built from these two components, so a change of
 * layout affects both sections. Rows hold no state: the parent says which row is last and which is
 * busy.
 */
import { ShadowDefault } from '@pelloq/look/shadow';
import { ActivityIndicator } from '@pelloq/ui-kit/loading';
import { colorToRGBA } from '@pelloq/ui-kit/tag';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors, DivideBorderStyles } from '../look';
import { CreditscoreIconFont, type CreditscoreIconName } from '../look/icons';

/** Card with a title on the evaluation home screen. */
export const HomeCard = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.card}>
    <Text style={styles.title}>{title}</Text>
    <ShadowDefault>{children}</ShadowDefault>
  </View>
);

type HomeCardRowProps = {
  icon: CreditscoreIconName;
  color: string;
  text: string;
  /**
   * Leaves out the divider below the row, so that the card doesn't end in a line.
   */
  isLast: boolean;
  /**
   * Disables the row and adds a spinner in front of the arrow. Rows that open at once can omit it.
   */
  busy?: boolean;
  onPress: () => void;
};

/**
 * The circle behind the icon uses the icon's own color at 10% opacity, so callers pass a single
 * color. Long texts are cut to one line because the row has a fixed height.
 */
export const HomeCardRow = ({ icon, color, text, isLast, busy = false, onPress }: HomeCardRowProps) => (
  <Touchable
    aria-busy={busy}
    disabled={busy}
    onPress={onPress}
    style={[styles.row, !isLast && DivideBorderStyles.bottom]}
  >
    <View style={[styles.circle, { backgroundColor: colorToRGBA(color, 0.1) }]}>
      <CreditscoreIconFont name={icon} size={16} color={color} />
    </View>
    <Text numberOfLines={1} style={styles.text}>
      {text}
    </Text>
    {busy && <ActivityIndicator size={16} color={Colors.PrimaryColor} />}
    <CreditscoreIconFont name="creditscore-arrow-right" size={16} color={Colors.PlaceholderTextColor} />
  </Touchable>
);

const styles = StyleSheet.create({
  card: { gap: 10, marginHorizontal: 15, marginTop: 24 },
  title: { fontSize: 16, fontWeight: 'bold', color: Colors.PrimaryFontColor },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, height: 64, marginLeft: 15, paddingRight: 12 },
  circle: { alignItems: 'center', justifyContent: 'center', width: 30, height: 30, borderRadius: 15 },
  text: { flex: 1, fontSize: 15, color: Colors.PrimaryFontColor },
});
