/*
 * Turns the order records of two sources into cards that look alike. Each exported card maps its
 * record's own field names onto the props of the private `OrderCard`, which lays them out in a
 * `RecordCard`. The Pelloq card also passes action buttons as children, chosen by the order's
 * status and the signed-in user's organisation.
 */
import { useApplicationContext } from '@pelloq/application';
import { Colors } from '@pelloq/look';
import { CardAction, RecordCard } from '@pelloq/records/record-card';
import { signedInUser } from '@pelloq/records/signed-in-user';
import { Dialog } from '@pelloq/ui-kit/dialog';
import { LightBgTag } from '@pelloq/ui-kit/tag';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { canConfirmOrRejectOrder } from '../answer/canConfirmOrRejectOrder';
import { DELIVERY_NOTICE } from '../answer/deliveryNotice';
import { useConfirmOrRejectOrder } from '../answer/useConfirmOrRejectOrder';
import type { PelloqOrderRecord, QintaraOrderRecord } from '../records';
import { orderAmount } from './orderAmount';

type CardProps<Order> = { order: Order; onPress: () => void };

/**
 * The confirm and reject buttons depend on the order and the user's `orgCode`, the delivery
 * buttons on the status alone. These conditions are checked separately, so nothing in this
 * component keeps the two groups from appearing together.
 */
export function PelloqOrderCard({ order, onPress }: CardProps<PelloqOrderRecord>) {
  const { orgCode } = signedInUser.useValue();
  // One `isLocked` disables every button on the card, including the delivery buttons, which don't
  // call this hook's handlers.
  const { confirm, reject, isLocked } = useConfirmOrRejectOrder(order.orderNo, order);
  const status = order.orderStatus;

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
      {canConfirmOrRejectOrder(order, orgCode) && (
        <>
          <ActionButton title="确认" disabled={isLocked} onPress={confirm} />
          <ActionButton title="拒绝" disabled={isLocked} onPress={reject} color={Colors.DangerColor} />
        </>
      )}
      {status === 'WAIT_DELIVER' && <ActionButton title="发货" disabled={isLocked} onPress={showDeliveryNotice} />}
      {status === 'PROCESSING' && <ActionButton title="再次发货" disabled={isLocked} onPress={showDeliveryNotice} />}
    </OrderCard>
  );
}

/**
 * Both delivery buttons only show this notice and leave the order as it is. The function needs
 * nothing from the card, so all cards share it.
 */
const showDeliveryNotice = () => Dialog.show({ title: '提示', message: DELIVERY_NOTICE, actions: [{ title: '确定' }] });

/**
 * Passes no children, so these cards have no buttons and pressing the card is their only action.
 */
export const QintaraOrderCard = ({ order, onPress }: CardProps<QintaraOrderRecord>) => (
  <OrderCard
    name={order.orderName}
    status={order.orderStateMessage}
    number={order.orderNo}
    purchaser={order.buyerName}
    project={order.deliveryProject}
    time={order.orderDateTime}
    amount={order.orderAmount}
    onPress={onPress}
  />
);

/**
 * Everything but `onPress` may be missing. Without a status the card gets no tag, and without an
 * amount it shows "-".
 */
type OrderCardProps = {
  name?: string;
  status?: string;
  number?: string;
  purchaser?: string;
  project?: string;
  time?: string;
  /** Order total in yuan. */
  amount?: number;
  onPress: () => void;
  /** Action buttons at the bottom right. */
  children?: ReactNode;
};

function OrderCard({ name, status, number, purchaser, project, time, amount, onPress, children }: OrderCardProps) {
  const { primaryColor } = useApplicationContext();
  return (
    <RecordCard
      title={name}
      titleLines={1}
      tag={status && <LightBgTag title={status} color={primaryColor} />}
      rows={[
        ['订单编号', number],
        ['所属组织', purchaser],
        ['收货项目', project],
        ['下单日期', time],
      ]}
      onPress={onPress}
    >
      <Text style={styles.amount}>{orderAmount(amount)}</Text>
      {children}
    </RecordCard>
  );
}

type ActionButtonProps = { title: string; color?: string; disabled?: boolean; onPress: () => void };

/**
 * The button is 29 high (line height 19, padding 8, border 2), which is small for a finger.
 * `hitSlop` extends the touch area by 6 on each side, to a height of 41.
 */
const ActionButton = ({ title, color = Colors.PrimaryColor, disabled, onPress }: ActionButtonProps) => (
  <CardAction>
    <Touchable
      hitSlop={6}
      disabled={disabled}
      onPress={onPress}
      style={[styles.button, { borderColor: color }, disabled && styles.disabled]}
    >
      <Text style={[styles.buttonText, { color }]}>{title}</Text>
    </Touchable>
  </CardAction>
);

/**
 * The amount's automatic right margin takes up the free space in the row and so pushes the buttons
 * to the right. `flexShrink` with `minWidth: 0` lets a long amount become narrower instead of
 * forcing the buttons out.
 */
const styles = StyleSheet.create({
  amount: {
    flexShrink: 1,
    minWidth: 0,
    marginRight: 'auto',
    fontSize: 16,
    fontWeight: 'bold',
    color: Colors.PrimaryFontColor,
  },
  button: { marginLeft: 4, paddingHorizontal: 14, paddingVertical: 4, borderWidth: 1, borderRadius: 4 },
  disabled: { opacity: 0.5 },
  buttonText: { fontSize: 13, lineHeight: 19 },
});
