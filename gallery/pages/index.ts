import type { ComponentType } from 'react';

type GalleryPage = { title: string; Page: ComponentType };

/** The kit's families in the order of the index. Each page loads by itself: a broken one leaves the others usable. */
export const pages: Record<string, () => Promise<GalleryPage>> = {
  badge: () => import('./badge'),
  empty: () => import('./empty'),
  loading: () => import('./loading'),
  'business-views': () => import('./business-views'),
  'car-number': () => import('./car-number'),
  filter: () => import('./filter'),
  'tree-selectors': () => import('./tree-selectors'),
  modal: () => import('./modal'),
  overlay: () => import('./overlay'),
  toast: () => import('./toast'),
  dialog: () => import('./dialog'),
  'action-sheet': () => import('./action-sheet'),
  'drop-down': () => import('./drop-down'),
  'share-sheet': () => import('./share-sheet'),
};
