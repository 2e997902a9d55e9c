import { type ReactNode, use } from 'react';
import {
  ActivityIndicator as PlatformIndicator,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { Text } from '../text';
import { LoadingKey, loadingLightTheme } from '../theme/colors/basics';
import { useComponentColorsWithDefaults } from '../theme/useComponentColorsWithDefaults';
import { ActivityIndicator } from './ActivityIndicator';
import { SpinnerHiddenContext, useMarkSpinnerVisible } from './screenCounts';

export type LoadingProps = {
  text?: string;
  /** "circular" shows this package's own ring, which has a fixed size. "spinner" shows the platform's indicator. */
  type?: 'circular' | 'spinner';
  size?: number | 'small' | 'large';
  color?: string;
  style?: StyleProp<ViewStyle>;
  /** Style of the inner box, which is transparent by default. */
  backgroundStyle?: StyleProp<ViewStyle>;
  loadingTextStyle?: StyleProp<TextStyle>;
  children?: ReactNode;
};

/** Spinner that covers its parent. If the user hides it with the back button, nothing is rendered. */
export function Loading({
  text,
  type = 'circular',
  size = 22,
  color: ownColor,
  style,
  backgroundStyle,
  loadingTextStyle,
  children,
}: LoadingProps) {
  const { color, textColor } = useComponentColorsWithDefaults(LoadingKey, loadingLightTheme, { color: ownColor });
  const isHidden = use(SpinnerHiddenContext);
  useMarkSpinnerVisible();
  if (isHidden) return null;

  return (
    <View role="status" aria-label={text || '加载中'} style={[styles.cover, style]}>
      <View style={[styles.box, backgroundStyle]}>
        {type === 'circular' ? (
          <ActivityIndicator aria-hidden color={color} />
        ) : (
          <PlatformIndicator aria-hidden color={color} size={size} />
        )}
        {text ? <Text style={[styles.text, { color: textColor }, loadingTextStyle]}>{text}</Text> : null}
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  cover: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    alignItems: 'center',
    justifyContent: 'center',
  },
  box: {
    width: 100,
    height: 100,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 6,
    opacity: 0.95,
    backgroundColor: 'transparent',
  },
  text: { marginTop: 15, fontSize: 15 },
});
