import { getOS } from '@pelloq/platform/system';
import { createContext, type Ref, use, useState } from 'react';
import {
  Keyboard,
  type LayoutChangeEvent,
  ScrollView as PlatformScrollView,
  type ScrollViewProps,
  StyleSheet,
  TextInput,
  type View,
} from 'react-native';
import { SafeAreaFrameContext, SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { measureInWindow } from './measure';
import { keyboardOnDrag } from './text-input/field';

/**
 * For all that scrolls. By itself the first press would only close a phone's keyboard, also that of a field in a window
 * which the scroller holds. Here a press does at once what it is meant for, and a drag closes the keyboard.
 */
export const pressable = { keyboardShouldPersistTaps: 'handled', keyboardDismissMode: keyboardOnDrag } as const;

export type ScrollView = PlatformScrollView;

/** Whether what holds a scroller keeps its end clear of the phone's own bar: a sheet, or another scroller. */
export const KeptClear = createContext(false);

/** Where it reaches below the phone's own bar, its content ends above that. */
export function ScrollView({
  contentContainerStyle,
  onLayout,
  ...props
}: ScrollViewProps & { ref?: Ref<PlatformScrollView> }) {
  const isKeptClear = use(KeptClear);
  const isVertical = !props.horizontal;
  const { covered, measure } = useCoveredEnd();

  return (
    <KeptClear value={isKeptClear || isVertical}>
      <PlatformScrollView
        {...pressable}
        {...props}
        contentContainerStyle={
          covered > 0 ? [contentContainerStyle, withRoom(contentContainerStyle, covered)] : contentContainerStyle
        }
        onLayout={event => {
          if (isVertical && !isKeptClear) measure(event);
          if (isVertical && !props.automaticallyAdjustKeyboardInsets) showOpenField(event);
          onLayout?.(event);
        }}
      />
    </KeptClear>
  );
}

/** For lists: they scroll in a `ScrollView` of this kind. */
export const scrolling = { renderScrollComponent: (props: ScrollViewProps) => <ScrollView {...props} /> };

/** How much of a view's end the phone's own bar covers. */
function useCoveredEnd() {
  const bar = use(SafeAreaInsetsContext)?.bottom ?? 0;
  const screen = use(SafeAreaFrameContext)?.height ?? Infinity;
  const [end, setEnd] = useState(0);

  function measure({ currentTarget }: LayoutChangeEvent) {
    // A browser keeps its bars off the page, and tells of no target.
    if (bar > 0) measureInWindow(currentTarget as View, (_x, y, _width, height) => setEnd(y + height));
  }
  return { covered: Math.max(0, end - (screen - bar)), measure };
}

/**
 * Goes to the field in which one types when the keyboard makes its scroller shorter, as in a sheet: Android does by itself,
 * an iPhone doesn't.
 */
function showOpenField({ currentTarget, nativeEvent }: LayoutChangeEvent) {
  if (getOS() !== 'ios' || !Keyboard.isVisible()) return;
  const scroller = currentTarget as unknown as PlatformScrollView & View;
  TextInput.State.currentlyFocusedInput()?.measureLayout(scroller, (_x, y, _width, height) =>
    scroller.scrollTo({ y: y + height + belowField - nativeEvent.layout.height }),
  );
}

/** Room for the count of a text's letters. */
const belowField = 24;

function withRoom(style: ScrollViewProps['contentContainerStyle'], room: number) {
  const { padding, paddingVertical = padding, paddingBottom = paddingVertical } = StyleSheet.flatten(style) ?? {};
  return { paddingBottom: room + (Number(paddingBottom) || 0) };
}
