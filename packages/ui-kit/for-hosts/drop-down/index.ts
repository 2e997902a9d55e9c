export { dropDownDarkTheme, dropDownLightTheme } from '../../theme';
export type { PanelController } from './createPanelController';
export { DropDown, type DropDownController, type DropDownProps } from './DropDown';
export {
  DropDownList,
  type DropDownListProps,
  SimpleDropDownList,
  SimpleMutipleChooseDropDownList,
} from './DropDownList';
export { DropDownModal, type DropDownModalProps } from './DropDownModal';
export { DropOption, type DropOptionProps } from './DropOption';
export { type ListProps, ListView } from './ListView';
export {
  type GroupedChoiceProps,
  ListController,
  MutilpleChooseListController,
  type SingleChoiceProps,
} from './listControllers';
export { type DropDownModalOptions, useDropDownModal } from './useDropDownModal';
