/**
 * Undefined counts as no style, so native pages stay unchanged.
 */
export const pagesFrame = undefined;
