/*
 * Supplies `TextInput` with its platform parts on phones, where only setting the selection takes
 * any work.
 */
import type { TextInput } from 'react-native';

export function setInputSelection(field: TextInput, start: number, end: number) {
  field.setSelection(start, end);
}

export function preserveCaretPosition(_field: TextInput) {}

/**
 * Empty but still an object, so that `TextInput` can spread it on both platforms.
 */
export const keepInputFocusProps = {};

export const nativeLookInputStyle = {};

export const growingInputStyle = {};

export const defaultKeyboardDismissMode = 'on-drag';
