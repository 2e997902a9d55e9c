import type { ReactNode } from 'react';
import {
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { Icon } from '../../icon';
import { TextInput } from '../../input';
import { Palette, useComponentColors } from '../../theme';
import { Touchable } from '../../touchable';
import { type StepperRules, useStepperValue } from './useStepperValue';

type StepperColors = {
  /** Icon color of the increase button. The decrease button always has the default colors. */
  iconColor?: string;
  iconDisableColor?: string;
  textInputColor?: string;
  textInputDisableColor?: string;
  textInputBgColor?: string;
  textInputDisableBgColor?: string;
};

export type StepperProps = StepperRules &
  StepperColors & {
    disable?: boolean;
    disableInput?: boolean;
    /** Disables the increase button. */
    disablePlus?: boolean;
    /** Disables the decrease button. */
    disableMise?: boolean;
    /** Renders the content of the decrease button, despite its name. */
    renderPlusButton?: () => ReactNode;
    /** Renders the content of the increase button, despite its name. */
    renderMiseButton?: () => ReactNode;
    /** Props of the default icon of the decrease button, despite its name. */
    plusProps?: ViewProps;
    /** Props of the default icon of the increase button, despite its name. */
    miseProps?: ViewProps;
    containerStyle?: StyleProp<ViewStyle>;
    textInputStyle?: StyleProp<TextStyle>;
    testIDs?: { minus?: string; plus?: string; textInput?: string };
  };

/** Number input between a decrease and an increase button. The caller controls the value. */
export function Stepper({
  disable = false,
  disableInput = false,
  disablePlus = false,
  disableMise = false,
  renderPlusButton,
  renderMiseButton,
  plusProps,
  miseProps,
  containerStyle,
  textInputStyle = styles.minimumWidth,
  testIDs,
  iconColor,
  iconDisableColor,
  textInputColor,
  textInputDisableColor,
  textInputBgColor,
  textInputDisableBgColor,
  ...rules
}: StepperProps) {
  const colors = useComponentColors('Stepper', {
    iconColor,
    iconDisableColor,
    textInputColor,
    textInputDisableColor,
    textInputBgColor,
    textInputDisableBgColor,
  });
  const number = useStepperValue(rules);
  const cannotDecrease = disable || disableMise || number.isAtMin;
  const cannotIncrease = disable || disablePlus || number.isAtMax;
  const fieldColors = disable
    ? { color: colors.textInputDisableColor, backgroundColor: colors.textInputDisableBgColor }
    : { color: colors.textInputColor, backgroundColor: colors.textInputBgColor };

  return (
    // Has no `onPress`, but prevents presses between the buttons from reaching a pressable parent.
    <Pressable accessible={false} tabIndex={-1} style={[styles.row, containerStyle]}>
      <Touchable
        aria-label="减少"
        testID={testIDs?.minus}
        disabled={cannotDecrease}
        onPress={number.decrease}
        hitSlop={{ top: 15, bottom: 15, left: 15 }}
        style={styles.decrease}
      >
        {renderPlusButton?.() ?? (
          <SignIcon
            name="icic_jianhao"
            color={cannotDecrease ? Palette.Ribs.Divider : Palette.Text.Primary}
            {...plusProps}
          />
        )}
      </Touchable>
      <TextInput
        value={number.text}
        onChangeText={number.accept}
        editable={!disable && !disableInput}
        clearVisible={false}
        keyboardType="numeric"
        returnKeyType="done"
        testIDs={{ textInput: testIDs?.textInput }}
        style={[styles.field, fieldColors, textInputStyle]}
      />
      <Touchable
        aria-label="增加"
        testID={testIDs?.plus}
        disabled={cannotIncrease}
        onPress={number.increase}
        hitSlop={{ top: 15, bottom: 15, right: 15 }}
        style={styles.increase}
      >
        {renderMiseButton?.() ?? (
          <SignIcon
            name="icic_jiahao"
            color={cannotIncrease ? colors.iconDisableColor : colors.iconColor}
            {...miseProps}
          />
        )}
      </Touchable>
    </Pressable>
  );
}

function SignIcon({ name, color, style, ...view }: ViewProps & { name: string; color: string }) {
  return (
    <View {...view} style={[styles.sign, style]}>
      <Icon name={name} size={12} color={color} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', cursor: 'auto' },
  decrease: { paddingRight: 6 },
  increase: { paddingLeft: 6 },
  sign: { padding: 5 },
  field: { width: 40, height: 20, fontSize: 12, fontWeight: '500', textAlign: 'center' },
  minimumWidth: { minWidth: 20 },
});
