/** Side of the national ID card. The front shows the portrait, the back the national emblem. */
export type IDCardSide = 'front' | 'back';
