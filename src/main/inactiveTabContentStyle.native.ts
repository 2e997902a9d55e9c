/** No style needed: phones detach inactive tabs from the view hierarchy by themselves. */
export const inactiveTabContentStyle = undefined;
