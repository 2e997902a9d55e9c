import { Children, type ReactNode, type Ref, useEffect, useImperativeHandle, useState } from 'react';
import { Animated, Pressable, StyleSheet, View, type ViewProps } from 'react-native';
import { Palette } from '../../theme';
import { getTouchActionStyle } from '../../touch-action';
import { createSwipeMotion, type SwipeSide, type SwipeState } from './swipeMotion';

export type SwipeableHandle = {
  /** Reveals the buttons on one side. */
  open: (side: SwipeSide) => void;
  close: () => void;
};

export type SwipeableViewProps = Omit<ViewProps, 'ref'> & {
  ref?: Ref<SwipeableHandle>;
  /** Revealed by swiping the row to the right. */
  leftButtons?: ReactNode[];
  /** Revealed by swiping the row to the left. */
  rightButtons?: ReactNode[];
  buttonWidth?: number;
};

/**
 * Row that slides aside to reveal buttons behind it. After a swipe past half of the buttons' width it stays open. A
 * press on an open row closes it.
 */
export function SwipeableView({
  ref,
  leftButtons = [],
  rightButtons = [],
  buttonWidth = 80,
  style,
  children,
  ...view
}: SwipeableViewProps) {
  const [state, setState] = useState<SwipeState>('closed');
  const [motion] = useState(() => createSwipeMotion(setState));
  const leftWidth = leftButtons.length * buttonWidth;
  const rightWidth = rightButtons.length * buttonWidth;

  useEffect(() => motion.setButtonWidths(leftWidth, rightWidth), [motion, leftWidth, rightWidth]);
  useImperativeHandle(ref, () => ({ open: motion.moveTo, close: () => motion.moveTo() }), [motion]);

  const renderButtons = (side: SwipeSide, buttons: ReactNode[]) => (
    // Opens the row when one of its buttons receives the keyboard focus.
    <View
      style={[styles.buttons, { [side]: 0, width: buttons.length * buttonWidth }]}
      onFocus={() => motion.moveTo(side)}
      onBlur={() => motion.moveTo()}
    >
      {Children.toArray(buttons)}
    </View>
  );

  return (
    <View {...view} style={[styles.row, style]}>
      {renderButtons('left', leftButtons)}
      {renderButtons('right', rightButtons)}
      <Animated.View {...motion.panHandlers} style={[styles.content, { transform: [{ translateX: motion.position }] }]}>
        {children}
        {/* Prevents presses from reaching the content while the row is open or moving. */}
        {state !== 'closed' && <Pressable aria-label="收起" onPress={() => motion.moveTo()} style={styles.cover} />}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { overflow: 'hidden' },
  buttons: { position: 'absolute', top: 0, bottom: 0, flexDirection: 'row' },
  // Leaves only vertical scrolling to the browser, so that the row receives horizontal swipes.
  content: { backgroundColor: Palette.Theme.White, ...getTouchActionStyle('pan-y'), userSelect: 'none' },
  cover: { position: 'absolute', inset: 0 },
});
