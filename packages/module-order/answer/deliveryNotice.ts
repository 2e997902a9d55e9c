/**
 * Shown to the order's supplier while the status is WAIT_DELIVER.
 */
export const DELIVERY_NOTICE = '请到PC端进行订单发货以及再次发货操作';
