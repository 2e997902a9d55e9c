import { AppButton } from '@pelloq/forms/app-button';
import { BottomActionBar } from '@pelloq/forms/bottom-action-bar';
import { Colors } from '@pelloq/look';
import { PrimaryLoading } from '@pelloq/look/loading';
import { signedInUser } from '@pelloq/records/signed-in-user';
import { Text } from '@pelloq/ui-kit/text';
import { StyleSheet } from 'react-native';
import { canConfirmOrRejectOrder, isOrderSupplier } from '../answer/canConfirmOrRejectOrder';
import { DELIVERY_NOTICE } from '../answer/deliveryNotice';
import { useConfirmOrRejectOrder } from '../answer/useConfirmOrRejectOrder';
import type { OrderDetail } from '../records';

const RED = Colors.DangerColor;

type AnswerBarProps = {
  id: string;
  order: OrderDetail;
  /** Whether the order is being reloaded. The buttons are disabled until the reload has finished. */
  isReloading: boolean;
};

/**
 * Bottom bar of the order's detail screen. Contains the buttons to confirm or reject the order, or a note about its
 * delivery.
 */
export function OrderActionBar({ id, order, isReloading }: AnswerBarProps) {
  const { orgCode } = signedInUser.useValue();
  const { confirm, reject, isSubmitting, isLocked } = useConfirmOrRejectOrder(id, order);
  const isDisabled = isLocked || isReloading;

  if (canConfirmOrRejectOrder(order, orgCode)) {
    return (
      <>
        <BottomActionBar>
          <AppButton text="拒绝订单" plain themeColor={RED} disable={isDisabled} onPress={reject} />
          <AppButton text="确认订单" disable={isDisabled} onPress={confirm} />
        </BottomActionBar>
        {isSubmitting && <PrimaryLoading atOnce text="请稍后..." />}
      </>
    );
  }
  if (order.orderStatus !== 'WAIT_DELIVER' || !isOrderSupplier(order, orgCode)) return null;
  return (
    <BottomActionBar>
      <Text style={styles.notice}>{DELIVERY_NOTICE}</Text>
    </BottomActionBar>
  );
}

const styles = StyleSheet.create({
  notice: { flex: 1, fontSize: 14, lineHeight: 20, textAlign: 'center', color: RED },
});
