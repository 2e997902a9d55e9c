/*
 * Shows a contact's name, phone and email as labelled lines, with an update button beside them if
 * the caller passes `onUpdate`. The card keeps no state: a press only notifies the caller, and the
 * displayed values come from the `contact` prop alone.
 */
import { useApplicationContext } from '@pelloq/application';
import { TitleValueRow } from '@pelloq/look/title-value-row';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../colors';
import type { Contact } from '../records';

type ContactCardProps = {
  /**
   * Its fields are all optional, so the sign-up step can pass `{}` for a missing contact and still
   * get the three lines.
   */
  contact: Contact;
  /** Called when the update button is pressed. Omit to hide the button. */
  onUpdate?: () => void;
};

/** Card with the supplier's contact person for a bid. */
export function ContactCard({ contact: { name, phone, email }, onUpdate }: ContactCardProps) {
  // Known only at render time, so the color is merged inline with the static `styles.update`.
  const { primaryColor } = useApplicationContext();
  return (
    <View style={styles.card}>
      <View style={styles.lines}>
        <TitleValueRow {...line} title="联系人: " value={name} />
        <TitleValueRow {...line} title="手机号: " value={phone} />
        <TitleValueRow {...line} title="邮箱: " value={email} />
      </View>
      {onUpdate && (
        <Touchable hitSlop={12} onPress={onUpdate}>
          <Text style={[styles.update, { color: primaryColor }]}>更新</Text>
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: Colors.PrimaryBgColor,
  },
  lines: { flex: 1 },
  text: { width: 'auto', marginRight: 0, fontSize: 13, lineHeight: 24, color: Colors.SecondaryFontColor },
  update: { fontSize: 14 },
});

/**
 * Must stay below `styles`, because it reads `styles.text` while the module loads and would throw
 * if placed above. `ContactCard` can refer to it earlier in the file, since its body runs only
 * when rendering.
 */
const line = { empty: '-', titleStyle: styles.text, valueStyle: styles.text };
