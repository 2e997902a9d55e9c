import { Colors } from '@pelloq/look';
import { Button, type ButtonProps } from '@pelloq/ui-kit/button';
import { Palette } from '@pelloq/ui-kit/theme';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

type OutlineButtonProps = ButtonProps & {
  containerStyle?: StyleProp<ViewStyle>;
  /** Extends the default button style. The prop `style` would replace it instead. */
  buttonStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
};

export const OutlineButton = ({ containerStyle, buttonStyle, titleStyle, ...button }: OutlineButtonProps) => (
  <View style={containerStyle}>
    <Button style={[styles.button, buttonStyle]} textStyle={[styles.title, titleStyle]} {...button} />
  </View>
);

const styles = StyleSheet.create({
  button: {
    borderRadius: 20,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: Palette.Text.Subordinate,
    backgroundColor: Colors.White,
  },
  title: { fontSize: 14, fontWeight: 'bold', color: Palette.Text.Primary },
});
