import { formatMoment } from '@pelloq/business/date';
import { TaggedTitle } from '@pelloq/business/tagged-title';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { Pressable, StyleSheet, View } from 'react-native';
import { Colors } from '../../look';
import { CreditscoreIconFont } from '../../look/icons';
import { AssessInfoRow, CardButton, RecordCard } from '../../look/RecordCard';
import { AWAITS_RATING, taskLook, WITHOUT_PROJECT } from './taskRecords';
import { useRatingCountdown } from './useRatingCountdown';
import type { DatedTask } from './useTemplateTaskPager';

type EvaluationTaskCardProps = {
  data: DatedTask;
  /** Opens the task for scoring. */
  onPress: () => void;
  /** Opens it for viewing. */
  onCheckDetail: () => void;
};

export function EvaluationTaskCard({ data: task, onPress, onCheckDetail }: EvaluationTaskCardProps) {
  const { color, action, hasDetail, opensFor } = taskLook(task.statusForUser);
  const { completed, left } = useRatingCountdown(task.deadline);
  const isAwaited = task.statusForUser === AWAITS_RATING;
  const status = task.statusForUserName ?? '';
  const shownAction = isAwaited && completed ? '已超时' : action;
  const open = opensFor === 'scoring' ? onPress : onCheckDetail;
  const day = (date?: string) => formatMoment(date, 'yyyy-MM-dd');

  return (
    <RecordCard style={styles.card}>
      <Touchable onPress={open} style={styles.task}>
        <View style={styles.heading}>
          <TaggedTitle title={task.title || '--'} tags={[{ text: status, width: status.length * 12 + 14, color }]} />
        </View>
        <AssessInfoRow title="所属组织" value={task.organizationName} />
        <AssessInfoRow title="被评组织" value={task.ratingOrganizationName} />
        <AssessInfoRow title="品类" value={task.categoryName} />
        <AssessInfoRow title="分供方" value={task.supplierName} />
        {task.taskType !== WITHOUT_PROJECT && <AssessInfoRow title="项目" value={task.projectName} />}
        <AssessInfoRow title="评价周期" value={`${day(task.cycleStart)} ~ ${day(task.cycleEnd)}`} />
        <AssessInfoRow title="发起人" value={task.originatorName} />
        <AssessInfoRow title="评分" value={task.ratingScore} />
      </Touchable>
      <View style={styles.footer}>
        <Pressable accessible={false} onPress={open} style={styles.rest}>
          {isAwaited && left && <TimeLeft {...left} />}
        </Pressable>
        {shownAction === '已超时' && (
          <View style={styles.over}>
            <Text style={styles.overText}>已超时</Text>
          </View>
        )}
        {shownAction && shownAction !== '已超时' && <CardButton title={shownAction} onPress={onPress} />}
        {hasDetail && <CardButton title="查看详情" onPress={onCheckDetail} />}
      </View>
    </RecordCard>
  );
}

const TimeLeft = ({ days, hours }: { days: number; hours: number }) => (
  <View style={styles.left}>
    <CreditscoreIconFont name="creditscore-list_time" size={13} color={Colors.PlaceholderTextColor} />
    <Text style={styles.leftText}>
      剩余<Text style={styles.number}>{days}</Text>天<Text style={styles.number}>{hours}</Text>小时
    </Text>
  </View>
);

const styles = StyleSheet.create({
  // A press anywhere but on the buttons opens the task.
  card: { padding: 0 },
  task: { paddingHorizontal: 14, paddingTop: 14 },
  heading: {
    marginBottom: 2,
    paddingBottom: 10,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.DivideBorderColor,
  },
  footer: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingRight: 14 },
  rest: { flexGrow: 1, justifyContent: 'center', minHeight: 54, paddingLeft: 14 },
  left: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  leftText: { fontSize: 12, color: Colors.PrimaryFontColor },
  number: { color: Colors.DangerColor },
  over: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 80,
    height: 30,
    borderWidth: 1,
    borderRadius: 15,
    borderColor: Colors.DisabledColor,
  },
  overText: { fontSize: 13, color: Colors.PlaceholderTextColor },
});
