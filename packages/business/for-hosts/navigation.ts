type Navigation = { goBack: () => void; getParent: () => { goBack: () => void } | undefined };

/** Closes all screens of a feature package. Goes back one screen if there is no parent navigator. */
export function childNavigationBoBack(navigation: Navigation) {
  (navigation.getParent() ?? navigation).goBack();
}
