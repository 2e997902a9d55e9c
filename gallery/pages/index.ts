/*
 * Maps page keys to functions that import the page's module on demand. Calling an entry starts the
 * import and returns a promise of the module, from which the title and the component are taken.
 */
import type { ComponentType } from 'react';

/**
 * What a page module must export by name. The loaders are checked against this type, so renaming
 * Page or title in a listed module is a compile error here.
 */
type GalleryPage = { title: string; Page: ComponentType };

/** The kit's families in the order of the index. Each page loads by itself: a broken one leaves the others usable. */
export const pages: Record<string, () => Promise<GalleryPage>> = {
  // The arrow delays the import until it is called; a bare import() would start loading with this
  // module. Paths are written out in full because bundlers need literal paths to find the modules
  // at build time.
  badge: () => import('./badge'),
  empty: () => import('./empty'),
  loading: () => import('./loading'),
  query: () => import('./query'),
  tabs: () => import('./tabs'),
  tag: () => import('./tag'),
  divider: () => import('./divider'),
  'business-views': () => import('./business-views'),
  'car-number': () => import('./car-number'),
  filter: () => import('./filter'),
  picker: () => import('./picker'),
  cascader: () => import('./cascader'),
  'tree-selectors': () => import('./tree-selectors'),
  modal: () => import('./modal'),
  overlay: () => import('./overlay'),
  toast: () => import('./toast'),
  dialog: () => import('./dialog'),
  'action-sheet': () => import('./action-sheet'),
  'drop-down': () => import('./drop-down'),
  'share-sheet': () => import('./share-sheet'),
  'file-pickers': () => import('./file-pickers'),
  steps: () => import('./steps'),
  table: () => import('./table'),
  collapse: () => import('./collapse'),
  'swipe-cell': () => import('./swipe-cell'),
  stepper: () => import('./stepper'),
  switch: () => import('./switch'),
  rate: () => import('./rate'),
  'notice-bar': () => import('./notice-bar'),
  skeleton: () => import('./skeleton'),
  space: () => import('./space'),
};
