/**
 * Size of a phone's screen in points. `top` and `bottom` are the heights of the system bars, `keyboard` includes the
 * bottom bar, and `header` is the height of the app's header.
 */
export type Phone = { width: number; height: number; top: number; bottom: number; keyboard: number; header: number };

/** A small Android phone with navigation buttons, and a common iPhone. */
export const phones = {
  android: { width: 360, height: 800, top: 24, bottom: 48, keyboard: 300, header: 56 },
  ios: { width: 390, height: 844, top: 47, bottom: 34, keyboard: 336, header: 44 },
} satisfies Record<string, Phone>;

export type System = keyof typeof phones;
