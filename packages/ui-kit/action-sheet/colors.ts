export const actionSheetLightTheme = {
  borderBottomColor: '#E6E9EE',
  /** Text color of the title and the cancel row. */
  textColor: '#9ca0a7',
  actionColor: '#36383B',
  /** Color of the gap between the actions and the cancel row. */
  dividerColor: '#F5F6F7',
};

export const actionSheetDarkTheme = actionSheetLightTheme;
