export {
  type HttpCallOptions,
  HttpClientContext,
  type HttpClientMap,
  type HttpClientRequest,
  setupHttpClientContext,
} from './core';
export {
  createResponseCodeCheck,
  getCheckedData,
  getDataOrThrow,
  getErrorUnlessSuccess,
  getExplicitError,
  getExplicitErrorIfNoData,
  getFailureOrNoDataError,
  getFailureReason,
  type PageData,
  type PageQuery,
  type ResponseEnvelope,
} from './envelope';
export { getRecordPagingOptions } from './getRecordPagingOptions';
export type { PagingResult, PagingState } from './pages';
export { type RobotNotice, useDDRobot } from './useDDRobot';
export { useHttpClient } from './useHttpClient';
export { type HttpQueryOptions, type HttpQueryResult, useHttpQuery } from './useHttpQuery';
export type { QueryPagingOptions, QueryPagingResult } from './usePaging';
export { useQueryPaging } from './useQueryPaging';
export { type RecordListRequest, useRecordList } from './useRecordList';
export { useReloadAfterWrites } from './useReloadAfterWrites';
export { invalidateRecords, reloadRecords, repeatRequestIfDataChanged } from './writes';
