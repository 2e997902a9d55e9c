/** A finger's drag ends without a press. */
export const ignoreClick = () => {};
