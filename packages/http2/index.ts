export { type RobotNotice, useHttpClient } from '@pelloq/http';
export { HttpClientContext, setupHttpClientContext, useDDRobot } from '@pelloq/http/core';
export { clearAllCache } from './answerCache';
export { EVENTS } from './events';
export { useHttpClient2 } from './useHttpClient2';
export { type HttpQueryOptions, type HttpQueryResult, useHttpQuery } from './useHttpQuery';
export { type MultipleQueryOptions, useMultipleQuery } from './useMultipleQuery';
export { useQueryPaging } from './useQueryPaging';
