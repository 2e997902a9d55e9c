/*
 * Provides the buttons at the foot of a screen, alone or as a pair in a bar. Both variants end in
 * ActionButton, which maps the button description to AppButton and also uses the title as the
 * accessibility label.
 */
import { AppButton } from '@pelloq/business/app-button';
import { BottomBar } from '@pelloq/business/bottom-bar';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Colors } from './look';

type BottomButton = {
  title: string;
  disabled?: boolean;
  loading?: boolean;
  onPress?: () => void;
  /** Fills the left button like the right one. */
  positiveStyle?: boolean;
};

type ContainerProps = {
  /** Replaces the bar's own look. */
  containerStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/**
 * A given containerStyle swaps the BottomBar for a bare View, so the style has to bring the whole
 * layout. Even an empty style object does this, because it is truthy.
 */
export const BottomActionBtnContainer = ({ containerStyle, children }: ContainerProps) =>
  containerStyle ? <View style={containerStyle}>{children}</View> : <BottomBar>{children}</BottomBar>;

/** Stands in a bar of its caller's. */
export const SingleBottomActionBtn = (button: Omit<BottomButton, 'positiveStyle'>) => <ActionButton {...button} />;

/** The foot of a screen with two things to do, the likelier one on the right. */
export const TwoBottomActionBtn = ({ leftBtn, rightBtn }: { leftBtn: BottomButton; rightBtn: BottomButton }) => (
  <BottomActionBtnContainer>
    <ActionButton plain={!leftBtn.positiveStyle} {...leftBtn} />
    <ActionButton {...rightBtn} />
  </BottomActionBtnContainer>
);

function ActionButton({ title, disabled, loading, onPress, plain }: BottomButton & { plain?: boolean }) {
  // The plain look applies only while the button is neither disabled nor loading. In those states
  // the white fill, border and dark text are dropped together.
  const isPlain = plain && !disabled && !loading;
  return (
    <AppButton
      text={title}
      aria-label={title}
      disable={disabled}
      loading={loading}
      onPress={onPress}
      disableBgColor="#DCDEE1"
      style={[styles.button, isPlain && styles.plain]}
      textStyle={[isPlain && styles.plainText, disabled && styles.disabledText]}
    />
  );
}

const styles = StyleSheet.create({
  button: { borderRadius: 20 },
  plain: { borderWidth: StyleSheet.hairlineWidth, borderColor: Colors.Subordinate, backgroundColor: Colors.White },
  plainText: { color: Colors.PrimaryFontColor },
  disabledText: { color: Colors.Subordinate },
});
