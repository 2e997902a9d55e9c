import { Icon } from '@pelloq/ui-kit/icon';
import { Text, type TextProps } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { StyleSheet } from 'react-native';
import { Colors } from '../../look';
import { CreditscoreIconFont, type CreditscoreIconName } from '../../look/icons';

type HeaderButtonProps = Pick<TextProps, 'ellipsizeMode'> & {
  text: string;
  /** Icon that replaces the default arrow. */
  icon?: CreditscoreIconName;
  /** Whether a filter is active that `text` doesn't mention. Highlights the button. */
  isNarrowed?: boolean;
  onPress: () => void;
};

/** Button that shows the current value of a filter of the data board, and opens the filter. */
export const BoardFilterButton = ({ text, icon, isNarrowed = false, ellipsizeMode, onPress }: HeaderButtonProps) => {
  const color = isNarrowed ? Colors.PrimaryColor : Colors.PrimaryFontColor;
  return (
    <Touchable onPress={onPress} style={styles.button}>
      <Text numberOfLines={1} ellipsizeMode={ellipsizeMode} style={[styles.text, { color }]}>
        {text}
      </Text>
      {icon ? (
        <CreditscoreIconFont name={icon} size={12} color={color} />
      ) : (
        <Icon name="icgeneral_arrow" size={10} color={color} />
      )}
    </Touchable>
  );
};

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4, height: 44 },
  text: { flexShrink: 1, fontSize: 14 },
});
