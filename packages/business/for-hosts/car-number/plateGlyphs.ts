// Written by scripts/icons.mjs; change the table beside this file instead.
const backspace =
  'M216 40H68.5a16.1 16.1 0 0 0-13.7 7.8L9.1 123.9a8 8 0 0 0 0 8.2l45.7 76.1A16.1 16.1 0 0 0 68.5 216H216a16 16 0 0 0 16-16V56A16 16 0 0 0 216 40ZM61.7 204.1 68.5 200h0ZM216 200H68.5l-43.2-72 43.2-72H216ZM106.3 146.3 124.7 128l-18.3-18.3a8 8 0 0 1 11.3-11.3L136 116.7l18.3-18.3a8 8 0 0 1 11.3 11.3L147.3 128l18.4 18.3a8 8 0 0 1-11.3 11.3L136 139.3l-18.3 18.4a8 8 0 0 1-11.3-11.3Z';

export const plateGlyphs = {
  deleteKey: backspace,
};
