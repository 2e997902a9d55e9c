export { ProjectListItem, type ProjectListItemProps } from './ProjectListItem';
export { ProjectSelectView, type ProjectSelectViewProps } from './ProjectSelectView';
