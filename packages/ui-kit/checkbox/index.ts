export {
  MultipleCheckBoxEnum as CheckBoxGroupModel,
  MultipleCheckBoxEnum as MultipleCheckBoxModel,
} from '../state/enums';
export {
  CheckBoxGroupDarkTheme,
  CheckBoxGroupLightTheme,
  CheckboxDarkTheme,
  CheckboxLightTheme,
  ListCheckBoxDarkTheme,
  ListCheckBoxLightTheme,
} from '../theme';
export { ButtonCheckBox, type ButtonCheckBoxProps } from './ButtonCheckBox';
export { CheckBox, type CheckBoxProps } from './CheckBox';
export {
  CheckboxGroup,
  type CheckboxGroupProps,
  MultipleCheckBox,
  type MultipleCheckBoxProps,
} from './checkboxGroups';
export { ListCheckBox, type ListCheckBoxProps } from './ListCheckBox';
