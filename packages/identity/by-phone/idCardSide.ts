/** The portrait stands on the front, the national emblem on the back. */
export type IDCardSide = 'front' | 'back';
