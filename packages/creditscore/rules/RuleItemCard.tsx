/*
 * Shows one rule as a card with a checkbox and the assessment form, based on the state that all
 * cards share. The entry of the card is looked up by rule id, and a state created from the rule
 * stands in until there is one. The handlers are wrapped to pass the rule along, so one set of
 * functions serves the whole list.
 */
import { ShadowDefault } from '@pelloq/look/shadow';
import { CheckBox } from '@pelloq/ui-kit/checkbox';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../look';
import type { RuleRow } from '../service/ruleRecords';
import { FormItemList } from './FormItemList';
import { RuleForm } from './RuleForm';
import { RuleNameWithTip } from './rows';
import { createRuleCardState, getRuleFiles, type RuleCardForms } from './useRuleCardForms';

/**
 * Card of a rule in an assessment form. The user selects the rule with a checkbox and fills in the form on the card.
 */
export function RuleItemCard({ rule, cards }: { rule: RuleRow; cards: RuleCardForms }) {
  // Use only these values in the render output. `cards` changes on every keystroke, so using it directly would
  // re-render all cards.
  const { entries, tickedId, uploads, onAddFile, onChangeRuleItemChecked } = cards;
  const { onChangeRuleItemDynamicForm, onChangeRuleItemScore, onChangeRuleItemExplain } = cards;
  // Can be `undefined`, which is why the form state has a fallback below and the comment is read
  // with `?.`.
  const entry = entries[rule.ruleId];
  const name = <RuleNameWithTip ruleName={rule.ruleName} ruleComment={rule.ruleComment} />;

  // `tickedId` holds a single id, so ticking is exclusive: if it is 7, the card of rule 7 is
  // checked and the card of rule 8 isn't.
  return (
    <ShadowDefault style={styles.card} contentContainerStyle={styles.content}>
      <CheckBox
        aria-label={rule.ruleName}
        checked={rule.ruleId === tickedId}
        iconCheckedColor={Colors.PrimaryColor}
        onChange={checked => onChangeRuleItemChecked(rule, checked)}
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
          formState={entry ?? createRuleCardState(rule)}
          explain={entry?.explain}
          uploads={{
            ...uploads,
            dataSource: getRuleFiles(rule, uploads.dataSource),
            // Like `dataSource`, this has to follow the spread to take precedence over the shared
            // value. It ties a new file to the rule of this card.
            onAdd: file => onAddFile(rule, file),
          }}
          isCard
          onChangeRuleDetail={detail => onChangeRuleItemDynamicForm(rule, detail)}
          onChangeRuleScore={scores => onChangeRuleItemScore(rule, scores)}
          onChangeExplain={explain => onChangeRuleItemExplain(rule, explain)}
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
