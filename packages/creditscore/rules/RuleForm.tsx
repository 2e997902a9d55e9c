/*
 * Stacks the parts of an assessment form and shows the progress of the scoring between them.
 * Values come in through the props and edits leave through the change handlers, so the form itself
 * stores nothing. While `isScoring` is true, a loading row replaces the score and the warning is
 * held back. Attachments and comment appear only once there is a `ruleDetail`.
 */
import { ActivityIndicator, useDelayedSpinner } from '@pelloq/ui-kit/loading';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../look';
import type { RuleDetail, RuleScore } from '../service/ruleRecords';
import { RuleAttachmentPicker, type Uploads } from './attachments';
import { ExplainSection } from './ExplainSection';
import { FormItemList } from './FormItemList';
import { RuleAttrInputList } from './RuleAttrInputList';
import { RuleScoreBlock } from './RuleScoreBlock';
import type { RuleFormState } from './useRuleScoring';

type RuleFormProps = {
  /**
   * `warning` and `retry` work together: the warning is plain text by itself and can be pressed
   * only if `retry` is set.
   */
  formState: RuleFormState;
  explain?: string;
  uploads: Uploads;
  onChangeRuleDetail: (detail: RuleDetail) => void;
  onChangeRuleScore: (scores: RuleScore[]) => void;
  onChangeExplain: (text: string) => void;
  /** Whether the form is part of a card in a list of rules. */
  isCard?: boolean;
};

/** Form to assess a supplier by one rule: required values, score, attachments and comment. */
export const RuleForm = ({
  formState: { ruleDetail, ruleScore, warning, retry, isScoring },
  explain,
  uploads,
  onChangeRuleDetail,
  onChangeRuleScore,
  onChangeExplain,
  isCard = false,
}: RuleFormProps) => (
  <>
    <RuleAttrInputList ruleDetail={ruleDetail} onChangeRuleDetail={onChangeRuleDetail} />
    {warning && !isScoring && (
      <Touchable disabled={!retry} onPress={retry} style={styles.warning}>
        <Text style={styles.warningText}>
          {warning}
          {retry && <Text style={styles.retry}>{'  点击重试'}</Text>}
        </Text>
      </Touchable>
    )}
    {isScoring ? (
      // Hides the previous score, which doesn't match the new values.
      <FormItemList items={[{ title: ruleDetail ? '规则得分' : '评价规则', value: <ScoreLoading /> }]} />
    ) : (
      <RuleScoreBlock ruleScore={ruleScore} onChangeRuleScore={onChangeRuleScore} />
    )}
    {ruleDetail && (
      <>
        <RuleAttachmentPicker uploads={uploads} isCard={isCard} />
        <ExplainSection value={explain} onChangeValue={onChangeExplain} />
      </>
    )}
  </>
);

/**
 * The fixed height reserves the space of the row while the delayed spinner isn't drawn yet, so the
 * content below doesn't jump when it appears. As a separate component it mounts when scoring
 * starts, which gives the hook a fresh state.
 */
const ScoreLoading = () => (
  <View style={styles.loading}>{useDelayedSpinner() && <ActivityIndicator color={Colors.PrimaryColor} />}</View>
);

const styles = StyleSheet.create({
  loading: { alignItems: 'flex-end', height: 36, paddingTop: 15 },
  warning: { marginHorizontal: 15, paddingVertical: 12 },
  warningText: { fontSize: 14, lineHeight: 20, color: Colors.WarningColor },
  retry: { color: Colors.LinkColor },
});
