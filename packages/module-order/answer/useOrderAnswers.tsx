import { dataOf, useHttpClient } from '@pelloq/http';
import { useWrite, writing } from '@pelloq/records/write';
import { Dialog } from '@pelloq/ui-kit/dialog';
import { Toast } from '@pelloq/ui-kit/toast';
import { AppURL } from '../paths';
import type { OrderNaming } from '../records';
import { OrderActionDialogBody } from './OrderActionDialogBody';
import { useOrderRefresh } from './useOrderRefresh';

const { CONFIRM, REJECT } = AppURL.MODULE_ORDER_PELLOQ;

/** Confirming and refusing an order, each after a question. */
export function useOrderAnswers(orderNo: string, order: OrderNaming, isReloading: boolean) {
  const { emitOrderRefresh } = useOrderRefresh();
  const confirmPelloqOrder = useHttpClient(writing({ name: 'hovane', url: CONFIRM }));
  const rejectPelloqOrder = useHttpClient(writing({ name: 'hovane', url: REJECT }));

  async function send(refuseReason?: string) {
    const { data: reply } = await (refuseReason === undefined
      ? confirmPelloqOrder({ data: { orderNo } })
      : rejectPelloqOrder({ data: { orderNo, refuseReason } }));
    dataOf(reply);
    Toast.success(reply.message || '操作成功');
    emitOrderRefresh();
  }

  const { run, running, isOutdated } = useWrite(send, {
    // The list still offers to answer when its detail has been left.
    subject: `order ${orderNo}`,
    record: order,
    reopen: (refuseReason?: string) => (refuseReason ? () => refuse(refuseReason) : undefined),
  });

  function refuse(reason = '') {
    let latest = reason;
    const keepReason = (text: string) => {
      latest = text;
    };
    Dialog.show({
      title: '确定拒绝此订单？',
      message: <OrderActionDialogBody order={order} reason={reason} getSelectValue={keepReason} />,
      actions: [{ title: '取消' }, { title: '确定', onPress: () => run(latest) }],
    });
  }

  return {
    isAnswering: running,

    /** Also while the order is loaded anew: it may have been answered. */
    isLocked: running || isOutdated || isReloading,

    confirm() {
      Dialog.show({
        title: '确认收货',
        message: <OrderActionDialogBody order={order} />,
        actions: [{ title: '取消' }, { title: '确定', onPress: () => run() }],
      });
    },

    refuse: () => refuse(),
  };
}
