export { getMasterDataPagingOptions } from './getMasterDataPagingOptions';
export { useQueryPagingWrap } from './useQueryPagingWrap';
