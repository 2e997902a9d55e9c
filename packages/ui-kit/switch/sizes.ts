/**
 * Measures for `Switch`. `knob` has to equal the track height minus both paddings: 20 - 8 = 12 and
 * 28 - 4 = 24.
 */
export const switchSizes = {
  normal: {
    track: { width: 38, height: 20, padding: 4 },
    knob: 12,
    spinner: 12,
    on: { left: 6, top: 2 },
    off: { right: 6, top: 2 },
    label: { fontSize: 11, lineHeight: 16 },
  },
  large: {
    track: { width: 54, height: 28, padding: 2 },
    knob: 24,
    spinner: 20,
    on: { left: 8, top: 4 },
    off: { right: 8, top: 4 },
    label: { fontSize: 14, lineHeight: 20 },
  },
};
