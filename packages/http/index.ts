export {
  type HttpCallOptions,
  HttpClientContext,
  type HttpClientMap,
  type HttpClientRequest,
  setupHttpClientContext,
} from './core';
export {
  dataOf,
  dataUnless,
  errorByCode,
  errorByRefusal,
  errorBySuccess,
  errorUnlessGiven,
  errorWithoutData,
  type PageData,
  type PageQuery,
  type ResponseEnvelope,
  reasonOf,
} from './envelope';
export type { PagingResult, PagingState } from './pages';
export { recordPages } from './recordPages';
export { type RobotNotice, useDDRobot } from './useDDRobot';
export { useFollowWrites } from './useFollowWrites';
export { useHttpClient } from './useHttpClient';
export { type HttpQueryOptions, type HttpQueryResult, useHttpQuery } from './useHttpQuery';
export type { QueryPagingOptions, QueryPagingResult } from './usePaging';
export { useQueryPaging } from './useQueryPaging';
export { type RecordListRequest, useRecordList } from './useRecordList';
export { announceWrite, askForLatest, reloadRecords } from './writes';
