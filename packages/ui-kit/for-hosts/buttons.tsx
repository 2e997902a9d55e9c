/*
 * Three variants of `BaseButton` that add a spinner, colors while pressed, or colors by status.
 * Each one takes out the props it handles, forwards the rest and sets its own values after them.
 * The computed colors also come after the caller's `style` and `textStyle`, so a color given there
 * has no effect.
 */
import { useState } from 'react';
import { ActivityIndicator } from 'react-native';
import { BaseButton, type BaseButtonProps } from '../button/BaseButton';
import { IconPosition } from '../button/IconPosition';
import { Palette } from '../theme/palette';

const { Theme, Text } = Palette;

/**
 * Leaves out both icon props because the spinner occupies the icon's place; `position` sets its
 * side instead.
 */
export type LoadingButtonProps = Omit<BaseButtonProps, 'icon' | 'iconPosition'> & { position?: IconPosition };

/** Button with a loading spinner next to its label. It can still be pressed while loading. */
export function LoadingButton({
  loading,
  loadingColor = Theme.White,
  loadingSize = 20,
  position = IconPosition.RIGHT,
  ...props
}: LoadingButtonProps) {
  // `loading` isn't among the forwarded props, so it drives just the spinner. The spinner element
  // stays in place when idle and merely stops animating.
  return (
    <BaseButton
      {...props}
      icon={<ActivityIndicator aria-hidden color={loadingColor} size={loadingSize} animating={loading ?? false} />}
      iconPosition={position}
    />
  );
}

export type FeedbackButtonProps = BaseButtonProps & {
  normalBgColor?: string;
  normalTextColor?: string;
  pressBgColor?: string;
  pressTextColor?: string;
};

export function FeedbackButton({
  style,
  textStyle,
  normalBgColor = Theme.Primary,
  normalTextColor = Text.Primary,
  pressBgColor = Theme.LightGray,
  pressTextColor = Text.Primary,
  onPressIn,
  onPressOut,
  ...props
}: FeedbackButtonProps) {
  // Kept here because the colors depend on it; `BaseButton` just reports when a press begins and
  // ends.
  const [pressed, setPressed] = useState(false);

  return (
    <BaseButton
      {...props}
      style={[style, { backgroundColor: pressed ? pressBgColor : normalBgColor }]}
      textStyle={[textStyle, { color: pressed ? pressTextColor : normalTextColor }]}
      onPressIn={event => {
        // The caller's handler still runs, after the own state has been set. Forwarding
        // `onPressIn` through the spread alone would lose it, because this handler would replace
        // it.
        setPressed(true);
        onPressIn?.(event);
      }}
      onPressOut={event => {
        setPressed(false);
        onPressOut?.(event);
      }}
    />
  );
}

/**
 * The values are the strings that callers may pass, so they are part of the interface, just like
 * the member names.
 */
export enum StatusButtonType {
  NORNAL = 'normal',
  WARNING = 'warning',
  ERROR = 'error',
  SUCCESS = 'success',
}

const statusColors = {
  [StatusButtonType.NORNAL]: { background: Theme.Primary, label: Text.Primary },
  [StatusButtonType.WARNING]: { background: Theme.Warning, label: Text.White },
  [StatusButtonType.ERROR]: { background: Theme.Danger, label: Text.White },
  [StatusButtonType.SUCCESS]: { background: Theme.Success, label: Text.White },
};

/**
 * The template type accepts the plain strings as well as the enum members, for example
 * `status="error"`.
 */
export type StatusButtonProps = BaseButtonProps & { status?: `${StatusButtonType}` };

export function StatusButton({ status = StatusButtonType.NORNAL, style, textStyle, ...props }: StatusButtonProps) {
  // The default parameter covers just undefined. A null or unknown status from untyped code finds
  // no entry in the table and gets the normal colors here.
  const { background, label } = statusColors[status] ?? statusColors[StatusButtonType.NORNAL];
  return (
    <BaseButton {...props} style={[style, { backgroundColor: background }]} textStyle={[textStyle, { color: label }]} />
  );
}
