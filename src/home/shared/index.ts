export { convertAmount } from './amount';
export { BackSearchBar } from './BackSearchBar';
export { HomeEmptyView } from './HomeEmptyView';
export { HomeSectionHeader } from './HomeSectionHeader';
export { HomeTabs } from './HomeTabs';
