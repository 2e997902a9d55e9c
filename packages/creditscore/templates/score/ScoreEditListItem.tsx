/*
 * Shows one item of an evaluation with its definition and a field for its score. An editable item
 * whose definition has a fixed set of scores gets a picker; all others get a text field, which is
 * locked if the user may not edit. Both ways end in `enter`, which keeps the text locally for
 * display and passes the parsed number to the context. Using either field can also enable the
 * submit button of the surrounding form.
 */
import { PickerModal } from '@pelloq/ui-kit/picker';
import { LightBgTag } from '@pelloq/ui-kit/tag';
import { Text } from '@pelloq/ui-kit/text';
import { TextInput } from '@pelloq/ui-kit/text-input';
import { Toast } from '@pelloq/ui-kit/toast';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../../look';
import { CreditscoreIconFont } from '../../look/icons';
import { useEvaluationEditPage } from './EvaluationEditContext';
import type { TemplateRatingItem } from './scoreRecords';
import { correctScoreInput, parseScoreInput } from './typedScore';

type ScoreEditListItemProps = {
  data: TemplateRatingItem;
  /** Position of the item in the list, starting with 1. */
  index: number;
};

/**
 * Used as the placeholder of an empty text field and, with a prefix, as the message after a score
 * above the maximum.
 */
const hint = '输入0-满分之间的分数，支持两位小数';

export function ScoreEditListItem({ data: item, index }: ScoreEditListItemProps) {
  const { detail, getDefinition, setScore, setCanSubmit, isOnlyView } = useEvaluationEditPage();
  // Kept as text, because a number can't represent a half-typed score: "7." is passed on as 7, but
  // the field has to go on showing the point.
  const [entered, setEntered] = useState<string>();
  // Until the user enters something, a loaded score of 0 looks like a missing one: both give an
  // empty field. Afterwards the entered text wins, even if it is empty, because `??` only falls
  // back on undefined.
  const text = entered ?? (item.score ? String(item.score) : '');
  const definition = getDefinition(item);
  // Both conditions are needed: the item must be open to this user, and the screen must not be in
  // read-only mode.
  const canEdit = Boolean(item.canEvaluate) && !isOnlyView;

  // Typed text arrives here after `type` has corrected it, a picked option directly. Passing on
  // the number at each change keeps the total in the header up to date during typing.
  function enter(score: string) {
    setEntered(score);
    setScore(item, parseScoreInput(score));
  }

  function type(typed: string) {
    // An item without a weight has no upper limit. With a weight of 10 and "8.5" in the field,
    // typing "8.567" gives "8.56", "8.5a" leaves "8.5", and "12" gives undefined, which shows the
    // hint and empties the field.
    const accepted = correctScoreInput(typed, text, item.weight ?? Number.POSITIVE_INFINITY);
    if (accepted === undefined) Toast.info(`请${hint}`);
    enter(accepted ?? '');
  }

  return (
    <View style={styles.item}>
      <View style={styles.heading}>
        <Text style={styles.label}>评分项0{index}</Text>
        {typeof item.weight === 'number' && <LightBgTag title={`满分${item.weight}分`} color={Colors.AccentColor} />}
      </View>
      <Text style={styles.value}>{definition?.assessTemplateItemName}</Text>
      <Text style={styles.label}>说明</Text>
      <Text style={styles.value}>{definition?.assessTemplateItemDescription}</Text>
      <Text style={styles.label}>评价维度</Text>
      <Text style={styles.value}>{definition?.dimensionName}</Text>
      <Text style={styles.label}>得分</Text>
      {canEdit && definition?.fixedScore ? (
        <ScoreSelect
          score={text}
          options={definition.chooseScore?.split(',') ?? []}
          onOpen={() => setCanSubmit(true)}
          onChoose={enter}
        />
      ) : (
        <TextInput
          aria-label={`评分项0${index}得分`}
          value={text}
          editable={canEdit}
          clearVisible={false}
          keyboardType="decimal-pad"
          placeholder={canEdit ? hint : '--'}
          onFocus={() => {
            // Focus alone is enough to enable submitting, so scores that were already there can be
            // confirmed without changing them.
            if (canEdit && !isSettled(detail.status)) setCanSubmit(true);
          }}
          onChangeText={type}
          containerStyle={canEdit && styles.open}
          style={styles.field}
        />
      )}
    </View>
  );
}

/** Whether the evaluation has a status in which entering a score in a text field doesn't enable the submit button. */
const isSettled = (status?: number) => status === 10 || status === 30;

/**
 * An empty `score` means that nothing is selected and shows the prompt instead. The options come
 * from the comma-separated `chooseScore`: "5,8,10" becomes three entries, and a missing value
 * gives an empty list.
 */
type ScoreSelectProps = {
  score: string;
  options: string[];
  onOpen: () => void;
  onChoose: (score: string) => void;
};

/** Field to select a score from the ones that the template allows. */
function ScoreSelect({ score, options, onOpen, onChoose }: ScoreSelectProps) {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <Touchable
        onPress={() => {
          // Called when the picker opens, not when a score is confirmed, so submitting is enabled
          // even if the user closes the picker without choosing.
          onOpen();
          setOpen(true);
        }}
        style={[styles.open, styles.chosen]}
      >
        <Text style={[styles.score, !score && styles.unset]}>{score || '请选择'}</Text>
        <CreditscoreIconFont name="creditscore-arrow-right" size={14} color={Colors.PlaceholderTextColor} />
      </Touchable>
      <PickerModal
        visible={isOpen}
        data={options.map(option => ({ label: option, value: option }))}
        onRequestClose={() => setOpen(false)}
        onConfirm={([chosen]) => chosen !== undefined && onChoose(String(chosen))}
      />
    </>
  );
}

const styles = StyleSheet.create({
  item: { paddingHorizontal: 15, paddingVertical: 16, borderBottomWidth: 1, borderColor: Colors.DivideBorderColor },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  label: { fontSize: 14, lineHeight: 20, color: Colors.SecondaryFontColor },
  value: { marginTop: 4, marginBottom: 14, fontSize: 16, lineHeight: 22, color: Colors.PrimaryFontColor },
  field: { height: 40, fontSize: 16 },
  open: { marginTop: 6, paddingHorizontal: 12, borderRadius: 4, backgroundColor: Colors.PrimaryBgColor },
  chosen: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', height: 40 },
  score: { fontSize: 16, color: Colors.PrimaryFontColor },
  unset: { color: Colors.PlaceholderTextColor },
});
