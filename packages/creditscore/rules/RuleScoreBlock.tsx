/*
 * Shows the score that `calcScore` picks from the score rows of a rule and, depending on its type,
 * an input for the user's own score. A range gets a text field and an option list gets radio
 * chips, while other types show just the calculated value. Both inputs report text to `change`,
 * which uses `updateRuleScore` to build the list for the owner. The entered score then returns as
 * `dynamicValue`.
 */
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../look';
import { CreditscoreIconFont } from '../look/icons';
import { ParamScoreTypeEnum } from '../service/codes';
import type { RuleScore } from '../service/ruleRecords';
import { correctScoreInputForRange } from './correctInput';
import { FormItemList, FormItemTitle } from './FormItemList';
import { calcScore, updateRuleScore } from './score';
import { ValidatedTextInput } from './ValidatedTextInput';

type RuleScoreBlockProps = { ruleScore?: RuleScore[]; onChangeRuleScore: (scores: RuleScore[]) => void };

/** Shows the calculated score of a rule. If the rule allows several scores, the user selects or enters one. */
export function RuleScoreBlock({ ruleScore, onChangeRuleScore }: RuleScoreBlockProps) {
  const row = calcScore(ruleScore);
  if (!ruleScore || !row) return null;

  // `value` is what the rule yields and `dynamicValue` what the user has entered. For a range or
  // an option list, `value` describes the permitted scores, so the calculated row shows the whole
  // range or list instead of a single number.
  const { typeCode, value = '', dynamicValue } = row;
  const change = (score: string) => onChangeRuleScore(updateRuleScore(ruleScore, score));
  const calculatedRow = { title: '规则得分', value: String(value) };

  if (typeCode === ParamScoreTypeEnum.range) {
    const field = <RangeScoreInput value={dynamicValue} range={String(value)} onChangeValue={change} />;
    return <FormItemList items={[calculatedRow, { must: true, title: '评价得分', value: field }]} />;
  }
  return (
    <>
      <FormItemList items={[calculatedRow]} />
      {typeCode === ParamScoreTypeEnum.option && (
        <View style={styles.options}>
          <FormItemTitle must title="评价得分" />
          <OptionScoreChips data={String(value)} value={dynamicValue} onChangeValue={change} />
        </View>
      )}
    </>
  );
}

type ScoreInputProps = { value?: string; onChangeValue: (score: string) => void };

/**
 * Uses the range text twice: as a hint in the placeholder and as the limit passed to
 * `correctScoreInputForRange` with the typed text.
 */
const RangeScoreInput = ({ range, value, onChangeValue }: ScoreInputProps & { range: string }) => (
  <View style={styles.range}>
    <ValidatedTextInput
      label="评价得分"
      isNumber
      value={value}
      placeholder={`请输入${range}的评分`}
      accept={text => correctScoreInputForRange(text, range)}
      onChangeValue={onChangeValue}
    />
  </View>
);

/**
 * Expects the scores separated by commas: "0,5,10" gives three chips, and pressing the second one
 * reports "5". The parts aren't trimmed and also serve as React keys, so they have to be distinct.
 */
const OptionScoreChips = ({ data, value, onChangeValue }: ScoreInputProps & { data: string }) => (
  <View role="radiogroup" style={styles.chips}>
    {data.split(',').map(score => {
      // Compares the exact text: a value of "5" marks the chip "5" but not "5.0". No chip is
      // marked while the value is `undefined`.
      const isChosen = score === value;
      return (
        <Touchable
          key={score}
          role="radio"
          aria-checked={isChosen}
          onPress={() => onChangeValue(score)}
          style={styles.chip}
        >
          <CreditscoreIconFont
            name={isChosen ? 'creditscore-checkbox_selected' : 'creditscore-checkbox_unselected'}
            size={24}
            color={isChosen ? Colors.PrimaryColor : Colors.DisabledColor}
          />
          <Text style={styles.chipText}>{score}</Text>
        </Touchable>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  options: { marginHorizontal: 15 },
  range: { paddingTop: 14 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 24, rowGap: 4, paddingVertical: 8 },
  chip: { flexDirection: 'row', alignItems: 'center', gap: 6, minWidth: 64, paddingVertical: 6 },
  chipText: { fontSize: 15, color: Colors.SecondaryFontColor },
});
