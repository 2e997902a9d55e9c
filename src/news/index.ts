export { DynamicDetailScreen } from './DynamicDetailScreen';
export { DynamicListScreen } from './DynamicListScreen';
