export { ProjectListItem, type ProjectListItemProps } from './ProjectListItem';
export { type ProjectRecord, ProjectSelect, type ProjectSelectProps } from './ProjectSelect';
export { ProjectSelectView, type ProjectSelectViewProps } from './ProjectSelectView';
