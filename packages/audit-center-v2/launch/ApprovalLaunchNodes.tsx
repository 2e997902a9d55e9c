/*
 * Draws the nodes of a flow as a timeline and lets the user choose approvers where the node allows
 * it. Each node is split into operator rows, and the selection type and scope of the node decide
 * how a row looks and whether it can be edited. Changes travel up with the node ID and the row
 * index, and come back down through `approvers`.
 */
import { Text } from '@pelloq/ui-kit/text';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../colors';
import { LEVEL_LAST } from '../keys';
import {
  type ApprovalFlowLink,
  type ApprovalFlowOperator,
  approvalRuleDescriptions,
  getApproverRows,
  type NamedUser,
  type SelectedApprovers,
  SelectScope,
  SelectType,
} from './flows';
import { MemberChips } from './MemberChips';

type ApprovalLaunchNodesProps = {
  nodes: ApprovalFlowLink[];
  /**
   * Selected users by node ID and row index. A row without an entry shows the operator's own
   * users. An empty array counts as an entry, so removing everybody doesn't bring those users
   * back.
   */
  approvers: SelectedApprovers;
  orgCode?: string;
  /**
   * `row` is the position in `getApproverRows(node)`. It is also the React key and the index into
   * `approvers`, so the rows must keep their order.
   */
  onChange: (nodeId: string, row: number, users: NamedUser[]) => void;
};

/** Timeline of the nodes that a new approval will go through, with the approvers of each node. */
export const ApprovalLaunchNodes = ({ nodes, approvers, orgCode, onChange }: ApprovalLaunchNodesProps) => (
  <View>
    {nodes.map(node => {
      // A node without an approval type is looked up as 0. If there is no description, the title
      // gets no parentheses.
      const type = approvalRuleDescriptions[node.approvalType ?? 0];
      return (
        <View key={node.nodeId} style={styles.node}>
          <View style={styles.rail}>
            <View style={styles.dot} />
            {node.level !== LEVEL_LAST && <View style={styles.line} />}
          </View>
          <View style={styles.content}>
            <Text style={styles.title}>
              {node.title}
              {type && <Text style={styles.type}>（{type}）</Text>}
            </Text>
            {getApproverRows(node).map((operator, row) => (
              <ApprovalLaunchOperator
                key={row}
                node={node}
                operator={operator}
                users={approvers[node.nodeId]?.[row] ?? operator.users ?? []}
                orgCode={orgCode}
                onChange={users => onChange(node.nodeId, row, users)}
              />
            ))}
          </View>
        </View>
      );
    })}
  </View>
);

type ApprovalLaunchOperatorProps = {
  node: ApprovalFlowLink;
  operator: ApprovalFlowOperator;
  /**
   * Already resolved by the parent: the selection if there is one, otherwise the operator's users,
   * otherwise an empty array.
   */
  users: NamedUser[];
  orgCode?: string;
  onChange: (users: NamedUser[]) => void;
};

/**
 * Picks the display by elimination. For instance, APPLICANT with the scope ROLE passes the checks
 * for FLOW, ROLE and ORGANIZATION and ends at the last return, with the role name above editable
 * chips. Types and scopes not handled here render nothing.
 */
function ApprovalLaunchOperator({ node, operator, users, orgCode, onChange }: ApprovalLaunchOperatorProps) {
  const { roleId, roleName } = operator;

  // No `onChange` is passed, because these approvers come from the flow and the applicant can't
  // replace them.
  if (node.selectType === SelectType.FLOW) return <MemberChips users={users} />;
  // Names just the role; `users` isn't displayed in this case.
  if (node.selectType === SelectType.ROLE) {
    return (
      <Text style={styles.text}>
        审批角色包含：<Text style={styles.role}>{roleName}</Text>
      </Text>
    );
  }
  if (node.selectType !== SelectType.APPLICANT) return null;
  // The current users go into the search as well as the chips, so both start from the same
  // selection.
  if (node.selectScope === SelectScope.ORGANIZATION)
    return <MemberChips users={users} onChange={onChange} search={{ orgCode, selectUsers: users }} />;
  if (node.selectScope !== SelectScope.ROLE) return null;
  // Here the search parameters also carry the role, unlike the organization scope above.
  return (
    <>
      <Text style={[styles.text, styles.role]}>{roleName}</Text>
      <MemberChips
        users={users}
        onChange={onChange}
        search={{ orgCode, selectUsers: users, isByRole: true, roleId, roleName }}
      />
    </>
  );
}

/**
 * `role` sets only a color and has to come after `text` in a style array, since the later style
 * wins.
 */
const styles = StyleSheet.create({
  node: { flexDirection: 'row', gap: 12 },
  rail: { width: 10, alignItems: 'center', paddingTop: 6 },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: Colors.PrimaryColor },
  line: { flex: 1, width: 1, marginTop: 6, backgroundColor: Colors.Border },
  content: { flex: 1, gap: 8, paddingBottom: 20 },
  title: { fontSize: 15, lineHeight: 22, color: Colors.Text },
  type: { fontSize: 13, color: Colors.Label },
  text: { fontSize: 14, color: Colors.Label },
  role: { color: Colors.PrimaryColor },
});
