/** Emitted with the number of open to-dos and unread messages whenever it changes. */
export const EMITTER_MESSAGE_COUNT = 'MESSAGE_COUNT';
/** Emitted to make the message screen reload its counts. */
export const EMITTER_REFRESH_PAGE = 'REFRESH_PAGE';
