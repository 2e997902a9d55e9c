export const actionSheetLightTheme = {
  borderBottomColor: '#E6E9EE',
  /** Title and cancel row. */
  textColor: '#9ca0a7',
  actionColor: '#36383B',
  /** The band above the cancel row. */
  dividerColor: '#F5F6F7',
};

export const actionSheetDarkTheme = actionSheetLightTheme;
