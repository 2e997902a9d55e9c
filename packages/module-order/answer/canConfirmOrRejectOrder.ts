import type { OrderStatusAndSupplier } from '../records';

/** Returns whether the order was placed with the given company. Only that company may confirm or reject it. */
export const isOrderSupplier = ({ supOrgCode }: OrderStatusAndSupplier, orgCode?: string) =>
  !!orgCode && supOrgCode === orgCode;

export const canConfirmOrRejectOrder = (order: OrderStatusAndSupplier, orgCode?: string) =>
  order.orderStatus === 'WAIT_CONFIRM' && isOrderSupplier(order, orgCode);
