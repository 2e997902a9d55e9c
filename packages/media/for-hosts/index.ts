/** For other apps; this one uses `image-list-picker`. */
export * from './image-list-picker-2';
