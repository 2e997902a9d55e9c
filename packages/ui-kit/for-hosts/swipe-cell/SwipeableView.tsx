import { Children, type ReactNode, type Ref, useEffect, useImperativeHandle, useState } from 'react';
import { Animated, Pressable, StyleSheet, View, type ViewProps } from 'react-native';
import { Palette } from '../../theme';
import { touchAction } from '../../touch-action';
import { createSwipeMotion, type SwipeSide, type SwipeState } from './swipeMotion';

export type SwipeableHandle = {
  /** Shows the buttons of one side. */
  open: (side: SwipeSide) => void;
  close: () => void;
};

export type SwipeableViewProps = Omit<ViewProps, 'ref'> & {
  ref?: Ref<SwipeableHandle>;
  /** Shown when the row is swiped towards the right. */
  leftButtons?: ReactNode[];
  /** Shown when the row is swiped towards the left. */
  rightButtons?: ReactNode[];
  buttonWidth?: number;
};

/** A row that slides aside from the buttons beneath it. It opens past half of their width; a press on it closes it. */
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

  useEffect(() => motion.setReach(leftWidth, rightWidth), [motion, leftWidth, rightWidth]);
  useImperativeHandle(ref, () => ({ open: motion.moveTo, close: () => motion.moveTo() }), [motion]);

  const buttonsOf = (side: SwipeSide, buttons: ReactNode[]) => (
    // The keyboard reaches the buttons of a closed row too.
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
      {buttonsOf('left', leftButtons)}
      {buttonsOf('right', rightButtons)}
      <Animated.View {...motion.panHandlers} style={[styles.content, { transform: [{ translateX: motion.position }] }]}>
        {children}
        {/* Takes the presses that would reach the content of an open row, or of one that was just dragged. */}
        {state !== 'closed' && <Pressable aria-label="收起" onPress={() => motion.moveTo()} style={styles.cover} />}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { overflow: 'hidden' },
  buttons: { position: 'absolute', top: 0, bottom: 0, flexDirection: 'row' },
  // A browser would take sideways movements for itself.
  content: { backgroundColor: Palette.Theme.White, ...touchAction('pan-y'), userSelect: 'none' },
  cover: { position: 'absolute', inset: 0 },
});
