import { CardAction } from '@pelloq/records/record-card';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { StyleSheet } from 'react-native';
import { Colors } from '.';

/** Something to do with the record of a card; it can't be done any more without `onPress`. */
export const CardButton = ({ title, onPress }: { title: string; onPress?: () => void }) => (
  <CardAction>
    <Touchable
      hitSlop={{ top: 8, bottom: 8 }}
      disabled={!onPress}
      onPress={onPress}
      style={[styles.button, !onPress && styles.over]}
    >
      <Text style={[styles.text, !onPress && styles.overText]}>{title}</Text>
    </Touchable>
  </CardAction>
);

const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 80,
    // Five of them fit a small phone only when they give way.
    maxWidth: '100%',
    height: 30,
    borderWidth: 1,
    borderRadius: 15,
    borderColor: Colors.PrimaryColor,
  },
  over: { borderColor: Colors.DisabledColor },
  text: { fontSize: 13, color: Colors.PrimaryColor },
  overText: { color: Colors.PlaceholderTextColor },
});
