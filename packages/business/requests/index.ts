export { masterDataPages } from './masterDataPages';
export { type HttpQueryWrapOptions, useHttpQueryWrap } from './useHttpQueryWrap';
export { useQueryPagingWrap } from './useQueryPagingWrap';
