/*
 * Shows the name of the current item in a box and offers all items in an action sheet when the box
 * is pressed. The selection is held by the caller, so the name changes after `onSelect` has led to
 * a new `itemId`.
 */
import { useActionSheetModal } from '@pelloq/ui-kit/action-sheet';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { StyleSheet } from 'react-native';
import { Colors } from '../../colors';
import { ApprovalIcon } from '../../icons';

type Item = { id: string; name: string };

/**
 * Generic so that a caller can attach more data to an item and get it back in `onSelect`.
 * ComebackNode attaches the whole return node this way and needs no second lookup by ID.
 */
type ApprovalSelectedFlowProps<Choice extends Item> = {
  data: Choice[];
  /**
   * If it is missing or matches no item, the box stays empty but can still be pressed.
   */
  itemId?: string;
  onSelect: (item: Choice) => void;
};

/** Field that selects one of several items in an action sheet. */
export function ApprovalSelectedFlow<Choice extends Item>({
  data,
  itemId,
  onSelect,
}: ApprovalSelectedFlowProps<Choice>) {
  const sheet = useActionSheetModal();
  const openSheet = () =>
    sheet.show({ actions: data.map(item => ({ children: item.name, onPress: () => onSelect(item) })) });

  return (
    <>
      <Touchable onPress={openSheet} style={styles.box}>
        <Text style={styles.name}>{data.find(({ id }) => id === itemId)?.name}</Text>
        <ApprovalIcon name="approval-arrow-right" size={14} color={Colors.Tip} />
      </Touchable>
      {sheet.renderModal()}
    </>
  );
}

const styles = StyleSheet.create({
  box: {
    minHeight: 40,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.Border,
    borderRadius: 4,
  },
  name: { flex: 1, fontSize: 14, color: Colors.Label },
});
