/*
 * Draws a row of outlined buttons from a list of actions. `disabled` applies to the whole row: it
 * is passed to each button and also fades it.
 */
import { Colors } from '@pelloq/business/look';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { StyleSheet, View } from 'react-native';

export type OrderAction = { text: string; color: 'default' | 'warn'; onPress: () => void };

type OrderActionButtonsProps = { buttonActions: OrderAction[]; disabled?: boolean };

/**
 * Has one entry for each `color` name in `OrderAction`. The same value colours a button's border
 * and its text.
 */
const colors = { default: Colors.PrimaryColor, warn: Colors.DangerColor };

/**
 * The text doubles as the React key, so two actions in one row must not have the same text.
 */
export const OrderActionButtons = ({ buttonActions, disabled }: OrderActionButtonsProps) => (
  <View style={styles.row}>
    {buttonActions.map(({ text, color, onPress }) => (
      <Touchable
        key={text}
        hitSlop={6}
        disabled={disabled}
        onPress={onPress}
        style={[styles.button, { borderColor: colors[color] }, disabled && styles.disabled]}
      >
        <Text style={[styles.text, { color: colors[color] }]}>{text}</Text>
      </Touchable>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  button: { paddingHorizontal: 14, paddingVertical: 4, borderWidth: 1, borderRadius: 4 },
  disabled: { opacity: 0.5 },
  text: { fontSize: 13, lineHeight: 19 },
});
