/*
 * Animates the height of a clipped frame between zero and the measured height of its content. A
 * change of `collapsed` starts an animation phase during render, an effect runs the timing, and
 * its end returns the frame to its natural height or unmounts the children.
 */
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

export type CollapsibleProps = {
  collapsed?: boolean;
  /** Duration of the animation in milliseconds. */
  duration?: number;
  onAnimationEnd?: () => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** Collapses its children upwards with an animation. The children are unmounted while collapsed. */
export function Collapsible({ collapsed = true, duration = 300, onAnimationEnd, style, children }: CollapsibleProps) {
  const [openness] = useState(() => new Animated.Value(collapsed ? 0 : 1));
  const [contentHeight, setContentHeight] = useState(0);
  const [wasCollapsed, setWasCollapsed] = useState(collapsed);
  const [isAnimating, setIsAnimating] = useState(false);
  // Setting state during render makes React render again before it commits. In an effect it would
  // come too late: the children would already be gone when closing starts.
  if (collapsed !== wasCollapsed) {
    setWasCollapsed(collapsed);
    setIsAnimating(true);
  }

  // As an effect event it calls the latest `onAnimationEnd` without being a dependency, so a new
  // callback doesn't restart the animation.
  const end = useEffectEvent(() => {
    setIsAnimating(false);
    onAnimationEnd?.();
  });
  useEffect(() => {
    if (!isAnimating) return;
    const animation = Animated.timing(openness, { toValue: collapsed ? 0 : 1, duration, useNativeDriver: false });
    // A stopped animation reports `finished` as false, so reversing halfway doesn't end the phase;
    // the next animation continues from the current openness.
    animation.start(({ finished }) => finished && end());
    return () => animation.stop();
  }, [collapsed, isAnimating, openness, duration]);

  if (collapsed && !isAnimating) return null;
  // With content 200 high, an openness of 0.25 gives a frame of 50.
  const height = openness.interpolate({ inputRange: [0, 1], outputRange: [0, contentHeight] });

  return (
    <Animated.View style={[styles.frame, isAnimating && { height }, style]}>
      <View
        style={isAnimating && styles.fullHeight}
        onLayout={event => setContentHeight(event.nativeEvent.layout.height)}
      >
        {children}
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  // The content keeps its full height while the animated frame clips it.
  fullHeight: { position: 'absolute', top: 0, left: 0, right: 0 },
});
