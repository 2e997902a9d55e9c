import { Icon } from '@pelloq/ui-kit/icon';
import { Text, type TextProps } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { StyleSheet } from 'react-native';
import { Colors } from '../../look';
import { CreditscoreIconFont, type CreditscoreIconName } from '../../look/icons';

type HeaderButtonProps = Pick<TextProps, 'ellipsizeMode'> & {
  text: string;
  /** In place of the arrow of what opens a choice. */
  icon?: CreditscoreIconName;
  /** Whether something has been chosen that the text doesn't tell. */
  isNarrowed?: boolean;
  onPress: () => void;
};

/** Shows what the board is filtered by and opens the way to change it. */
export const HeaderButton = ({ text, icon, isNarrowed = false, ellipsizeMode, onPress }: HeaderButtonProps) => {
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
