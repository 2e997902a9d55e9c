export { parseDefaultData } from './selection';
export { TreeSelectProvider, type TreeSelectState, useTreeSelectState } from './state';
export { TreeSelect, type TreeSelectProps } from './TreeSelect';
export { TreeSelectPicker, type TreeSelectPickerProps } from './TreeSelectPicker';
export {
  type CategorySelection,
  CheckedType,
  parseInitData,
  type SelectedEntry,
  SelectType,
  type TreeNode,
} from './tree';
