/*
 * Asks the user in a dialog and then sends the confirmation or refusal of one order. Pressing 确定
 * calls run from useWrite, which was given send; send chooses the endpoint, shows a toast and
 * emits the refresh event.
 */
import { dataOf, useHttpClient } from '@pelloq/http';
import { useWrite, writing } from '@pelloq/records/write';
import { Dialog } from '@pelloq/ui-kit/dialog';
import { Toast } from '@pelloq/ui-kit/toast';
import { type ReactNode, useEffect, useRef } from 'react';
import { AppURL } from '../paths';
import type { OrderNaming, OrderStanding } from '../records';
import { OrderActionDialogBody } from './OrderActionDialogBody';
import { useOrderRefresh } from './useOrderRefresh';

const { CONFIRM, REJECT } = AppURL.MODULE_ORDER_PELLOQ;

/** Confirming and refusing an order, each after a question that closes when others have answered. */
export function useOrderAnswers(orderNo: string, order: OrderNaming & OrderStanding) {
  const { emitOrderRefresh } = useOrderRefresh();
  const confirmPelloqOrder = useHttpClient(writing({ name: 'hovane', url: CONFIRM }));
  const rejectPelloqOrder = useHttpClient(writing({ name: 'hovane', url: REJECT }));

  async function send(refuseReason?: string) {
    // The test is for undefined, not for an empty value: refusing without a chosen reason passes
    // '' and must still go to REJECT. Only run() without an argument confirms.
    const { data: reply } = await (refuseReason === undefined
      ? confirmPelloqOrder({ data: { orderNo } })
      : rejectPelloqOrder({ data: { orderNo, refuseReason } }));
    // Comes before the toast and the refresh, so that neither happens if it throws.
    dataOf(reply);
    Toast.success(reply.message || '操作成功');
    emitOrderRefresh();
  }

  const isWaiting = order.orderStatus === 'WAIT_CONFIRM';
  const { run, running, isOutdated } = useWrite(send, {
    // The list still offers to answer when its detail has been left.
    subject: `order ${orderNo}`,
    record: order,
    // Offers a way back only for a refusal with a non-empty reason while the order still waits.
    // The reason is passed on so that the picker starts with it.
    reopen: (refuseReason?: string) => (refuseReason && isWaiting ? () => refuse(refuseReason) : undefined),
  });

  const closeQuestion = useRef<() => void>(undefined);
  // The effect only returns a cleanup, which runs when the order stops waiting or the component
  // unmounts. It reads the ref at that moment, because the dialog is opened after the effect has
  // run.
  useEffect(() => (isWaiting ? () => closeQuestion.current?.() : undefined), [isWaiting]);

  function ask(title: string, message: ReactNode, answer: () => unknown) {
    const actions = [{ title: '取消' }, { title: '确定', onPress: answer }];
    closeQuestion.current = Dialog.show({ title, message, actions });
  }

  function refuse(reason = '') {
    // A plain variable is enough here: the 确定 action reads it when pressed, and nothing has to
    // render again. It starts with the given reason because the picker reports changes only.
    let latest = reason;
    const keepReason = (text: string) => {
      latest = text;
    };
    const body = <OrderActionDialogBody order={order} reason={reason} getSelectValue={keepReason} />;
    ask('确定拒绝此订单？', body, () => run(latest));
  }

  return {
    isAnswering: running,
    isLocked: running || isOutdated,
    confirm: () => ask('确认收货', <OrderActionDialogBody order={order} />, () => run()),
    refuse: () => refuse(),
  };
}
