/*
 * Renders the bar at the bottom of an approval with up to two rows. The upper row lets the user
 * enter an opinion, refuse or agree, and depends on the task and the list. The lower row shows the
 * operations passed in `type`. Neither row carries out anything itself: a press passes the
 * operation's key to `onClick`, and the parent decides what happens. The component keeps no state,
 * so its rows follow directly from the props.
 */
import { PressBlocker } from '@pelloq/ui-kit/presses';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ApprovalListSearchType } from '../../codes';
import { Colors } from '../../colors';
import { ApprovalIcon } from '../../icons';
import type { ApprovalOpAction } from './availableOperations';

type ApprovalOpFooterProps = {
  /** Operations to display, in this order. */
  type: ApprovalOpAction[];
  /**
   * List from which the approval was opened. The decision buttons need `TO_BE_HAND`.
   */
  searchType: ApprovalListSearchType;
  /**
   * ID of the user's task. An empty ID hides the decision buttons.
   */
  taskId: string;
  /**
   * Also receives `suggest`, `rejected` and `agree`, which come from the upper row and not from
   * `type`.
   */
  onClick: (key: ApprovalOpAction) => void;
};

/**
 * The icon's type is taken from the props of `ApprovalIcon`, so a name that it doesn't accept
 * fails to compile.
 */
type Look = { title: string; icon: ComponentProps<typeof ApprovalIcon>['name'] };

/**
 * Titles and icons of the operations in the lower row. Operations without an entry belong to the row with the decision
 * buttons.
 */
const looks: Partial<Record<ApprovalOpAction, Look>> = {
  revoke: { title: '撤销', icon: 'approval-revoke' },
  reminder: { title: '催办', icon: 'approval-reminder' },
  carbonCopy: { title: '抄送', icon: 'approval-carbonCopy' },
  resubmit: { title: '重新提交', icon: 'approval-resubmit' },
  rollback: { title: '退回', icon: 'approval-rejected' },
  countersign: { title: '加签', icon: 'approval-countersign' },
  transfer: { title: '转交', icon: 'approval-transfer' },
};

export function ApprovalOpFooter({ type, searchType, taskId, onClick }: ApprovalOpFooterProps) {
  const { bottom } = useSafeAreaInsets();
  // Both conditions are needed: a task ID alone doesn't bring up the buttons when the approval was
  // opened from another list, such as `HANDED`.
  const decides = taskId !== '' && searchType === ApprovalListSearchType.TO_BE_HAND;

  // The key of the `PressBlocker` below joins everything that determines the buttons, for example
  // `true,carbonCopy,transfer`. When the task or the operations change, the key changes too and
  // React mounts a new blocker. A render with the same buttons keeps the old one.
  return (
    <View style={[styles.bar, { paddingBottom: bottom }]}>
      {decides && (
        <View style={styles.decision}>
          <Touchable onPress={() => onClick('suggest')} style={styles.suggest}>
            <Text numberOfLines={1} style={styles.hint}>
              输入审批意见
            </Text>
            <View style={styles.divider} />
            <ApprovalIcon name="approval-suggest" size={18} color={Colors.Label} />
          </Touchable>
          <Touchable onPress={() => onClick('rejected')} style={[styles.button, styles.refuse]}>
            <Text style={styles.refuseTitle}>拒绝</Text>
          </Touchable>
          <Touchable onPress={() => onClick('agree')} style={[styles.button, styles.agree]}>
            <Text style={styles.agreeTitle}>同意</Text>
          </Touchable>
        </View>
      )}
      {type.length > 0 && (
        <View style={[styles.operations, type.length === 1 && styles.single]}>
          {type.map(key => {
            // `agree`, `rejected` and `suggest` have no look and therefore render nothing in this
            // row.
            const look = looks[key];
            return (
              look && (
                <Touchable key={key} hitSlop={{ left: 12, right: 12 }} onPress={() => onClick(key)} style={styles.item}>
                  <ApprovalIcon name={look.icon} size={20} color={Colors.Text} />
                  <Text style={styles.title}>{look.title}</Text>
                </Touchable>
              )
            );
          })}
        </View>
      )}
      {/* Users may be tapping impatiently when further buttons appear. */}
      <PressBlocker key={[decides, ...type].join()} duration={500} />
    </View>
  );
}

/**
 * The opinion field takes the width that the two buttons of 64 leave. `single` overrides
 * `space-between`, which would put a lone operation at the left edge.
 */
const styles = StyleSheet.create({
  bar: {
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: Colors.Grey,
    backgroundColor: Colors.White,
  },
  decision: { flexDirection: 'row', gap: 8, paddingTop: 8, paddingBottom: 4, paddingHorizontal: 16 },
  suggest: {
    flex: 1,
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 12,
    borderRadius: 4,
    backgroundColor: Colors.Grey,
  },
  hint: { flex: 1, fontSize: 14, color: Colors.Tip },
  divider: { width: StyleSheet.hairlineWidth, height: 16, backgroundColor: Colors.Tip },
  button: { width: 64, height: 40, alignItems: 'center', justifyContent: 'center', borderRadius: 4 },
  refuse: { borderWidth: 1, borderColor: Colors.Border, backgroundColor: Colors.White },
  refuseTitle: { fontSize: 14, color: Colors.Text },
  agree: { backgroundColor: Colors.PrimaryColor },
  agreeTitle: { fontSize: 14, color: Colors.White },
  operations: {
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginVertical: 4,
    paddingHorizontal: 32,
  },
  single: { justifyContent: 'center' },
  item: { alignItems: 'center', gap: 2 },
  title: { fontSize: 10, color: Colors.Text },
});
