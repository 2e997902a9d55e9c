type Navigation = { goBack: () => void; getParent: () => { goBack: () => void } | undefined };

/** Leaves the feature package that a screen belongs to, or else the screen. */
export function childNavigationBoBack(navigation: Navigation) {
  (navigation.getParent() ?? navigation).goBack();
}
