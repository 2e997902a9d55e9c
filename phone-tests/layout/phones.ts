/**
 * A screen in points: what the system's bars cover above and below, what its keyboard covers with the bar, and how high an
 * app's own header is.
 */
export type Phone = { width: number; height: number; top: number; bottom: number; keyboard: number; header: number };

/** A small Android phone with keys on its screen, and a common iPhone. */
export const phones = {
  android: { width: 360, height: 800, top: 24, bottom: 48, keyboard: 300, header: 56 },
  ios: { width: 390, height: 844, top: 47, bottom: 34, keyboard: 336, header: 44 },
} satisfies Record<string, Phone>;

export type System = keyof typeof phones;
