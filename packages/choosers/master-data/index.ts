export { masterDataPages } from './masterDataPages';
export { useQueryPagingWrap } from './useQueryPagingWrap';
