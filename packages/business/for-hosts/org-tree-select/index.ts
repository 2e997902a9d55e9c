export { ListItem, type ListItemProps } from './ListItem';
export { OrgTreeSelect, type OrgTreeSelectProps } from './OrgTreeSelect';
