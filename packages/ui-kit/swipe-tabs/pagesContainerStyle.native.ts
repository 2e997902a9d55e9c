/**
 * Adds no style on phones, as only browsers need the clipping.
 */
export const pagesContainerStyle = undefined;
