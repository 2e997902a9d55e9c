/** Events between features. Emitted by the orders and the contracts when one of them has changed. */
export const ORDER_DATA_REFRESH = 'ORDER_DATA_REFRESH';
export const CONTRACT_DATA_REFRESH = 'CONTRACT_DATA_REFRESH';
