/** The request functions of `@pelloq/http` for other apps, with cache, retry and polling. */
export { type RobotNotice, useHttpClient } from '@pelloq/http';
export { HttpClientContext, setupHttpClientContext } from '@pelloq/http/core';
export { useDDRobot } from '@pelloq/http/useDDRobot';
export { clearAllCache } from './answerCache';
export { EVENTS } from './events';
export { useHttpClient2 } from './useHttpClient2';
export { type HttpQueryOptions, type HttpQueryResult, useHttpQuery } from './useHttpQuery';
export { type MultipleQueryOptions, useMultipleQuery } from './useMultipleQuery';
export { useQueryPaging } from './useQueryPaging';
