import { cloneElement, type ReactElement } from 'react';
import { type RefreshControlProps, type ScrollViewProps, StyleSheet, View, type ViewStyle } from 'react-native';
import { ActivityIndicator } from '../loading';
import { Palette } from '../theme';
import { getTouchActionStyle } from '../touch-action';
import { usePullDownGesture } from './usePullDownGesture';

export type { RefreshControlProps };

/** Distance in pixels that the user has to pull to refresh. The indicator also stays there while refreshing. */
const REFRESH_AT = 64;

type Scroller = ReactElement<Pick<ScrollViewProps, 'style' | 'onScroll'>>;

/**
 * Pull-to-refresh for lists in browsers, which only support it for a whole page. The control wraps the scroll view, as
 * on Android.
 */
export function RefreshControl({
  refreshing,
  onRefresh,
  enabled = true,
  colors,
  tintColor,
  progressBackgroundColor = Palette.Theme.White,
  progressViewOffset = 0,
  onLayout,
  style,
  children,
}: RefreshControlProps) {
  const { frame, distance } = usePullDownGesture(enabled && !refreshing, pulled => {
    if (pulled >= REFRESH_AT) onRefresh?.();
  });

  const scroller = children as Scroller;
  const [place, look] = splitLayoutStyle(StyleSheet.flatten([scroller.props.style, style]));
  const shift = refreshing ? REFRESH_AT : distance;
  const sign = {
    top: progressViewOffset - 44,
    backgroundColor: progressBackgroundColor,
    opacity: shift / REFRESH_AT,
    transform: [{ translateY: shift }],
  };

  return (
    <View ref={frame} onLayout={onLayout} style={[place, styles.frame, distance > 0 && styles.held]}>
      {cloneElement(scroller, {
        style: [look, styles.scroller],
        // Browsers report the end of a scroll with a delay. If the screen has been hidden by then, its scroll position
        // would wrongly be 0.
        onScroll: event => event.nativeEvent.layoutMeasurement.height > 0 && scroller.props.onScroll?.(event),
      })}
      <View style={[styles.sign, sign, distance === 0 && styles.gliding]}>
        {shift > 0 && <ActivityIndicator color={(colors?.[0] ?? tintColor) as string | undefined} />}
      </View>
    </View>
  );
}

const layoutProperties =
  /^(margin.*|flex|flex(Grow|Shrink|Basis)|alignSelf|(min|max)?(width|height)|aspectRatio|position|top|right|bottom|left|inset.*|zIndex)$/i;

/** Splits a style into the layout properties, which move to the surrounding view, and the rest. */
function splitLayoutStyle(style: ViewStyle): [ViewStyle, ViewStyle] {
  const entries = Object.entries(style);
  return [
    Object.fromEntries(entries.filter(([name]) => layoutProperties.test(name))),
    Object.fromEntries(entries.filter(([name]) => !layoutProperties.test(name))),
  ];
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  held: { userSelect: 'none' } as ViewStyle,
  // `overscrollBehaviorY` prevents the browser's own pull-to-refresh, which would reload the page. `touchAction` keeps
  // the browser from navigating back on a horizontal swipe, so that a surrounding pager can handle it.
  scroller: { flexGrow: 1, flexShrink: 1, overscrollBehaviorY: 'none', ...getTouchActionStyle('pan-y') } as ViewStyle,
  sign: {
    position: 'absolute',
    alignSelf: 'center',
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.2)',
    pointerEvents: 'none',
  },
  gliding: { transitionProperty: 'transform, opacity', transitionDuration: '200ms' } as ViewStyle,
});
