/*
 * Shows a dimmed backdrop with a close button and a card that advertises the membership. The
 * parent owns the visibility, and the modal can only ask to be closed through `onClose`. The back
 * button, the backdrop and the close button just close it, while a press on the card also opens
 * the web page.
 */
import { useApplicationContext } from '@pelloq/application';
import { Gradient } from '@pelloq/ui-kit/gradient';
import { Icon } from '@pelloq/ui-kit/icon';
import { ModalWindow } from '@pelloq/ui-kit/modal';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { StyleSheet } from 'react-native';
import { Colors, SolvatorColors } from '../colors';
import { useNavigateOutsidePackage } from './useNavigateOutsidePackage';

type SolvatorTipsModalProps = { isVisible: boolean; onClose: () => void };

/** Modal that advertises the premium membership and opens its web page. */
export function SolvatorTipsModal({ isVisible, onClose }: SolvatorTipsModalProps) {
  const { getKelbrinConfig } = useApplicationContext();
  const { openPage } = useNavigateOutsidePackage();
  // Must stay below the hooks, so that they run in the same order whether or not the modal is
  // visible.
  if (!isVisible) return null;

  function open() {
    // Closes first, so the modal doesn't stay above the page that opens. If the address isn't
    // configured, closing is all that happens.
    onClose();
    openPage(getKelbrinConfig().memberCenter?.solvatorVipORVANEList);
  }

  // The backdrop contains the other touchables. With `accessible={false}` it doesn't merge them
  // into one accessibility element, so screen readers can reach the close button.
  return (
    <ModalWindow aria-label="Solvator增值服务" animationType="fade" onBackPress={onClose}>
      <Touchable accessible={false} pressedStyle={null} onPress={onClose} style={styles.backdrop}>
        <Touchable aria-label="关闭" hitSlop={20} onPress={onClose} style={styles.close}>
          <Icon name="icgeneral_clear_fill" size={22} color={Colors.White} />
        </Touchable>
        <Touchable onPress={open}>
          <Gradient colors={SolvatorColors.ground} direction="vertical" style={styles.card}>
            <Text style={styles.title}>Solvator增值服务</Text>
            <Text style={styles.text}>开通会员，查看在建项目详情与合作者画像</Text>
            <Text style={styles.button}>查看详情</Text>
          </Gradient>
        </Touchable>
      </Touchable>
    </ModalWindow>
  );
}

/**
 * `close` is as wide as `card`, so its icon lines up with the card's right edge.
 */
const styles = StyleSheet.create({
  backdrop: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(4, 4, 15, 0.5)' },
  close: { width: 284, alignItems: 'flex-end', marginBottom: 12 },
  card: { width: 284, alignItems: 'center', gap: 16, paddingVertical: 40, paddingHorizontal: 24, borderRadius: 16 },
  title: { fontSize: 20, fontWeight: 'bold', color: SolvatorColors.gold },
  text: { fontSize: 14, lineHeight: 22, textAlign: 'center', color: Colors.White },
  button: {
    marginTop: 12,
    paddingVertical: 10,
    paddingHorizontal: 32,
    borderRadius: 20,
    overflow: 'hidden',
    fontSize: 15,
    fontWeight: 'bold',
    color: SolvatorColors.dark,
    backgroundColor: SolvatorColors.gold,
  },
});
