import { getDataOrThrow, useHttpClient } from '@pelloq/http';
import { toWriteRequest, useWrite } from '@pelloq/records/write';
import { Dialog } from '@pelloq/ui-kit/dialog';
import { Toast } from '@pelloq/ui-kit/toast';
import { type ReactNode, useEffect, useRef } from 'react';
import { AppURL } from '../paths';
import type { OrderStatusAndSupplier, OrderSummary } from '../records';
import { OrderActionDialogBody } from './OrderActionDialogBody';
import { useOrderRefresh } from './useOrderRefresh';

const { CONFIRM, REJECT } = AppURL.MODULE_ORDER_PELLOQ;

/**
 * Returns functions that open a dialog to confirm or reject an order. If someone else confirms or rejects the order
 * first, the dialog closes by itself.
 */
export function useConfirmOrRejectOrder(orderNo: string, order: OrderSummary & OrderStatusAndSupplier) {
  const { emitOrderRefresh } = useOrderRefresh();
  const confirmPelloqOrder = useHttpClient(toWriteRequest({ name: 'hovane', url: CONFIRM }));
  const rejectPelloqOrder = useHttpClient(toWriteRequest({ name: 'hovane', url: REJECT }));

  async function send(refuseReason?: string) {
    const { data: response } = await (refuseReason === undefined
      ? confirmPelloqOrder({ data: { orderNo } })
      : rejectPelloqOrder({ data: { orderNo, refuseReason } }));
    getDataOrThrow(response);
    Toast.success(response.message || '操作成功');
    emitOrderRefresh();
  }

  const isUnconfirmed = order.orderStatus === 'WAIT_CONFIRM';
  const { run, running, isOutdated } = useWrite(send, {
    // Identifies the order on all screens. Prevents the user from confirming it in the order list while the detail
    // screen is still submitting a decision.
    subject: `order ${orderNo}`,
    record: order,
    reopen: (refuseReason?: string) => (refuseReason && isUnconfirmed ? () => reject(refuseReason) : undefined),
  });

  const closeDialog = useRef<() => void>(undefined);
  useEffect(() => (isUnconfirmed ? () => closeDialog.current?.() : undefined), [isUnconfirmed]);

  function openDialog(title: string, message: ReactNode, answer: () => unknown) {
    const actions = [{ title: '取消' }, { title: '确定', onPress: answer }];
    closeDialog.current = Dialog.show({ title, message, actions });
  }

  function reject(reason = '') {
    let latest = reason;
    const updateReason = (text: string) => {
      latest = text;
    };
    const body = <OrderActionDialogBody order={order} reason={reason} getSelectValue={updateReason} />;
    openDialog('确定拒绝此订单？', body, () => run(latest));
  }

  return {
    isSubmitting: running,
    isLocked: running || isOutdated,
    confirm: () => openDialog('确认收货', <OrderActionDialogBody order={order} />, () => run()),
    reject: () => reject(),
  };
}
