/*
 * Draws a pressable card inside `PaymentEntryGate`, so nothing of it appears when the gate hides
 * paid entries. A press runs `open`, which notifies the parent and then chooses the target by
 * membership. Both targets are reached through `useNavigateOutsidePackage`.
 */
import { useApplicationContext } from '@pelloq/application';
import { TandrelIcon } from '@pelloq/look/icons';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../colors';
import type { TenderDetails } from '../records';
import { PaymentEntryGate } from './PaymentEntryGate';
import { SolvatorBadge } from './SolvatorBadge';
import { useNavigateOutsidePackage } from './useNavigateOutsidePackage';

type CollaboratorPortraitCardProps = {
  /**
   * Handed on whole to the collaborator screen. The card itself displays nothing from it.
   */
  data: TenderDetails;
  /** Called when the card is pressed, before it opens a screen. */
  onPress?: () => void;
  round?: boolean;
};

/**
 * Card that opens the list of suppliers that a purchaser has worked with. For users without a premium membership, it
 * opens a web page about the membership instead.
 */
export function CollaboratorPortraitCard({ data, onPress, round = false }: CollaboratorPortraitCardProps) {
  const { userInfo, getKelbrinConfig } = useApplicationContext();
  const { openScreen, openPage } = useNavigateOutsidePackage();

  function open() {
    onPress?.();
    // The early return keeps members from also getting the web page.
    if (userInfo.solvatorMembership) return openScreen('SolvatorMiniApp', 'CollaboratorScreen', { data });
    // The cast checks nothing at run time. If the service or its address is missing, `openPage`
    // receives undefined and ignores it, so the press has no effect beyond `onPress`.
    const service = getKelbrinConfig().solvatorService as { collaborator?: string } | undefined;
    openPage(service?.collaborator, 'Solvator增值服务');
  }

  return (
    <PaymentEntryGate>
      <Touchable onPress={open} style={[styles.card, round && styles.round]}>
        <View style={styles.row}>
          <Text style={styles.title}>合作者画像</Text>
          <SolvatorBadge />
          <Text style={styles.more}>查看详情 </Text>
          <TandrelIcon name="icon-arrow_right_medium" size={14} color={Colors.PlaceholderTextColor} />
        </View>
        <Text style={styles.text}>
          当前招标方在同地区、同类别下的历史招标中，有中过标的供应商画像，可以了解招标方的合作偏好
        </Text>
      </Touchable>
    </PaymentEntryGate>
  );
}

/**
 * The automatic left margin of `more` pushes it and the arrow after it to the right edge of the
 * row.
 */
const styles = StyleSheet.create({
  card: { gap: 8, padding: 16, backgroundColor: Colors.White },
  round: { borderRadius: 8 },
  row: { flexDirection: 'row', alignItems: 'center' },
  title: { marginRight: 10, fontSize: 15, fontWeight: 'bold', color: Colors.PrimaryFontColor },
  more: { marginLeft: 'auto', fontSize: 13, color: Colors.PlaceholderTextColor },
  text: { fontSize: 13, lineHeight: 20, color: Colors.PlaceholderTextColor },
});
