/*
 * Sets the selection through the input's own method on phones, and leaves caret, focus and styles
 * as they are.
 */
import type { TextInput } from 'react-native';

export function setFieldSelection(field: TextInput, start: number, end: number) {
  field.setSelection(start, end);
}

export function keepCaret(_field: TextInput) {}

export const keepFocus = {};

export const likePhone = {};

export const growing = {};

export const keyboardOnDrag = 'on-drag';
