/*
 * Draws the nodes of an approval as a vertical timeline. Each node has an icon and a title, with
 * its approvers below and a line that leads to the next node. Icon and colour follow from the node
 * through `getApprovalNodeIcon`.
 */
import { Text } from '@pelloq/ui-kit/text';
import { StyleSheet, View } from 'react-native';
import { ApprovalNodeStatus } from '../codes';
import { Colors } from '../colors';
import { ApprovalIcon } from '../icons';
import { Approver } from './Approver';
import { getApprovalNodeIcon, type TimelineNode } from './timeline';

/**
 * Each icon that `getApprovalNodeIcon` can return needs a colour here.
 */
const iconColors = {
  'approval-passed': Colors.Good,
  'approval-refuse': Colors.Bad,
  'approval-waiting': Colors.Running,
  'approval-end': Colors.DisabledColor,
};

/**
 * The last node is found by its index, for example 2 of three nodes. It gets no line and no space
 * below.
 */
export const ApprovalNodeList = ({ nodes }: { nodes: TimelineNode[] }) =>
  nodes.map((node, index) => <Node key={index} {...node} isLast={index === nodes.length - 1} />);

function Node({ isLast, ...node }: TimelineNode & { isLast: boolean }) {
  const { title, tip, status, approvers } = node;
  const icon = getApprovalNodeIcon(node);

  // The line is solid after a completed node and dashed after any other.
  return (
    <View>
      <View style={styles.head}>
        <ApprovalIcon name={icon} size={18} color={iconColors[icon]} />
        <Text style={styles.title}>
          {title}
          {tip && <Text style={styles.tip}> ({tip})</Text>}
        </Text>
      </View>
      <View style={styles.body}>
        {!isLast && <View style={[styles.rail, status !== ApprovalNodeStatus.COMPLETED && styles.ahead]} />}
        <View style={[styles.approvers, isLast && styles.last]}>
          {approvers.map((approver, index) => (
            <Approver key={index} {...approver} />
          ))}
        </View>
      </View>
    </View>
  );
}

/**
 * The body's padding of 26 is the icon's 18 plus the gap of 8, which aligns the approvers with the
 * title. The line at 8 runs below the middle of the icon.
 */
const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'flex-start', gap: 8 },
  title: { flex: 1, minWidth: 0, fontSize: 15, lineHeight: 20, fontWeight: '500', color: Colors.Text },
  tip: { fontSize: 12, fontWeight: 'normal', color: Colors.Tip },
  body: { minHeight: 20, paddingLeft: 26 },
  rail: {
    position: 'absolute',
    top: 2,
    bottom: 2,
    left: 8,
    width: 0,
    borderLeftWidth: 1,
    borderColor: Colors.Border,
  },
  ahead: { borderStyle: 'dashed' },
  approvers: { gap: 14, paddingTop: 10, paddingBottom: 20 },
  last: { paddingBottom: 0 },
});
