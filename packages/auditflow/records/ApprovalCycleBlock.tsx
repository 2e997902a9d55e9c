/*
 * Renders one approval cycle as a timeline: a head with flow name and date, the copy recipients if
 * there are any, and one row per level. The order of levels and records comes from
 * `groupRecordsByLevel`, and each record is drawn by `ApprovalDecisionRow`.
 */
import { Text } from '@pelloq/ui-kit/text';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../colors';
import { ApprovalDecisionRow } from './ApprovalDecisionRow';
import { type AuditCycle, AuditRecordStatus, groupRecordsByLevel, type LevelGroup } from './records';

type FlowBlockProps = {
  cycle: AuditCycle;
  date?: string;
  copyUsers?: { userFullName?: string }[];
  /** Whether this is the latest approval cycle. Only its levels can still be pending. */
  isLatest?: boolean;
};

/**
 * `levelStr` works as the key because the grouping creates one group per `levelStr`. A line is
 * drawn below each marker except the last, so three levels get two lines and a single level gets
 * none.
 */
export const ApprovalCycleBlock = ({ cycle, date, copyUsers = [], isLatest = false }: FlowBlockProps) => (
  <View style={styles.flow}>
    <View style={styles.head}>
      <Text style={styles.name}>{cycle.flowName || '无'}</Text>
      <Text style={[styles.note, styles.date]}>{date || '无'}</Text>
    </View>
    {copyUsers.length > 0 && (
      <Text style={styles.note}>抄送人：{copyUsers.map(({ userFullName }) => userFullName).join(',')}</Text>
    )}
    {groupRecordsByLevel(cycle.auditRecordList).map((group, index, { length }) => (
      <View key={group.levelStr} style={styles.level}>
        <View style={styles.side}>
          <View style={isLatest && isOngoing(group) ? styles.ring : styles.dot} />
          {index < length - 1 && <View style={styles.line} />}
        </View>
        <View style={styles.records}>
          <Text style={styles.note}>{group.levelStr}</Text>
          {group.list.map(record => (
            <ApprovalDecisionRow key={record.id} record={record} />
          ))}
        </View>
      </View>
    ))}
  </View>
);

/**
 * One pending record is enough: statuses 1 and 0 make the level ongoing. A record without a status
 * doesn't count as pending.
 */
const isOngoing = ({ list }: LevelGroup) => list.some(({ auditStatus }) => auditStatus === AuditRecordStatus.ONGOING);

/**
 * Dot and ring take up the same height, 4 + 8 + 4 = 16 and 16, so the line starts at the same
 * place below either marker.
 */
const styles = StyleSheet.create({
  flow: { gap: 10, paddingVertical: 6 },
  head: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  name: { flexShrink: 1, minWidth: 0, fontSize: 14, fontWeight: 'bold', color: Colors.PrimaryFontColor },
  note: { fontSize: 13, lineHeight: 18, color: Colors.PlaceholderTextColor },
  date: { flexShrink: 0 },
  level: { flexDirection: 'row', gap: 10 },
  side: { alignItems: 'center', width: 16, paddingTop: 1 },
  dot: { width: 8, height: 8, marginVertical: 4, borderRadius: 4, backgroundColor: Colors.PlaceholderTextColor },
  ring: { width: 16, height: 16, borderWidth: 4, borderRadius: 8, borderColor: Colors.InfoColor },
  line: { flex: 1, width: 0, borderLeftWidth: 1, borderStyle: 'dashed', borderColor: Colors.PlaceholderTextColor },
  records: { flex: 1, gap: 10, paddingBottom: 6 },
});
