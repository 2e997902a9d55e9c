import type { ScrollView } from '@pelloq/ui-kit/scroll-view';
import { Toast } from '@pelloq/ui-kit/toast';
import { useRef } from 'react';
import type { LayoutChangeEvent } from 'react-native';

/**
 * For a form whose button can be pressed at any time: says what is missing, and scrolls to its field. What `placeOf` is
 * spread onto lies directly in the form.
 */
export function useMissingField<Field extends string>() {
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
      form.current?.scrollTo({ y: (places.current.get(field) ?? 0) - distance });
    },
  };
}

/** Between the field and the form's edge. */
const distance = 16;
