import { ShadowDefault } from '@pelloq/look/shadow';
import { CheckBox } from '@pelloq/ui-kit/checkbox';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../look';
import type { RuleRow } from '../service/ruleRecords';
import { FormItemList } from './FormItemList';
import { RuleForm } from './RuleForm';
import { RuleNameWithTip } from './rows';
import type { RuleCards } from './useRuleCards';

/** A rule to assess by: ticked and filled in where it stands. */
export function RuleItemCard({ rule, cards }: { rule: RuleRow; cards: RuleCards }) {
  const entry = cards.entryOf(rule);
  const name = <RuleNameWithTip ruleName={rule.ruleName} ruleComment={rule.ruleComment} />;

  return (
    <ShadowDefault style={styles.card} contentContainerStyle={styles.content}>
      <CheckBox
        aria-label={rule.ruleName}
        checked={entry.checked}
        iconCheckedColor={Colors.PrimaryColor}
        onChange={checked => cards.onChangeRuleItemChecked(rule, checked)}
        style={styles.check}
      />
      <View role="group" aria-label={rule.ruleName} style={styles.form}>
        <FormItemList
          items={[
            { title: '规则名称', value: name },
            { title: '评价维度', value: rule.dimension },
          ]}
        />
        <RuleForm
          judgement={entry}
          explain={entry.explain}
          uploads={cards.uploadsOf(rule)}
          isCard
          onChangeRuleDetail={detail => cards.onChangeRuleItemDynamicForm(rule, detail)}
          onChangeRuleScore={scores => cards.onChangeRuleItemScore(rule, scores)}
          onChangeExplain={explain => cards.onChangeRuleItemExplain(rule, explain)}
        />
      </View>
    </ShadowDefault>
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: 15, marginTop: 10 },
  content: { flexDirection: 'row', alignItems: 'flex-start' },
  check: { marginTop: 16, marginLeft: 12 },
  form: { flex: 1 },
});
