/*
 * Draws the button that opens and closes a filter's panel. The selected prop drives the text
 * colour, the arrow's direction and what a screen reader is told, so these can't disagree. The
 * button keeps no open state; a press is reported and the parent answers with a new selected.
 */
import { Colors } from '@pelloq/look';
import { useNativeDriver } from '@pelloq/platform/system';
import { Icon } from '@pelloq/ui-kit/icon';
import { Text } from '@pelloq/ui-kit/text';
import { Palette } from '@pelloq/ui-kit/theme';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { useEffect, useState } from 'react';
import { Animated, Easing, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

export type FilterMenuTitleItemProps = {
  label: string;
  selected?: boolean;
  selectColor?: string;
  headerTitleColor?: string;
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
};

/** Button in a filter bar, with a label and an arrow that points up while the filter's panel is open. */
export function FilterMenuTitleItem({
  label,
  selected = false,
  selectColor = Palette.Theme.Primary,
  headerTitleColor = Palette.Text.Primary,
  style,
  onPress,
}: FilterMenuTitleItemProps) {
  // While the panel is open selectColor wins, even over a headerTitleColor given by the parent.
  const color = selected ? selectColor : headerTitleColor;
  return (
    <Touchable aria-expanded={selected} onPress={onPress} style={[styles.cell, style]}>
      <Text numberOfLines={2} style={[styles.label, { color }]}>
        {label}
      </Text>
      <Animated.View style={{ transform: [{ rotate: useArrowRotation(selected) }] }}>
        <Icon name="icgeneral_arrow" size={10} color={color} />
      </Animated.View>
    </Touchable>
  );
}

function useArrowRotation(turned: boolean) {
  // Created once and kept across renders. It starts at the position that fits the first render, so
  // a button that begins open shows its arrow already turned.
  const [turn] = useState(() => new Animated.Value(turned ? 1 : 0));
  useEffect(() => {
    const toValue = turned ? 1 : 0;
    // Starting again on the same value takes over from a running turn, so a quick second press
    // reverses the arrow from where it is.
    Animated.timing(turn, { toValue, duration: 300, easing: Easing.linear, useNativeDriver }).start();
  }, [turn, turned]);
  // Halfway, at 0.5, the arrow stands at 90 degrees.
  return turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '180deg'] });
}

const styles = StyleSheet.create({
  cell: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    height: 40,
    paddingHorizontal: 8,
    backgroundColor: Colors.White,
  },
  label: { flexShrink: 1, fontSize: 14 },
});
