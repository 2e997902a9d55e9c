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
import { defaultKeyboardDismissMode } from './text-input/platformInput';

/**
 * Keyboard props for all scrollable components. By default, the first tap on a phone only closes an open keyboard, even
 * that of an input in a modal inside the scroll view. With these props a tap works immediately, and dragging closes the
 * keyboard.
 */
export const keyboardTapProps = {
  keyboardShouldPersistTaps: 'handled',
  keyboardDismissMode: defaultKeyboardDismissMode,
} as const;

export type ScrollView = PlatformScrollView;

/**
 * Whether an ancestor already keeps the end of the content above the phone's navigation bar, such as a sheet or another
 * scroll view.
 */
export const SafeAreaHandledContext = createContext(false);

/** Scroll view that adds padding at its end if it extends behind the phone's navigation bar. */
export function ScrollView({
  contentContainerStyle,
  onLayout,
  ...props
}: ScrollViewProps & { ref?: Ref<PlatformScrollView> }) {
  const isKeptClear = use(SafeAreaHandledContext);
  const isVertical = !props.horizontal;
  const { covered, measure } = useCoveredHeightAtEnd();

  return (
    <SafeAreaHandledContext value={isKeptClear || isVertical}>
      <PlatformScrollView
        {...keyboardTapProps}
        {...props}
        contentContainerStyle={
          covered > 0
            ? [contentContainerStyle, addPaddingBottom(contentContainerStyle, covered)]
            : contentContainerStyle
        }
        onLayout={event => {
          if (isVertical && !isKeptClear) measure(event);
          if (isVertical && !props.automaticallyAdjustKeyboardInsets) scrollToFocusedInput(event);
          onLayout?.(event);
        }}
      />
    </SafeAreaHandledContext>
  );
}

/** Spread these props into a `FlatList` to make it use the `ScrollView` above instead of React Native's. */
export const listScrollComponentProps = {
  renderScrollComponent: (props: ScrollViewProps) => <ScrollView {...props} />,
};

/** Measures how far the phone's navigation bar covers the end of a view. */
function useCoveredHeightAtEnd() {
  const bar = use(SafeAreaInsetsContext)?.bottom ?? 0;
  const screen = use(SafeAreaFrameContext)?.height ?? Infinity;
  const [end, setEnd] = useState(0);

  function measure({ currentTarget }: LayoutChangeEvent) {
    // Skipped in browsers, where no bar covers the page and the event has no `currentTarget`.
    if (bar > 0) measureInWindow(currentTarget as View, (_x, y, _width, height) => setEnd(y + height));
  }
  return { covered: Math.max(0, end - (screen - bar)), measure };
}

/**
 * Scrolls to the focused input when the keyboard makes the scroll view shorter, for example in a sheet. Android does
 * this by itself, iOS doesn't.
 */
function scrollToFocusedInput({ currentTarget, nativeEvent }: LayoutChangeEvent) {
  if (getOS() !== 'ios' || !Keyboard.isVisible()) return;
  const scroller = currentTarget as unknown as PlatformScrollView & View;
  TextInput.State.currentlyFocusedInput()?.measureLayout(scroller, (_x, y, _width, height) =>
    scroller.scrollTo({ y: y + height + counterHeight - nativeEvent.layout.height }),
  );
}

/** Space for the character counter below an input. */
const counterHeight = 24;

function addPaddingBottom(style: ScrollViewProps['contentContainerStyle'], extraPadding: number) {
  const { padding, paddingVertical = padding, paddingBottom = paddingVertical } = StyleSheet.flatten(style) ?? {};
  return { paddingBottom: extraPadding + (Number(paddingBottom) || 0) };
}
