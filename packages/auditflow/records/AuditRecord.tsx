/*
 * Shows the latest approval cycle of a record and, if there were several, a collapsible list of
 * the earlier ones. The two come from separate requests with the same keys. The count in the first
 * response decides whether `EarlierCycles` is mounted at all, and thus whether the second request
 * is made.
 */
import { type ResponseEnvelope, useHttpQuery } from '@pelloq/http';
import { Icon } from '@pelloq/ui-kit/icon';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../colors';
import { ApprovalCycleBlock } from './ApprovalCycleBlock';
import type { AuditCycle, AuditFlowRecord } from './records';

type RecordKeys = { businessSysNo: string; nodeCode: string };

/** Approval history of a record in the older approval system. Renders nothing until the history has loaded. */
export function AuditRecord({ title = '审批记录', ...keys }: RecordKeys & { title?: string }) {
  // `keys` holds all props except `title` and is sent as it is, so a prop added to the component
  // also becomes a request parameter unless it is taken out like `title`.
  const { data } = useHttpQuery<ResponseEnvelope<AuditFlowRecord>>({
    url: '/auditMgt/auditRecord/auditRecordJson',
    option: { params: keys },
  });
  const record = data?.data;
  if (!record) return null;

  const { flowInstance } = record;
  // Without a count this is NaN. `NaN > 1` is false, so the earlier cycles stay hidden, as they do
  // for a count of 1.
  const cycle = Number(flowInstance?.auditCount);
  return (
    <>
      <View style={styles.block}>
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        <ApprovalCycleBlock
          cycle={record}
          date={flowInstance?.editDateStr}
          copyUsers={flowInstance?.instanceCcSystemUserList}
          isLatest
        />
      </View>
      {cycle > 1 && <EarlierCycles keys={keys} latest={cycle} />}
    </>
  );
}

function EarlierCycles({ keys, latest }: { keys: RecordKeys; latest: number }) {
  const [isOpen, setOpen] = useState(false);
  // Doesn't depend on `isOpen`: the earlier cycles are requested while the list is still
  // collapsed.
  const { data } = useHttpQuery<ResponseEnvelope<AuditCycle[]>>({
    url: '/auditMgt/auditRecord/auditHistoryRecordJson',
    option: { params: keys },
  });
  // The history can include the latest cycle, which is already shown above. With `latest` 3, the
  // counts 1, 2 and 3 become 1 and 2. The order of the response is kept.
  const earlier = data?.data?.filter(({ auditCount }) => auditCount !== latest) ?? [];

  return (
    <View style={[styles.block, styles.earlier]}>
      <Touchable aria-expanded={isOpen} onPress={() => setOpen(!isOpen)} style={styles.head}>
        <Text style={styles.headText}>历史审批记录</Text>
        <View style={isOpen ? styles.up : styles.down}>
          <Icon name="icnavigation_arrow_right" size={14} color={Colors.PlaceholderTextColor} />
        </View>
      </Touchable>
      {isOpen &&
        earlier.map(cycle => <ApprovalCycleBlock key={cycle.auditCount} cycle={cycle} date={cycle.reqeustDate} />)}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { padding: 16, backgroundColor: Colors.White },
  title: { marginBottom: 12, fontSize: 16, fontWeight: 'bold', color: Colors.PrimaryFontColor },
  earlier: { marginTop: 10 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 28 },
  headText: { fontSize: 17, fontWeight: 'bold', color: Colors.PrimaryFontColor },
  up: { transform: [{ rotate: '-90deg' }] },
  down: { transform: [{ rotate: '90deg' }] },
});
