import type { TextInput, TextStyle } from 'react-native';

export function setFieldSelection(field: TextInput, start: number, end: number) {
  // In a browser the field is the input element itself.
  (field as unknown as HTMLInputElement).setSelectionRange(start, end);
}

/**
 * Called with each typed text. When the caller then shows another one (a grouped amount), a browser drops the caret at
 * the end, where the next digit would go; phones keep its distance from the end.
 */
export function keepCaret(field: TextInput) {
  const input = field as unknown as HTMLInputElement;
  const typed = input.value;
  // Fields for e-mail addresses tell no selection.
  if (input.selectionEnd === null) return;
  const fromEnd = typed.length - input.selectionEnd;

  queueMicrotask(() => {
    const caret = Math.max(0, input.value.length - fromEnd);
    if (input.value !== typed) input.setSelectionRange(caret, caret);
  });
}

/** A pressed button would take the focus from the field, and callers often hide the button when the field loses it. */
export const keepFocus = { onMouseDown: (event: { preventDefault: () => void }) => event.preventDefault() };

/**
 * The text cursor shows the focus; a browser would draw a frame inside the rounded field. Placeholders too long for it
 * end in dots.
 */
export const likePhone = { outlineStyle: 'none', textOverflow: 'ellipsis' } as unknown as TextStyle;

/** Lets a field of several lines grow with its text, as on a phone. */
export const growing = { fieldSizing: 'content' } as unknown as TextStyle;

/** What a drag over a form does to the keyboard. A browser scrolls to a field that gets the focus: that is no drag. */
export const keyboardOnDrag = 'none';
