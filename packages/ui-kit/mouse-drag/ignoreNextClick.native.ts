/** Does nothing on phones, where a drag doesn't end with a press. */
export const ignoreNextClick = () => {};
