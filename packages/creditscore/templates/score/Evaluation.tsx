/*
 * Lets a user score the items of one evaluation and hands the result to `onSend`. Loaded items and
 * newly entered scores are merged on each render, and the merged list reaches the sections and
 * item rows through the context, so totals, tabs and fields all show the same values. The rows
 * report back through `setScore` and `setCanSubmit`. `ScoreInfoItem` has to remain the second
 * child of the scroll view, because `stickyHeaderIndices` pins the child at index 1.
 */
import { BottomActionBar } from '@pelloq/forms/bottom-action-bar';
import { KeyboardAwareScrollView } from '@pelloq/ui-kit/keyboard';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../../look';
import { SingleBottomActionBtn } from '../../look/bottom-buttons';
import { EvaluationEditContext, type ItemVisibility, SHOW_OWN_ITEMS } from './EvaluationEditContext';
import { ScoreEditListItem } from './ScoreEditListItem';
import type {
  TemplateItemDefinition,
  TemplateRatingItem,
  TemplateRatingRequest,
  TemplateRatingResult,
} from './scoreRecords';
import { BaseInfoItem, EvaluationInfoItem, ScoreInfoItem } from './sections';

type EvaluationProps = {
  detail: TemplateRatingResult;
  definitions: TemplateItemDefinition[];
  isOnlyView: boolean;
  isSending: boolean;
  onSend: (scores: TemplateRatingRequest) => void;
};

/** Details of an evaluation, and a form to score its items. */
export function Evaluation({ detail, definitions, isOnlyView, isSending, onSend }: EvaluationProps) {
  // Scores that the user has entered, by item ID. Stored separately, because the loaded items may be replaced after a
  // reload.
  const [entered, setEntered] = useState<Partial<Record<TemplateRatingItem['assessItemId'], number>>>({});
  const [shownType, setShownType] = useState<ItemVisibility>(SHOW_OWN_ITEMS);
  // Starts as false, so the confirm button stays disabled until a score field reports through the
  // context that the user has begun to use it.
  const [canSubmit, setCanSubmit] = useState(false);
  // `??` lets an entered 0 replace a loaded score: with 8 loaded and 0 entered, the item has 0,
  // and with nothing entered it keeps 8.
  const items = (detail.templateRatingResultItemResultVos ?? []).map(item => ({
    ...item,
    score: entered[item.assessItemId] ?? item.score,
  }));
  // Also the list that `submit` sends, whichever tab is open.
  const own = items.filter(({ canEvaluate }) => canEvaluate);

  function submit() {
    const { auditFlag, id, status } = detail;
    onSend({ auditFlag, id, status, templateRatingResultItemVos: own });
  }

  return (
    <EvaluationEditContext
      value={{
        detail,
        isOnlyView,
        currentEvaluationType: shownType,
        setCurrentEvaluationType: setShownType,
        currentScoreItem: items,
        // The updater form builds on the latest scores, so two changes before the next render
        // don't overwrite each other.
        setScore: ({ assessItemId }, score) => setEntered(before => ({ ...before, [assessItemId]: score })),
        getDefinition: ({ assessItemId }) => definitions.find(({ itemId }) => itemId === assessItemId),
        setCanSubmit,
      }}
    >
      <KeyboardAwareScrollView stickyHeaderIndices={[1]}>
        <View>
          <BaseInfoItem />
          <EvaluationInfoItem />
        </View>
        <ScoreInfoItem />
        <View style={styles.items}>
          {(shownType === SHOW_OWN_ITEMS ? own : items).map((item, index) => (
            <ScoreEditListItem key={item.assessItemId} data={item} index={index + 1} />
          ))}
        </View>
      </KeyboardAwareScrollView>
      <BottomActionBar>
        <SingleBottomActionBtn title="确认" disabled={!canSubmit} loading={isSending} onPress={submit} />
      </BottomActionBar>
    </EvaluationEditContext>
  );
}

const styles = StyleSheet.create({
  items: { backgroundColor: Colors.White },
});
