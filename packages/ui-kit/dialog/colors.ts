export const dialogLightTheme = {
  backgroundColor: '#fff',
  titleColor: '#36383B',
  messageColor: '#36383B',
  /** Color of the line above the buttons. */
  actionColor: '#E6E9EE',
  cancelColor: '#9ca0a7',
  confirmColor: '#166EFB',
  dividerColor: '#E6E9EE',
};

export const dialogNightTheme = dialogLightTheme;
