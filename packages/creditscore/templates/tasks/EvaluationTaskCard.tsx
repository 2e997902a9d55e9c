/*
 * Shows one evaluation task as a card, with its status, key data and the actions that the status
 * allows. The status for the current user decides on the colour, the buttons and whether pressing
 * the card opens scoring or the read-only details. For tasks that await a rating, a countdown to
 * the deadline is added, and once it has run out, the action button turns into a label that does
 * nothing.
 */
import { formatServerDate } from '@pelloq/look/date';
import { RecordCard } from '@pelloq/records/record-card';
import { LightBgTag } from '@pelloq/ui-kit/tag';
import { Text } from '@pelloq/ui-kit/text';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../../look';
import { CardActionButton } from '../../look/CardActionButton';
import { CreditscoreIconFont } from '../../look/icons';
import { getEvaluationTaskDisplay, STATUS_AWAITING_RATING, TASK_TYPE_WITHOUT_PROJECT } from './taskRecords';
import { useRatingCountdown } from './useRatingCountdown';
import type { TaskWithDeadline } from './useTemplateTaskPager';

type EvaluationTaskCardProps = {
  data: TaskWithDeadline;
  /** Opens the task for scoring. */
  onPress: () => void;
  /** Opens the task in read-only mode. */
  onCheckDetail: () => void;
};

export function EvaluationTaskCard({ data: task, onPress, onCheckDetail }: EvaluationTaskCardProps) {
  const { color, action, hasDetail, opensFor } = getEvaluationTaskDisplay(task.statusForUser);
  const { completed, left: timeLeft } = useRatingCountdown(task.deadline);
  const isAwaitingRating = task.statusForUser === STATUS_AWAITING_RATING;
  // Only a task that still awaits its rating can be shown as expired; one with any other status
  // keeps its normal action even if the deadline has passed.
  const shownAction = isAwaitingRating && completed ? EXPIRED : action;
  const day = (date?: string) => formatServerDate(date, 'yyyy-MM-dd');

  return (
    <RecordCard
      title={task.title}
      tag={<LightBgTag title={task.statusForUserName ?? ''} color={color} />}
      rows={[
        ['所属组织', task.organizationName],
        ['被评组织', task.ratingOrganizationName],
        ['品类', task.categoryName],
        ['分供方', task.supplierName],
        task.taskType !== TASK_TYPE_WITHOUT_PROJECT && ['项目', task.projectName],
        ['评价周期', `${day(task.cycleStart)} ~ ${day(task.cycleEnd)}`],
        ['发起人', task.originatorName],
        ['评分', task.ratingScore],
      ]}
      empty="--"
      onPress={opensFor === 'scoring' ? onPress : onCheckDetail}
    >
      {isAwaitingRating && timeLeft && <TimeLeft {...timeLeft} />}
      {shownAction && <CardActionButton title={shownAction} onPress={shownAction === EXPIRED ? undefined : onPress} />}
      {hasDetail && <CardActionButton title="查看详情" onPress={onCheckDetail} />}
    </RecordCard>
  );
}

/**
 * Serves as button text and as marker: the card compares the shown action with it to leave out the
 * press handler.
 */
const EXPIRED = '已超时';

/**
 * Shows whole days and the remaining hours, such as 剩余2天5小时 for 2 and 5, with only the numbers in
 * the warning colour.
 */
const TimeLeft = ({ days, hours }: { days: number; hours: number }) => (
  <View style={styles.left}>
    <CreditscoreIconFont name="creditscore-list_time" size={13} color={Colors.PlaceholderTextColor} />
    <Text style={styles.leftText}>
      剩余<Text style={styles.number}>{days}</Text>天<Text style={styles.number}>{hours}</Text>小时
    </Text>
  </View>
);

/**
 * The automatic right margin of `left` keeps the countdown at the start of its row and moves the
 * buttons after it to the end.
 */
const styles = StyleSheet.create({
  left: { flexDirection: 'row', alignItems: 'center', gap: 4, marginRight: 'auto' },
  leftText: { fontSize: 12, color: Colors.PrimaryFontColor },
  number: { color: Colors.DangerColor },
});
