import { Fragment, isValidElement, type ReactNode, useRef } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { Button, type ButtonProps } from '../button';
import { ScrollView } from '../scroll-view';
import { Text } from '../text';
import { Palette, useComponentColorsWithDefaults } from '../theme';
import { dialogLightTheme } from './colors';

export type DialogAction = Omit<ButtonProps, 'onPress'> & {
  /** Called after a press on the button. The dialog closes immediately, even if `onPress` returns a promise. */
  onPress?: () => unknown;
};

export type DialogOptions = {
  /** An element is rendered as it is, a string in the dialog's title style. */
  title?: ReactNode;
  /**
   * Content of the dialog, or a function that returns it. The function is called on every render and may use hooks, for
   * example to keep the value of an input.
   */
  message?: ReactNode | (() => ReactNode);
  /** Buttons from left to right: cancel first, confirm last. */
  actions?: DialogAction[];
  option?: {
    /** Whether the back key and a press on the backdrop close the dialog. */
    cancelable?: boolean;
    onDismiss?: () => void;
    style?: StyleProp<ViewStyle>;
    titleStyle?: StyleProp<TextStyle>;
    messageStyle?: StyleProp<TextStyle>;
    actionContainerStyle?: StyleProp<ViewStyle>;
    dividerStyle?: StyleProp<ViewStyle>;
  };
  titleColor?: string;
  messageColor?: string;
  actionColor?: string;
  cancelColor?: string;
  confirmColor?: string;
  dividerColor?: string;
};

export function DialogView({ title, message, actions = [], option = {}, ...ownColors }: DialogOptions) {
  const colors = useComponentColorsWithDefaults('Dialog', dialogLightTheme, ownColors);
  const { height } = useWindowDimensions();
  // Ignores a second press on a button while the dialog is closing.
  const isAnswered = useRef(false);

  function answer({ onPress }: DialogAction) {
    if (isAnswered.current) return;
    onPress?.();
    isAnswered.current = option.onDismiss !== undefined;
    option.onDismiss?.();
  }

  return (
    <View
      role="alertdialog"
      aria-modal
      aria-label={getDialogLabel({ title, message })}
      style={[styles.box, { maxHeight: height * 0.8 }, option.style]}
    >
      {isValidElement(title)
        ? title
        : title && <Text style={[styles.title, { color: colors.titleColor }, option.titleStyle]}>{title}</Text>}
      <ScrollView style={styles.scroll}>
        {typeof message === 'function' ? (
          <RenderedMessage render={message} />
        ) : isValidElement(message) ? (
          message
        ) : (
          <Text style={[styles.message, { color: colors.messageColor }, option.messageStyle]}>{message}</Text>
        )}
      </ScrollView>
      <View style={[styles.actions, { borderTopColor: colors.actionColor }, option.actionContainerStyle]}>
        {actions.map((action, index) => {
          const isLast = index === actions.length - 1;
          const color = isLast ? colors.confirmColor : colors.cancelColor;
          return (
            <Fragment key={index}>
              <Button
                {...action}
                style={[styles.action, action.style]}
                textStyle={[styles.label, { color }, action.textStyle]}
                onPress={() => answer(action)}
              />
              {!isLast && (
                <View style={[styles.divider, { backgroundColor: colors.dividerColor }, option.dividerStyle]} />
              )}
            </Fragment>
          );
        })}
      </View>
    </View>
  );
}

/** Accessibility label of the dialog: the title or, without a title string, the message. */
export const getDialogLabel = ({ title, message }: DialogOptions) =>
  [title, message].find((text): text is string => typeof text === 'string' && text !== '');

/**
 * Calls the function that returns the dialog's message. Callers pass a new function on every render. As a component of
 * its own, it would be remounted each time, and an input in the message would lose its focus.
 */
function RenderedMessage({ render }: { render: () => ReactNode }) {
  // The function may use hooks, so the React compiler must not memoize this call.
  'use no memo';
  return render();
}

const styles = StyleSheet.create({
  box: {
    flexShrink: 1,
    width: '80%',
    marginHorizontal: '10%',
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: Palette.Theme.White,
  },
  title: {
    paddingHorizontal: 20,
    paddingTop: 19,
    fontSize: 15,
    lineHeight: 22,
    fontWeight: 'bold',
    textAlign: 'center',
  },
  scroll: { flexGrow: 0 },
  message: {
    paddingHorizontal: 20,
    paddingTop: 16,
    paddingBottom: 19,
    fontSize: 15,
    lineHeight: 22,
    textAlign: 'center',
  },
  actions: { flexDirection: 'row', borderTopWidth: StyleSheet.hairlineWidth },
  action: { flex: 1, height: 48, backgroundColor: 'transparent' },
  label: { fontSize: 16, fontWeight: 'bold' },
  divider: { width: StyleSheet.hairlineWidth, height: 48 },
});
