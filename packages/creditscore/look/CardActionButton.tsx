import { CardAction } from '@pelloq/records/record-card';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { StyleSheet } from 'react-native';
import { Colors } from '.';

/** Action button on a record's card. Disabled without `onPress`. */
export const CardActionButton = ({ title, onPress }: { title: string; onPress?: () => void }) => (
  <CardAction>
    <Touchable
      hitSlop={{ top: 8, bottom: 8 }}
      disabled={!onPress}
      onPress={onPress}
      style={[styles.button, !onPress && styles.disabled]}
    >
      <Text style={[styles.text, !onPress && styles.disabledText]}>{title}</Text>
    </Touchable>
  </CardAction>
);

const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 80,
    // Lets the buttons shrink, so that five of them fit next to each other on a small phone.
    maxWidth: '100%',
    height: 30,
    borderWidth: 1,
    borderRadius: 15,
    borderColor: Colors.PrimaryColor,
  },
  disabled: { borderColor: Colors.DisabledColor },
  text: { fontSize: 13, color: Colors.PrimaryColor },
  disabledText: { color: Colors.PlaceholderTextColor },
});
