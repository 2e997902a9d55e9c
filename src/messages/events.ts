/** The number of open to-dos and unread messages, whenever it changes. */
export const EMITTER_MESSAGE_COUNT = 'MESSAGE_COUNT';
/** Asks the message screen to count anew. */
export const EMITTER_REFRESH_PAGE = 'REFRESH_PAGE';
/** Emitted by the orders and the contracts when one of them has changed. */
export const ORDER_DATA_REFRESH = 'ORDER_DATA_REFRESH';
export const CONTRACT_DATA_REFRESH = 'CONTRACT_DATA_REFRESH';
