/*
 * Draws the tabs above the approval list and a filter button at the end of the row. It keeps no
 * state: the parent passes the active tab and the number of waiting approvals, and presses go back
 * through the callbacks. The highlight therefore moves only when the parent passes a new `active`.
 */
import { Badge } from '@pelloq/ui-kit/badge';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { StyleSheet, View } from 'react-native';
import { ApprovalListSearchType } from '../codes';
import { Colors } from '../colors';
import { ApprovalIcon } from '../icons';

const { TO_BE_HAND, SEND_BY_ME, HANDED, CC_TO_ME } = ApprovalListSearchType;

/**
 * The order here is the order on the screen. `key` serves as the React key and is also the value
 * given to `onChange`, so each code may occur once.
 */
const tabs = [
  { key: TO_BE_HAND, title: '待审批' },
  { key: SEND_BY_ME, title: '已发起' },
  { key: HANDED, title: '已审批' },
  { key: CC_TO_ME, title: '抄送我' },
];

type ApprovalTabsProps = {
  /**
   * If undefined, no tab is highlighted.
   */
  active?: ApprovalListSearchType;
  /** Number of approvals that are waiting for the user. Undefined until it has loaded. */
  pendingCount?: number;
  /**
   * Called for each press, even on the tab that is already active.
   */
  onChange: (tab: ApprovalListSearchType) => void;
  onFilter: () => void;
};

/**
 * With the default of 0, a number that hasn't loaded looks the same as no waiting approvals: the
 * badge is hidden. The comparison with 0 also yields false instead of the number 0, which React
 * Native can't render outside a `Text`.
 */
export function ApprovalTabs({ active, pendingCount = 0, onChange, onFilter }: ApprovalTabsProps) {
  return (
    <View style={styles.row}>
      <View role="tablist" style={styles.tabs}>
        {tabs.map(({ key, title }) => {
          // Sets the accessibility state, the bold title and the line below it together, so that
          // they agree.
          const isActive = key === active;
          return (
            <Touchable key={key} role="tab" aria-selected={isActive} onPress={() => onChange(key)} style={styles.tab}>
              <View>
                <Text style={[styles.title, isActive && styles.activeTitle]}>{title}</Text>
                {key === TO_BE_HAND && pendingCount > 0 && (
                  <Badge content={pendingCount} color={Colors.DangerColor} style={styles.badge} />
                )}
              </View>
              {isActive && <View style={styles.line} />}
            </Touchable>
          );
        })}
      </View>
      <Touchable onPress={onFilter} style={styles.filter}>
        <Text style={styles.title}>筛选</Text>
        <ApprovalIcon name="approval-filter" size={14} color={Colors.Label} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', height: 44, paddingRight: 4, backgroundColor: Colors.White },
  tabs: { flex: 1, flexDirection: 'row' },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  title: { fontSize: 14, color: Colors.Label },
  activeTitle: { fontWeight: 'bold', color: Colors.Text },
  // Places the badge at the upper right corner of the title.
  badge: { position: 'absolute', bottom: '100%', right: -1, marginBottom: -8, transform: [{ translateX: '100%' }] },
  line: {
    position: 'absolute',
    bottom: 4,
    width: 20,
    height: 2,
    borderRadius: 1,
    backgroundColor: Colors.PrimaryColor,
  },
  filter: { flexDirection: 'row', alignItems: 'center', gap: 4, paddingHorizontal: 12 },
});
