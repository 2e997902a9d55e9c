/*
 * Draws the rows of a settings card: one kind ends in an arrow, the other holds a switch. Both are
 * thin wrappers that give `SettingRow` their right-hand element as `children`; `SettingRow` does
 * the layout and decides whether the row can be pressed.
 */
import { Colors, DivideBorderStyles } from '@pelloq/look';
import { TandrelIcon, type tandrelIconGlyphMap } from '@pelloq/look/icons';
import { Switch } from '@pelloq/ui-kit/switch';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import type { ReactElement, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/**
 * Limits icon names to the keys of the glyph map, so a misspelt name fails to compile.
 */
type Glyph = keyof typeof tandrelIconGlyphMap;

type SettingArrowRowProps = {
  name: string;
  /** Name of an icon, or a custom element. */
  icon?: Glyph | ReactElement;
  onPress: () => void;
};

export const SettingArrowRow = ({ name, icon, onPress }: SettingArrowRowProps) => (
  <SettingRow name={name} icon={icon} onPress={onPress}>
    <TandrelIcon name="icon-arrow_right_medium" size={14} color={Colors.PlaceholderTextColor} />
  </SettingRow>
);

type SettingSwitchRowProps = {
  name: string;
  icon?: Glyph;
  /**
   * Handed to the switch as its starting value; a change is reported through `onChange`, and the
   * row itself keeps no state.
   */
  initialValue: boolean;
  onChange: (value: boolean) => void;
  /** Called when the row is pressed outside its switch. */
  onPress?: () => void;
};

/**
 * The name also labels the switch for screen readers, because the visible text is a separate
 * element.
 */
export const SettingSwitchRow = ({ name, icon, initialValue, onChange, onPress }: SettingSwitchRowProps) => (
  <SettingRow name={name} icon={icon} onPress={onPress}>
    <Switch aria-label={name} initialValue={initialValue} onChange={onChange} bgColor={Colors.PrimaryIconColor} />
  </SettingRow>
);

type SettingRowProps = { name: string; icon?: Glyph | ReactElement; onPress?: () => void; children: ReactNode };

/**
 * A string icon is drawn as a glyph and an element is used as it is. Without an icon, the name
 * moves left to the row's padding.
 */
function SettingRow({ name, icon, onPress, children }: SettingRowProps) {
  // Without `onPress` the row is a plain view and gets no button role, so screen readers don't
  // announce a button that does nothing.
  const Row = onPress ? Touchable : View;
  return (
    <Row role={onPress && 'button'} onPress={onPress} style={styles.row}>
      {typeof icon === 'string' ? <TandrelIcon name={icon} size={26} color={Colors.PrimaryColor} /> : icon}
      <View style={[styles.content, DivideBorderStyles.bottom]}>
        <Text style={styles.name}>{name}</Text>
        {children}
      </View>
    </Row>
  );
}

const styles = StyleSheet.create({
  // The negative margin moves the last row's divider line out of the card, which clips it.
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    marginBottom: -StyleSheet.hairlineWidth,
    paddingHorizontal: 12,
  },
  content: { flex: 1, flexDirection: 'row', alignItems: 'center', height: 56 },
  name: { flex: 1, fontSize: 16, lineHeight: 24, color: Colors.PrimaryFontColor },
});
