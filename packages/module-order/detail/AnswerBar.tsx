import { AppButton } from '@pelloq/forms/app-button';
import { BottomBar } from '@pelloq/forms/bottom-bar';
import { Colors } from '@pelloq/look';
import { PrimaryLoading } from '@pelloq/look/loading';
import { userRecord } from '@pelloq/records/user-record';
import { Text } from '@pelloq/ui-kit/text';
import { StyleSheet } from 'react-native';
import { canAnswer, isOwnOrder } from '../answer/canAnswer';
import { DELIVERY_NOTICE } from '../answer/deliveryNotice';
import { useOrderAnswers } from '../answer/useOrderAnswers';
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
export function AnswerBar({ id, order, isReloading }: AnswerBarProps) {
  const { orgCode } = userRecord.useValue();
  const { confirm, reject, isSubmitting, isLocked } = useOrderAnswers(id, order);
  const isDisabled = isLocked || isReloading;

  if (canAnswer(order, orgCode)) {
    return (
      <>
        <BottomBar>
          <AppButton text="拒绝订单" plain themeColor={RED} disable={isDisabled} onPress={reject} />
          <AppButton text="确认订单" disable={isDisabled} onPress={confirm} />
        </BottomBar>
        {isSubmitting && <PrimaryLoading atOnce text="请稍后..." />}
      </>
    );
  }
  if (order.orderStatus !== 'WAIT_DELIVER' || !isOwnOrder(order, orgCode)) return null;
  return (
    <BottomBar>
      <Text style={styles.notice}>{DELIVERY_NOTICE}</Text>
    </BottomBar>
  );
}

const styles = StyleSheet.create({
  notice: { flex: 1, fontSize: 14, lineHeight: 20, textAlign: 'center', color: RED },
});
