/*
 * Renders an approval as a card, either as a list item or as the head of the detail screen.
 * `source` decides most differences: a list card shortens its title, reacts to presses and shows
 * the start time, while a detail card shows the full title and the application number. The status
 * appears as a seal or as a tag, never both. `hideNodeDetail` removes the title, the status in
 * either form and the rows about the flow.
 */
import { formatServerDate } from '@pelloq/look/date';
import { TitleValueRow } from '@pelloq/look/title-value-row';
import { Divider } from '@pelloq/ui-kit/divider';
import { Text } from '@pelloq/ui-kit/text';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ApprovalStatus } from '../codes';
import { Colors } from '../colors';
import type { Moment } from '../records';
import { ApprovalStatusTag } from './ApprovalStatusTag';
import { hasStatusSeal, StatusSeal } from './StatusSeal';

/**
 * Fields are optional, so a card can be drawn from incomplete data. The component is generic over
 * this type so that `onPress` returns the caller's own, possibly richer, object.
 */
export type ApprovalCard = {
  title?: string;
  instanceNo?: string;
  fromUser?: { userName?: string };
  organizationName?: string;
  flowName?: string;
  auditNodeName?: string;
  startTime?: Moment;
  status?: ApprovalStatus;
  isRead?: boolean;
};

type ApprovalRecordItemProps<Card> = {
  data: Card;
  /** Whether the card is displayed in a list or at the top of the detail screen. */
  source: 'list' | 'detail';
  /** Hides everything but the applicant and the organization. */
  hideNodeDetail?: boolean;
  /** Whether the list contains only approvals that are waiting for the user. */
  isOnlyActive?: boolean;
  /**
   * Called when the title is pressed in a list. It has no effect with the source 'detail', whose
   * title can't be pressed.
   */
  onPress?: (data: Card) => void;
};

/** Card with the title, status and applicant of an approval. */
export function ApprovalRecordItem<Card extends ApprovalCard>({
  data,
  source,
  hideNodeDetail = false,
  isOnlyActive = false,
  onPress,
}: ApprovalRecordItemProps<Card>) {
  const [isExpanded, setExpanded] = useState(false);
  const { title, instanceNo, fromUser, organizationName, flowName, auditNodeName, status } = data;
  const isDetail = source === 'detail';
  // A passed approval gets a seal on the detail screen but a tag in a list. An active one gets a
  // tag in both places, as it has no seal.
  const showsSeal = isDetail && hasStatusSeal(status);

  // The same press expands or shortens the title and notifies the caller. The expanded state
  // belongs to this card and isn't reported.
  function pressTitle() {
    setExpanded(!isExpanded);
    onPress?.(data);
  }

  // `status !== undefined` looks redundant next to `showsSeal`, but TypeScript needs it:
  // `hasStatusSeal` returns a plain boolean and doesn't narrow the type.
  return (
    <View style={styles.card}>
      {!hideNodeDetail && (
        <>
          <View style={styles.head}>
            <Text
              numberOfLines={isDetail || isExpanded ? undefined : 1}
              onPress={isDetail ? undefined : pressTitle}
              style={[styles.title, showsSeal && styles.besideSeal]}
            >
              {title}
            </Text>
            {!showsSeal && <ApprovalStatusTag type={status} isRead={data.isRead} isOnlyActive={isOnlyActive} />}
          </View>
          {isDetail && <Text style={styles.number}>申请编号 {instanceNo}</Text>}
          <Divider.DashedDivider dashThickness={1} style={styles.divider} />
        </>
      )}
      <View style={styles.rows}>
        <TitleValueRow
          title="发起人"
          value={
            <View style={styles.applicant}>
              <Text numberOfLines={1} style={styles.name}>
                {fromUser?.userName}
              </Text>
              {!isDetail && <Text style={styles.time}>{formatTime(data.startTime)}</Text>}
            </View>
          }
          titleStyle={styles.label}
        />
        <Row title="所属组织" value={organizationName} />
        {!hideNodeDetail && flowName && <Row title="审批流程名称" value={flowName} />}
        {!hideNodeDetail && auditNodeName && <Row title="审批节点名称" value={auditNodeName} />}
      </View>
      {!hideNodeDetail && showsSeal && status !== undefined && <StatusSeal status={status} style={styles.seal} />}
    </View>
  );
}

/**
 * A missing organization keeps its row and passes `--` as the text for an empty value. The flow
 * and node rows are left out by the caller instead.
 */
const Row = ({ title, value }: { title: string; value?: string }) => (
  <TitleValueRow title={title} value={value} empty="--" titleStyle={styles.label} valueStyle={styles.value} />
);

/**
 * `Number` accepts timestamps sent as strings and turns a missing time into NaN, so
 * `formatServerDate` has to cope with NaN here.
 */
const formatTime = (time?: Moment) => formatServerDate(Number(time), 'YYYY.MM.DD HH:mm', '');

/**
 * The seal covers 10 + 72 = 82 from the card's right edge. With `besideSeal`, the title ends at 16
 * + 70 = 86, which leaves a gap of 4. These values and the size of the seal's ring depend on each
 * other.
 */
const styles = StyleSheet.create({
  card: { marginTop: 12, marginHorizontal: 12, padding: 16, borderRadius: 4, backgroundColor: Colors.White },
  head: { flexDirection: 'row', alignItems: 'flex-start' },
  title: { flex: 1, minWidth: 0, fontSize: 16, lineHeight: 22, fontWeight: '500', color: Colors.Text },
  besideSeal: { marginRight: 70 },
  number: { marginTop: 6, fontSize: 12, color: Colors.Tip },
  divider: { marginVertical: 16 },
  rows: { gap: 8 },
  label: { width: 92, marginRight: 8, color: Colors.Label },
  value: { color: Colors.Text },
  applicant: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flex: 1, fontSize: 14, lineHeight: 22, color: Colors.Text },
  time: { fontSize: 12, color: Colors.Tip },
  seal: { position: 'absolute', top: 10, right: 10 },
});
