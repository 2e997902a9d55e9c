// Written by scripts/icons.mjs; change the table beside this file instead.
const funnel =
  'M230.6 49.5A15.8 15.8 0 0 0 216 40H40A16 16 0 0 0 28.2 66.8l.1 .1L96 139.2V216a16 16 0 0 0 24.9 13.3l32-21.3A16 16 0 0 0 160 194.7V139.2l67.7-72.3 .1-.1A15.8 15.8 0 0 0 230.6 49.5ZM40 56h0Zm106.2 74.6A8 8 0 0 0 144 136v58.7L112 216V136a8 8 0 0 0-2.2-5.5L40 56H216Z';
const lockSimpleFill =
  'M208 80H176V56a48 48 0 0 0-96 0V80H48A16 16 0 0 0 32 96V208a16 16 0 0 0 16 16H208a16 16 0 0 0 16-16V96A16 16 0 0 0 208 80ZM96 56a32 32 0 0 1 64 0V80H96Z';

/**
 * Path data by icon name. The keys differ from the constants: `ic_lock` draws `lockSimpleFill` and
 * `icon_filter` draws `funnel`, so look up an icon by its key.
 */
export const contractGlyphs = {
  ic_lock: lockSimpleFill,
  icon_filter: funnel,
};
