// Written by scripts/icons.mjs; change the table beside this file instead.
const playCircleFill =
  'M128 24A104 104 0 1 0 232 128 104.1 104.1 0 0 0 128 24Zm40.6 110.6-52 36A8 8 0 0 1 104 164V92a8 8 0 0 1 12.6-6.6l52 36a8 8 0 0 1 0 13.2Z';

export const galleryGlyphs = {
  play: playCircleFill,
};
