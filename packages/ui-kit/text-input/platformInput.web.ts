import type { TextInput, TextStyle } from 'react-native';

export function setInputSelection(field: TextInput, start: number, end: number) {
  // With react-native-web, the ref is the HTML input element itself.
  (field as unknown as HTMLInputElement).setSelectionRange(start, end);
}

/**
 * Keeps the caret in place when the caller formats the typed text, for example as an amount. Browsers would otherwise
 * move the caret to the end. As on phones, its distance from the end stays the same.
 */
export function preserveCaretPosition(field: TextInput) {
  const input = field as unknown as HTMLInputElement;
  const typed = input.value;
  // Inputs of type "email" have no selection.
  if (input.selectionEnd === null) return;
  const fromEnd = typed.length - input.selectionEnd;

  queueMicrotask(() => {
    const caret = Math.max(0, input.value.length - fromEnd);
    if (input.value !== typed) input.setSelectionRange(caret, caret);
  });
}

/**
 * Props for a button next to an input. They keep the focus in the input when the button is clicked, since callers often
 * hide the button on blur.
 */
export const keepInputFocusProps = { onMouseDown: (event: { preventDefault: () => void }) => event.preventDefault() };

/**
 * Makes an input look as on a phone: no browser outline inside the rounded field, and an ellipsis after a long
 * placeholder.
 */
export const nativeLookInputStyle = { outlineStyle: 'none', textOverflow: 'ellipsis' } as unknown as TextStyle;

/** Lets a multiline input grow with its text, as on a phone. */
export const growingInputStyle = { fieldSizing: 'content' } as unknown as TextStyle;

/**
 * `keyboardDismissMode` of scroll views. Disabled, because browsers also scroll when an input receives the focus, which
 * would count as a drag and close the keyboard.
 */
export const defaultKeyboardDismissMode = 'none';
