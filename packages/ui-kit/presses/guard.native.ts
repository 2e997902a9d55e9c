let isHeld = false;

export function setHeld(held: boolean) {
  isHeld = held;
}

/** For the views that hold all others: they are asked first, and keep a press to themselves. */
export const guardProps = { onStartShouldSetResponderCapture: () => isHeld };
