import { formatMoment } from '@pelloq/business/date';
import { TitleValueRow } from '@pelloq/business/title-value-row';
import { LightBgTag } from '@pelloq/ui-kit/tag';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CreditscoreIconFont } from '../../icons';
import { Colors } from '../../look';
import { WITHOUT_PROJECT } from '../tasks/taskRecords';
import { ALL_ITEMS, OWN_ITEMS, useEvaluationEditPage } from './EvaluationEditContext';
import { totalText } from './typedScore';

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

export function EvaluationInfoItem() {
  const { detail } = useEvaluationEditPage();
  const [isOpen, setOpen] = useState(true);
  const day = (date?: string) => formatMoment(date, 'yyyy-MM-dd');

  return (
    <View style={styles.section}>
      <View style={styles.header}>
        <Text style={styles.title}>评价信息</Text>
        <Touchable aria-expanded={isOpen} hitSlop={12} onPress={() => setOpen(!isOpen)} style={styles.toggle}>
          <Text style={styles.toggleText}>{isOpen ? '收起信息' : '展开信息'}</Text>
          <View style={isOpen && styles.upwards}>
            <CreditscoreIconFont name="creditscore-arrow-down" size={12} color={Colors.PlaceholderTextColor} />
          </View>
        </Touchable>
      </View>
      {isOpen && (
        <>
          {detail.taskType !== WITHOUT_PROJECT && (
            <TitleValueRow {...line} title="项目名称" value={detail.projectName} />
          )}
          <TitleValueRow {...line} title="分供方来源" value={detail.supplierSource} />
          <TitleValueRow {...line} title="评价周期" value={`${day(detail.cycleStart)} ~ ${day(detail.cycleEnd)}`} />
          <TitleValueRow {...line} title="考评得分" value={detail.ratingScore || undefined} />
          <TitleValueRow {...line} title="评价人" value={detail.ratingUser} />
          <TitleValueRow {...line} title="评价时间" value={formatMoment(detail.ratingDate)} />
        </>
      )}
    </View>
  );
}

/** The marks so far, and the choice between the user's own items and all. */
export function ScoreInfoItem() {
  const { currentScoreItem, currentScore, evaluationTotalScore, currentEvaluationType, setCurrentEvaluationType } =
    useEvaluationEditPage();
  const tabs = [
    { type: OWN_ITEMS, name: '待我评价', count: currentScoreItem.filter(({ canEvaluate }) => canEvaluate).length },
    { type: ALL_ITEMS, name: '全部评价', count: currentScoreItem.length },
  ] as const;

  return (
    <View style={styles.summary}>
      <View style={styles.total}>
        <Text style={styles.title}>打分明细：总分{totalText(currentScore)}分</Text>
        <LightBgTag title={`满分${evaluationTotalScore}分`} color="#FF8820" />
      </View>
      <View role="tablist" style={styles.tabs}>
        {tabs.map(({ type, name, count }) => {
          const isShown = type === currentEvaluationType;
          return (
            <Touchable
              key={type}
              role="tab"
              aria-selected={isShown}
              hitSlop={6}
              onPress={() => setCurrentEvaluationType(type)}
              style={styles.tab}
            >
              <Text style={[styles.tabText, isShown && styles.shownTab]}>{`${name}(${count})`}</Text>
              <View style={[styles.underline, isShown && styles.shownUnderline]} />
            </Touchable>
          );
        })}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 10, marginBottom: 10, padding: 15, backgroundColor: Colors.White },
  label: { width: 90, marginRight: 12, fontSize: 15, color: Colors.PrimaryFontColor },
  value: { fontSize: 15, color: '#65686F' },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { fontSize: 17, fontWeight: '500', color: Colors.PrimaryFontColor },
  toggle: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  toggleText: { fontSize: 13, color: Colors.PlaceholderTextColor },
  upwards: { transform: [{ rotate: '180deg' }] },
  summary: {
    paddingHorizontal: 15,
    paddingTop: 15,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.DivideBorderColor,
    backgroundColor: Colors.White,
  },
  total: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  tabs: { flexDirection: 'row', gap: 32, marginTop: 14 },
  tab: { alignItems: 'center', gap: 8 },
  tabText: { fontSize: 14, color: Colors.PlaceholderTextColor },
  shownTab: { fontWeight: '500', color: Colors.LinkColor },
  underline: { width: 20, height: 2, borderRadius: 1 },
  shownUnderline: { backgroundColor: Colors.LinkColor },
});

const line = { empty: '--', titleStyle: styles.label, valueStyle: styles.value };
