export { convertAmount } from './amount';
export { BackSearchBar } from './BackSearchBar';
export { CardBody, HomeCard } from './HomeCard';
export { HomeEmptyView } from './HomeEmptyView';
export { HomeSectionHeader } from './HomeSectionHeader';
export { HomeTabs } from './HomeTabs';
export { TaggedTitle } from './TaggedTitle';
export { TagRow } from './TagRow';
