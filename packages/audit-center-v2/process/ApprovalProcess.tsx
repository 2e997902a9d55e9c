/*
 * Shows the course of an approval, with a choice of the related approvals above it. The parent
 * owns the selected ID: a selection is passed up, and the new ID returns as a prop, with which the
 * history hook is called again. Node records are converted to timeline nodes on each render.
 */
import { Text } from '@pelloq/ui-kit/text';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../colors';
import type { ApprovalNodeRecord } from '../records';
import { ApprovalNodeList } from './ApprovalNodeList';
import { HistoryApplyRecord } from './HistoryApplyRecord';
import { toTimelineNode } from './timeline';
import { useInstanceHistory } from './useInstanceHistory';

type ApprovalProcessProps = {
  detailProcessInstanceId: string;
  /** Called when the user selects another approval of the same business record. */
  setDetailProcessInstanceId: (processInstanceId: string) => void;
  /** Nodes in the order of the flow. Undefined while they are loading. */
  nodeRecords?: ApprovalNodeRecord[];
};

/**
 * While the nodes are loading, the default leaves the timeline empty below its heading.
 */
export function ApprovalProcess({
  detailProcessInstanceId,
  setDetailProcessInstanceId,
  nodeRecords = [],
}: ApprovalProcessProps) {
  const history = useInstanceHistory(detailProcessInstanceId);

  // A history with one entry offers nothing to switch to, so the choice appears from two entries
  // on.
  return (
    <View style={styles.block}>
      <Text role="heading" style={styles.title}>
        审批流程
      </Text>
      {history.length > 1 && (
        <HistoryApplyRecord
          data={history}
          detailProcessInstanceId={detailProcessInstanceId}
          onSelect={({ processInstanceId }) => setDetailProcessInstanceId(processInstanceId)}
        />
      )}
      <ApprovalNodeList nodes={nodeRecords.map(toTimelineNode)} />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { padding: 16, backgroundColor: Colors.White },
  title: { marginBottom: 16, fontSize: 16, fontWeight: 'bold', color: Colors.Text },
});
