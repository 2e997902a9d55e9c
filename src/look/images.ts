/** The app's own pictures, drawn in `art/`. */
export const Images = {
  icon_logo: require('../assets/images/icon_logo.png'),
  ic_checkbox_checked: require('../assets/images/ic_checkbox_checked.png'),
  ic_checkbox_unchecked: require('../assets/images/ic_checkbox_unchecked.png'),
  ic_home_checked: require('../assets/images/ic_home_checked.png'),
  ic_home_unchecked: require('../assets/images/ic_home_unchecked.png'),
  ic_message_checked: require('../assets/images/ic_message_checked.png'),
  ic_message_unchecked: require('../assets/images/ic_message_unchecked.png'),
  ic_workbench_checked: require('../assets/images/ic_workbench_checked.png'),
  ic_workbench_unchecked: require('../assets/images/ic_workbench_unchecked.png'),
  ic_mine_checked: require('../assets/images/ic_mine_checked.png'),
  ic_mine_unchecked: require('../assets/images/ic_mine_unchecked.png'),
  ic_app_add: require('../assets/images/ic_app_add.png'),
  ic_app_remove: require('../assets/images/ic_app_remove.png'),
  icon_label_building: require('../assets/images/icon_label_building.png'),
} as const;
