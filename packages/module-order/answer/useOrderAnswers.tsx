import { useWrite, writing } from '@pelloq/business/write';
import { dataOf, useHttpClient } from '@pelloq/http';
import { Dialog } from '@pelloq/ui-kit/dialog';
import { Toast } from '@pelloq/ui-kit/toast';
import { AppURL } from '../paths';
import type { OrderNaming } from '../records';
import { OrderActionDialogBody } from './OrderActionDialogBody';
import { useOrderRefresh } from './useOrderRefresh';

const { CONFIRM, REJECT } = AppURL.MODULE_ORDER_PELLOQ;

/** Confirming and refusing an order, each after a question. */
export function useOrderAnswers(orderNo: string, order: OrderNaming) {
  const { emitOrderRefresh } = useOrderRefresh();
  const sendConfirmation = useHttpClient(writing({ name: 'hovane', url: CONFIRM }));
  const sendRefusal = useHttpClient(writing({ name: 'hovane', url: REJECT }));

  // One for both: an order has one answer.
  const answering = useWrite(async (refuseReason?: string) => {
    const { data: reply } = await (refuseReason === undefined
      ? sendConfirmation({ data: { orderNo } })
      : sendRefusal({ data: { orderNo, refuseReason } }));
    dataOf(reply);
    Toast.success(reply.message ?? '');
    emitOrderRefresh();
  });

  return {
    running: answering.running,

    confirm() {
      Dialog.show({
        title: '确认收货',
        message: <OrderActionDialogBody order={order} />,
        actions: [{ title: '取消' }, { title: '确定', onPress: () => answering.run() }],
      });
    },

    refuse() {
      let reason = '';
      const keepReason = (text: string) => {
        reason = text;
      };
      Dialog.show({
        title: '确定拒绝此订单？',
        message: <OrderActionDialogBody order={order} getSelectValue={keepReason} />,
        actions: [{ title: '取消' }, { title: '确定', onPress: () => answering.run(reason) }],
      });
    },
  };
}
