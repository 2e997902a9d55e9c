import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

export type CollapsibleProps = {
  collapsed?: boolean;
  /** Milliseconds for one movement. */
  duration?: number;
  onAnimationEnd?: () => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** Folds its content away upwards. Folded content is not mounted. */
export function Collapsible({ collapsed = true, duration = 300, onAnimationEnd, style, children }: CollapsibleProps) {
  const [openness] = useState(() => new Animated.Value(collapsed ? 0 : 1));
  const [contentHeight, setContentHeight] = useState(0);
  const [wasCollapsed, setWasCollapsed] = useState(collapsed);
  const [isMoving, setIsMoving] = useState(false);
  if (collapsed !== wasCollapsed) {
    setWasCollapsed(collapsed);
    setIsMoving(true);
  }

  const end = useEffectEvent(() => {
    setIsMoving(false);
    onAnimationEnd?.();
  });
  useEffect(() => {
    if (!isMoving) return;
    const movement = Animated.timing(openness, { toValue: collapsed ? 0 : 1, duration, useNativeDriver: false });
    movement.start(({ finished }) => finished && end());
    return () => movement.stop();
  }, [collapsed, isMoving, openness, duration]);

  if (collapsed && !isMoving) return null;
  const height = openness.interpolate({ inputRange: [0, 1], outputRange: [0, contentHeight] });

  return (
    <Animated.View style={[styles.frame, isMoving && { height }, style]}>
      <View style={isMoving && styles.loose} onLayout={event => setContentHeight(event.nativeEvent.layout.height)}>
        {children}
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  // Keeps its full height while the frame shows a part of it.
  loose: { position: 'absolute', top: 0, left: 0, right: 0 },
});
