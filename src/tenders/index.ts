export { RecommendTenderList } from './RecommendTenderList';
export type { TenderRecord } from './tender';
