export { ProjectList, type ProjectListProps } from './ProjectList';
export { ProjectListItem, type ProjectListItemProps } from './ProjectListItem';
export { ProjectSelectView, type ProjectSelectViewProps } from './ProjectSelectView';
