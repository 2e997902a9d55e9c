import { cloneElement, type ReactElement } from 'react';
import { type RefreshControlProps, type ScrollViewProps, StyleSheet, View, type ViewStyle } from 'react-native';
import { ActivityIndicator } from '../loading';
import { Palette } from '../theme';
import { touchAction } from '../touch-action';
import { usePullDown } from './usePullDown';

export type { RefreshControlProps };

/** How far the content must be pulled to refresh, and where the sign rests while refreshing. */
const REFRESH_AT = 64;

type Scroller = ReactElement<Pick<ScrollViewProps, 'style' | 'onScroll'>>;

/** A browser has no pull-to-refresh for a part of a page. This one stands around the scroller, as Android's does. */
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
  const { frame, distance } = usePullDown(enabled && !refreshing, pulled => {
    if (pulled >= REFRESH_AT) onRefresh?.();
  });

  const scroller = children as Scroller;
  const [place, look] = splitPlace(StyleSheet.flatten([scroller.props.style, style]));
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
        // The end of a scroll is told a moment later. On a screen that is hidden by then it would read as the top.
        onScroll: event => event.nativeEvent.layoutMeasurement.height > 0 && scroller.props.onScroll?.(event),
      })}
      <View style={[styles.sign, sign, distance === 0 && styles.gliding]}>
        {shift > 0 && <ActivityIndicator color={(colors?.[0] ?? tintColor) as string | undefined} />}
      </View>
    </View>
  );
}

const placeName =
  /^(margin.*|flex|flex(Grow|Shrink|Basis)|alignSelf|(min|max)?(width|height)|aspectRatio|position|top|right|bottom|left|inset.*|zIndex)$/i;

/** Parts what places the scroller among its neighbours, which the frame takes over, from how it looks. */
function splitPlace(style: ViewStyle): [ViewStyle, ViewStyle] {
  const entries = Object.entries(style);
  return [
    Object.fromEntries(entries.filter(([name]) => placeName.test(name))),
    Object.fromEntries(entries.filter(([name]) => !placeName.test(name))),
  ];
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  held: { userSelect: 'none' } as ViewStyle,
  // The browser would reload the page, or let it bounce, on the same pull.
  // What moves sideways is for the pager that may hold the list; a browser would leave the page.
  scroller: { flexGrow: 1, flexShrink: 1, overscrollBehaviorY: 'none', ...touchAction('pan-y') } as ViewStyle,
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
