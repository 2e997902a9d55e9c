import { isValidElement, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useLocaleConsumer } from '../locale';
import { ScrollView } from '../scroll-view';
import { Text } from '../text';
import { Palette, useComponentColorsWithDefaults } from '../theme';
import { Touchable } from '../touchable';
import { actionSheetLightTheme } from './colors';

export type ActionSheetAction = {
  /** The row's label. A string gets the default text style, an element is rendered as it is. */
  children?: ReactNode;
  onPress?: () => unknown;
  /** Prevents a press from closing the sheet. Despite the name, `onPress` is still called. */
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

export type ActionSheetOptions = {
  title?: string;
  actions?: ActionSheetAction[];
  cancelAction?: Pick<ActionSheetAction, 'onPress' | 'textStyle'>;
  cancelText?: string;
  option?: {
    /** Whether the back key and a press on the backdrop close the sheet. */
    cancelable?: boolean;
    onDismiss?: () => void;
    titleStyle?: StyleProp<TextStyle>;
    /** Style of the scroll view with the title and the actions. */
    style?: StyleProp<ViewStyle>;
  };
  closeOnClickAction?: boolean;
  /** Padding below the cancel row. Defaults to the bottom safe-area inset. */
  safeBottom?: number;
};

/** Accessibility label of the sheet. */
export const getActionSheetAriaLabel = ({ title }: ActionSheetOptions) => title || '请选择';

/** Style of the white panel around an action sheet. */
export const actionSheetPanelStyle: ViewStyle = {
  overflow: 'hidden',
  borderTopLeftRadius: 10,
  borderTopRightRadius: 10,
  backgroundColor: Palette.Theme.White,
};

export function ActionSheetView({
  title,
  actions = [],
  cancelAction,
  cancelText,
  option = {},
  closeOnClickAction = true,
  safeBottom,
}: ActionSheetOptions) {
  const colors = useComponentColorsWithDefaults('ActionSheet', actionSheetLightTheme);
  const { componentLocal } = useLocaleConsumer('ActionSheet');
  const insets = useSafeAreaInsets();

  const press = ({ onPress, disabled }: ActionSheetAction) => {
    onPress?.();
    if (!disabled) option.onDismiss?.();
  };

  return (
    <View style={{ paddingBottom: safeBottom ?? insets.bottom }}>
      <ScrollView style={[styles.scroll, option.style]}>
        {title ? (
          <Text
            style={[
              styles.title,
              { color: colors.textColor, borderBottomColor: colors.borderBottomColor },
              option.titleStyle,
            ]}
          >
            {title}
          </Text>
        ) : null}
        {actions.map((action, index) => (
          <Row
            key={index}
            style={[styles.action, { borderBottomColor: colors.borderBottomColor }, action.style]}
            textStyle={[{ color: colors.actionColor }, action.textStyle]}
            onPress={closeOnClickAction ? () => press(action) : undefined}
          >
            {action.children}
          </Row>
        ))}
      </ScrollView>
      <View style={[styles.band, { backgroundColor: colors.dividerColor }]} />
      <Row textStyle={[{ color: colors.textColor }, cancelAction?.textStyle]} onPress={() => press(cancelAction ?? {})}>
        {cancelText || componentLocal.cancel}
      </Row>
    </View>
  );
}

function Row({ children, onPress, style, textStyle }: Omit<ActionSheetAction, 'disabled'>) {
  return (
    <Touchable onPress={onPress} style={[styles.row, style]} pressedStyle={styles.pressed}>
      {isValidElement(children) ? children : <Text style={[styles.label, textStyle]}>{children}</Text>}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  scroll: { maxHeight: 300, flexGrow: 0 },
  title: {
    paddingHorizontal: 20,
    paddingVertical: 16,
    fontSize: 13,
    textAlign: 'center',
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  row: { height: 48, alignItems: 'center', justifyContent: 'center' },
  pressed: { backgroundColor: Palette.Ribs.Background },
  action: { borderBottomWidth: StyleSheet.hairlineWidth },
  label: { fontSize: 16 },
  band: { height: 10 },
});
