export {
  type HttpCallOptions,
  HttpClientContext,
  type HttpClientMap,
  type HttpClientRequest,
  type PagingResult,
  type PagingState,
  type QueryPagingOptions,
  type QueryPagingResult,
  type RobotNotice,
  setupHttpClientContext,
  useDDRobot,
} from './core';
export { dataOf, errorByCode, errorBySuccess, type PageData, type PageQuery, type ResponseEnvelope } from './envelope';
export { recordPages } from './recordPages';
export { useHttpClient } from './useHttpClient';
export { type HttpQueryOptions, type HttpQueryResult, useHttpQuery } from './useHttpQuery';
export { useQueryPaging } from './useQueryPaging';
export { type RecordListRequest, useRecordList } from './useRecordList';
