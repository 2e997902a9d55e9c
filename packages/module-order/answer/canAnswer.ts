import type { OrderStanding } from '../records';

/** Only the company that an order was placed with may confirm or refuse it. */
export const isOwnOrder = ({ supOrgCode }: OrderStanding, orgCode?: string) => !!orgCode && supOrgCode === orgCode;

export const canAnswer = (order: OrderStanding, orgCode?: string) =>
  order.orderStatus === 'WAIT_CONFIRM' && isOwnOrder(order, orgCode);
