import { Fragment, isValidElement, type ReactNode, useRef } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { Button, type ButtonProps } from '../button';
import { ScrollView } from '../scroll-view';
import { Text } from '../text';
import { Palette, useLightColors } from '../theme';
import { dialogLightTheme } from './colors';

export type DialogAction = Omit<ButtonProps, 'onPress'> & {
  /** Not waited for: the dialog closes at once. */
  onPress?: () => unknown;
};

export type DialogOptions = {
  /** An element is shown unchanged, here and as the message. */
  title?: ReactNode;
  /** A function draws it, with state of its own: an input in it can be typed into. */
  message?: ReactNode | (() => ReactNode);
  /** From left to right: the cancelling one first, the confirming one last. */
  actions?: DialogAction[];
  option?: {
    /** Whether a tap beside the dialog or the back key closes it. */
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
  const colors = useLightColors('Dialog', dialogLightTheme, ownColors);
  const { height } = useWindowDimensions();
  // A second press can come before the dialog is gone.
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
      aria-label={dialogName({ title, message })}
      style={[styles.box, { maxHeight: height * 0.8 }, option.style]}
    >
      {isValidElement(title)
        ? title
        : title && <Text style={[styles.title, { color: colors.titleColor }, option.titleStyle]}>{title}</Text>}
      <ScrollView style={styles.scroll}>
        {typeof message === 'function' ? (
          <Drawn draw={message} />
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

/** What a screen reader calls the dialog: the first of its texts. */
export const dialogName = ({ title, message }: DialogOptions) =>
  [title, message].find((text): text is string => typeof text === 'string' && text !== '');

/** Calls the function rather than mount it: a screen gives a new one with each drawing, and the input would lose its focus. */
function Drawn({ draw }: { draw: () => ReactNode }) {
  // The function may use hooks, which must run every time.
  'use no memo';
  return draw();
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
