/**
 * Variants of the request hooks of `@pelloq/http` with cache, retry and polling. Only for other apps, not used in this
 * one.
 */
export { type RobotNotice, useHttpClient } from '@pelloq/http';
export { HttpClientContext, setupHttpClientContext } from '@pelloq/http/core';
export { useDDRobot } from '@pelloq/http/useDDRobot';
export { EVENTS } from './events';
export { clearAllCache } from './responseCache';
export { useHttpClient2 } from './useHttpClient2';
export { type HttpQueryOptions, type HttpQueryResult, useHttpQuery } from './useHttpQuery';
export { type MultipleQueryOptions, useMultipleQuery } from './useMultipleQuery';
export { useQueryPaging } from './useQueryPaging';
