/*
 * Draws one timeline entry from a `TimelineApprover`: a dot with the names and the operation tag,
 * then the added approvers, the remark and the date as far as they exist. An entry can hold
 * several names but has a single status, so the dot, tag and remark appear once for all of them.
 */
import { Text } from '@pelloq/ui-kit/text';
import { StyleSheet, View } from 'react-native';
import { OperationType } from '../codes';
import { Colors } from '../colors';
import { ApprovalOperationTag } from './ApprovalOperationTag';
import { ApproverRemark } from './ApproverRemark';
import { operationDotColors } from './operationLook';
import type { TimelineApprover } from './timeline';

/**
 * `undefined` is part of the element type because `includes` is called with the optional `type`,
 * which TypeScript would otherwise reject.
 */
const addSignTypes: (OperationType | undefined)[] = [OperationType.ADD_SIGN_BEFORE, OperationType.ADD_SIGN_AFTER];

/**
 * Entry in an approval's timeline that shows what an approver did. Also used for several approvers with the same
 * status.
 */
export function Approver({ names, status, date, content, operationContent, attachments }: TimelineApprover) {
  const { type, to } = status;

  // Names are keyed by index because two approvers can have the same name. Without a `type`, the
  // dot gets no background and is invisible, but still takes up its space, so the names stay
  // aligned with other entries.
  return (
    <View style={styles.approver}>
      <View style={styles.head}>
        <View style={[styles.dot, type !== undefined && { backgroundColor: operationDotColors[type] }]} />
        <View style={styles.outcome}>
          <Text style={styles.names}>
            {names.map((name, index) => (
              <Text key={index}>
                {index > 0 && <Text style={styles.separator}> 丨 </Text>}
                {name}
              </Text>
            ))}
          </Text>
          <ApprovalOperationTag type={type} to={to} operationContent={operationContent} />
        </View>
      </View>
      {operationContent && addSignTypes.includes(type) && (
        <Text style={styles.added}>添加审批人：{operationContent}</Text>
      )}
      {(content || attachments.length > 0) && <ApproverRemark content={content} attachments={attachments} />}
      {date && <Text style={styles.date}>{date}</Text>}
    </View>
  );
}

/**
 * The dot's `marginTop` centers it on the first line of names: (20 - 6) / 2 = 7. It has to change
 * together with `lineHeight` or the dot's size.
 */
const styles = StyleSheet.create({
  approver: { gap: 6 },
  head: { flexDirection: 'row', gap: 8 },
  dot: { width: 6, height: 6, marginTop: 7, borderRadius: 3 },
  outcome: {
    flex: 1,
    minWidth: 0,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: 8,
    rowGap: 4,
  },
  names: { flexShrink: 1, minWidth: 0, fontSize: 14, lineHeight: 20, color: Colors.Text },
  separator: { color: Colors.Tip },
  added: { fontSize: 13, lineHeight: 18, color: Colors.Text },
  date: { fontSize: 12, color: Colors.Tip },
});
