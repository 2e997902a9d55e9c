import type { ScrollView } from '@pelloq/ui-kit/scroll-view';
import { Toast } from '@pelloq/ui-kit/toast';
import { useRef } from 'react';
import type { LayoutChangeEvent } from 'react-native';

/**
 * Validation for forms whose submit button is always enabled: `tellMissing` shows a message and scrolls to the
 * incomplete field. Spread `placeOf(field)` onto a direct child of the form's scroll view.
 */
export function useShowMissingField<Field extends string>() {
  const form = useRef<ScrollView>(null);
  const places = useRef(new Map<Field, number>());

  return {
    form,
    placeOf: (field: Field) => ({
      onLayout({ nativeEvent }: LayoutChangeEvent) {
        places.current.set(field, nativeEvent.layout.y);
      },
    }),
    tellMissing(field: Field, text: string) {
      Toast.info(text);
      form.current?.scrollTo({ y: (places.current.get(field) ?? 0) - scrollMargin });
    },
  };
}

/** Space above the field after scrolling to it. */
const scrollMargin = 16;
