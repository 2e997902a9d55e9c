export { ListItem, type ListItemProps } from './ListItem';
export { OrganizationSelect, type OrganizationSelectProps } from './OrganizationSelect';
export { OrgTreeSelect, type OrgTreeSelectProps } from './OrgTreeSelect';
