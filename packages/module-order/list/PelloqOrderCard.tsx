/*
 * Shows a Pelloq order as a card with the buttons that fit its state. The order and the user's
 * `orgCode` decide on the buttons, `useOrderAnswers` supplies the handlers for confirming and
 * refusing, and `OrderActionButtons` draws the result.
 */
import { useApplicationContext } from '@pelloq/application';
import { Dialog } from '@pelloq/ui-kit/dialog';
import { canAnswer } from '../answer/canAnswer';
import { DELIVERY_NOTICE } from '../answer/deliveryNotice';
import { useOrderAnswers } from '../answer/useOrderAnswers';
import type { PelloqOrderRecord } from '../records';
import { type OrderAction, OrderActionButtons } from './OrderActionButtons';
import { OrderCard } from './OrderCard';

type PelloqOrderCardProps = {
  order: PelloqOrderRecord;
  /** Whether the orders are being loaded anew. */
  isReloading: boolean;
  onPress: () => void;
};

export function PelloqOrderCard({ order, isReloading, onPress }: PelloqOrderCardProps) {
  const { userInfo } = useApplicationContext();
  const { confirm, refuse, running } = useOrderAnswers(order.orderNo, order);

  // The first matching case wins, so an order that can be answered gets no delivery button,
  // whatever its status. An order that matches no case gets an empty list.
  function actions(): OrderAction[] {
    if (canAnswer(order, userInfo.orgCode)) {
      return [
        { text: '确认', color: 'default', onPress: confirm },
        { text: '拒绝', color: 'warn', onPress: refuse },
      ];
    }
    if (order.orderStatus === 'WAIT_DELIVER') return [{ text: '发货', color: 'default', onPress: tellDelivery }];
    if (order.orderStatus === 'PROCESSING') return [{ text: '再次发货', color: 'default', onPress: tellDelivery }];
    return [];
  }

  // The buttons are disabled while an answer is running, and also during a reload, when the order
  // shown may be out of date.
  return (
    <OrderCard
      name={order.orderName}
      status={order.orderStatusMessage}
      number={order.orderNoView}
      purchaser={order.orgName}
      project={order.projectName}
      time={order.orderTime}
      amount={order.orderTotalAmount}
      onPress={onPress}
    >
      <OrderActionButtons buttonActions={actions()} disabled={running || isReloading} />
    </OrderCard>
  );
}

const tellDelivery = () => Dialog.show({ title: '提示', message: DELIVERY_NOTICE, actions: [{ title: '确定' }] });
