import type { OrderStanding } from '../records';

/** Returns whether the order was placed with the given company. Only that company may confirm or reject it. */
export const isOwnOrder = ({ supOrgCode }: OrderStanding, orgCode?: string) => !!orgCode && supOrgCode === orgCode;

export const canAnswer = (order: OrderStanding, orgCode?: string) =>
  order.orderStatus === 'WAIT_CONFIRM' && isOwnOrder(order, orgCode);
