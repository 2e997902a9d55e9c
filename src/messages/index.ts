export { EMITTER_MESSAGE_COUNT, EMITTER_REFRESH_PAGE } from './events';
export { MessageScreen } from './MessageScreen';
export { useTodoMessageStatistics } from './statistics';
