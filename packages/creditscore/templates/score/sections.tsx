/*
 * Renders the read-only parts above the item list: the parties involved, the evaluation's details
 * and the score summary with its tabs. Each section takes its data from `useEvaluationEditPage`
 * instead of props, so it has to be rendered within an `EvaluationEditContext`. The first two show
 * the loaded record, while the summary follows the scores as they are entered and sets which items
 * the list below displays.
 */
import { formatServerDate } from '@pelloq/look/date';
import { TitleValueRow } from '@pelloq/look/title-value-row';
import { LightBgTag } from '@pelloq/ui-kit/tag';
import { Text } from '@pelloq/ui-kit/text';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../../look';
import { UnderlinedTabBar } from '../../look/UnderlinedTabBar';
import { CollapsibleCard } from '../../records/CollapsibleCard';
import { TASK_TYPE_WITHOUT_PROJECT } from '../tasks/taskRecords';
import { SHOW_ALL_ITEMS, SHOW_OWN_ITEMS, useEvaluationEditPage } from './EvaluationEditContext';
import { formatTotalScore } from './typedScore';

export function BaseInfoItem() {
  const { detail } = useEvaluationEditPage();
  return (
    <View style={styles.section}>
      <TitleValueRow {...line} title="分供方名称" value={detail.supplierName} />
      <TitleValueRow {...line} title="所属组织" value={detail.organizationName} />
      <TitleValueRow {...line} title="被评组织" value={detail.ratingOrganizationName} />
      <TitleValueRow {...line} title="品类" value={detail.categoryName} />
    </View>
  );
}

/**
 * The project row is left out for tasks of the type without a project; a missing `taskType` still
 * shows it. `ratingScore` comes from the loaded record, so it doesn't change while the user enters
 * scores, and a value of 0 is passed on as undefined, like a missing one.
 */
export function EvaluationInfoItem() {
  const { detail } = useEvaluationEditPage();
  // Limits the two ends of the period to the day, whereas the rating date further down uses the
  // default format.
  const day = (date?: string) => formatServerDate(date, 'yyyy-MM-dd');

  return (
    <CollapsibleCard title="评价信息">
      <View style={styles.rows}>
        {detail.taskType !== TASK_TYPE_WITHOUT_PROJECT && (
          <TitleValueRow {...line} title="项目名称" value={detail.projectName} />
        )}
        <TitleValueRow {...line} title="分供方来源" value={detail.supplierSource} />
        <TitleValueRow {...line} title="评价周期" value={`${day(detail.cycleStart)} ~ ${day(detail.cycleEnd)}`} />
        <TitleValueRow {...line} title="考评得分" value={detail.ratingScore || undefined} />
        <TitleValueRow {...line} title="评价人" value={detail.ratingUser} />
        <TitleValueRow {...line} title="评价时间" value={formatServerDate(detail.ratingDate)} />
      </View>
    </CollapsibleCard>
  );
}

/** Shows the total score, and tabs to switch between the user's own items and all items. */
export function ScoreInfoItem() {
  // Both totals cover all items, whichever tab is active, and count a missing score or weight as
  // 0. The current total is formatted because adding decimals can leave a long tail: 0.1 + 0.2 is
  // shown as 0.30, while 7.5 stays 7.5.
  const { currentScoreItem, currentScore, evaluationTotalScore, currentEvaluationType, setCurrentEvaluationType } =
    useEvaluationEditPage();
  // Uses the same test as the filter in `Evaluation`, so the number on the tab matches the items
  // listed under it.
  const ownCount = currentScoreItem.filter(({ canEvaluate }) => canEvaluate).length;

  return (
    <View style={styles.summary}>
      <View style={styles.total}>
        <Text style={styles.title}>打分明细：总分{formatTotalScore(currentScore)}分</Text>
        <LightBgTag title={`满分${evaluationTotalScore}分`} color={Colors.AccentColor} />
      </View>
      <UnderlinedTabBar
        tabs={[
          { key: SHOW_OWN_ITEMS, title: `待我评价(${ownCount})` },
          { key: SHOW_ALL_ITEMS, title: `全部评价(${currentScoreItem.length})` },
        ]}
        activeKey={currentEvaluationType}
        onChange={setCurrentEvaluationType}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  rows: { gap: 10, paddingHorizontal: 15, paddingBottom: 5 },
  section: { gap: 10, marginBottom: 10, padding: 15, backgroundColor: Colors.White },
  label: { width: 90, marginRight: 12, fontSize: 15, color: Colors.PrimaryFontColor },
  value: { fontSize: 15, color: Colors.SecondaryFontColor },
  title: { fontSize: 17, fontWeight: 'bold', color: Colors.PrimaryFontColor },
  summary: {
    paddingHorizontal: 15,
    paddingTop: 15,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.DivideBorderColor,
    backgroundColor: Colors.White,
  },
  total: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});

/**
 * Props shared by the rows of the first two sections. Has to stay below `styles`, which it reads
 * as soon as the module loads; the components above may refer to it because they only do so when
 * rendering.
 */
const line = { empty: '--', titleStyle: styles.label, valueStyle: styles.value };
