import type { Ref } from 'react';
import { ScrollView as PlatformScrollView, type ScrollViewProps } from 'react-native';
import { keyboardOnDrag } from './text-input/field';

/**
 * For all that scrolls. By itself the first press would only close a phone's keyboard, also that of a field in a window
 * which the scroller holds. Here a press does at once what it is meant for, and a drag closes the keyboard.
 */
export const pressable = { keyboardShouldPersistTaps: 'handled', keyboardDismissMode: keyboardOnDrag } as const;

export type ScrollView = PlatformScrollView;

export const ScrollView = (props: ScrollViewProps & { ref?: Ref<PlatformScrollView> }) => (
  <PlatformScrollView {...pressable} {...props} />
);
