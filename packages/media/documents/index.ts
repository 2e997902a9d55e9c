export { filterFileTypes2DocumentPickerType } from './documentTypes';
export { pickFile } from './pickFile';
