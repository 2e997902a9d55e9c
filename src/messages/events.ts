/** The number of open to-dos and unread messages, whenever it changes. */
export const EMITTER_MESSAGE_COUNT = 'MESSAGE_COUNT';
/** Asks the message screen to count anew. */
export const EMITTER_REFRESH_PAGE = 'REFRESH_PAGE';
