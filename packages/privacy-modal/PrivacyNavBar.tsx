import { HEADER_HEIGHT } from '@pelloq/ui-kit/nav-bar';
import { Text } from '@pelloq/ui-kit/text';
import { Palette } from '@pelloq/ui-kit/theme';
import type { ComponentType, ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewProps, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PrivacyBackButton } from './PrivacyBackButton';

export type PrivacyNavBarProps = {
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  /** Replaces the title. */
  centerView?: ReactNode;
  /** Replaces the back button. Pass null to remove it. */
  leftView?: ReactNode;
  rightView?: ReactNode;
  onBackPress?: () => void;
  /** Horizontal alignment of the title. "fill" stretches it to the full width. */
  placement?: 'left' | 'center' | 'right' | 'fill';
  /** Width of the areas to the left and right of a centered title. */
  offset?: number;
  /** If true, the bar covers the top of the screen's content instead of pushing the content down. */
  translucent?: boolean;
  ContainerView?: ComponentType<ViewProps>;
  containerProps?: ViewProps;
  style?: StyleProp<ViewStyle>;
};

export function PrivacyNavBar({
  title,
  titleStyle,
  centerView,
  leftView,
  rightView,
  onBackPress,
  placement = 'center',
  offset,
  translucent = false,
  ContainerView = View,
  containerProps,
  style,
}: PrivacyNavBarProps) {
  const { top } = useSafeAreaInsets();
  const side = placement === 'center' && { width: offset };

  return (
    <ContainerView
      {...containerProps}
      style={[styles.bar, { height: HEADER_HEIGHT + top, paddingTop: top }, translucent && styles.over, style]}
    >
      <View style={[styles.side, side]}>
        {leftView === undefined ? <PrivacyBackButton onPress={onBackPress} /> : leftView}
      </View>
      <View style={[styles.center, { alignItems: alignments[placement] }]}>
        {centerView ?? (
          <Text numberOfLines={1} style={[styles.title, titleStyle]}>
            {title}
          </Text>
        )}
      </View>
      <View style={[styles.side, styles.right, side]}>{rightView}</View>
    </ContainerView>
  );
}

const alignments = { left: 'flex-start', center: 'center', right: 'flex-end', fill: 'stretch' } as const;

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignSelf: 'stretch',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Palette.Ribs.Divider,
    backgroundColor: Palette.Theme.White,
  },
  over: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 9 },
  side: { flexDirection: 'row', alignItems: 'center' },
  right: { justifyContent: 'flex-end' },
  center: { flex: 1, justifyContent: 'center' },
  title: { fontSize: 17, fontWeight: 'bold', color: Palette.Text.Primary },
});
