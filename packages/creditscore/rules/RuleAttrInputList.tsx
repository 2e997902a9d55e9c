/*
 * Renders one row for each attribute that the purchaser enters and reports edits as a new rule
 * detail. Entered values aren't stored here: an edit goes through `change` to the owner and comes
 * back through the props. Typed attributes are edited inside their row, while options and dates
 * open a modal that is rendered after the list. The only state of the list is the code of the
 * attribute whose modal is open.
 */
import { dateTime2PickerDateTime, formatPickerDateTime } from '@pelloq/look/picker-date';
import { DatePickerModal, PickerModal } from '@pelloq/ui-kit/picker';
import { Text } from '@pelloq/ui-kit/text';
import { type ComponentType, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../look';
import { ParamTypeEnum } from '../service/codes';
import type { RuleAttr, RuleDetail } from '../service/ruleRecords';
import { isEnteredByPurchaser, parseAttrOptions } from './attributes';
import { verificationValue } from './correctInput';
import { FormItemList } from './FormItemList';
import { createSelectFormItem } from './rows';
import { useRuleEngine } from './useRuleEngine';
import { ValidatedTextInput } from './ValidatedTextInput';

type RuleAttrInputListProps = { ruleDetail?: RuleDetail; onChangeRuleDetail: (detail: RuleDetail) => void };

/** Input fields for the values that the purchaser has to enter for a rule. */
export function RuleAttrInputList({ ruleDetail, onChangeRuleDetail }: RuleAttrInputListProps) {
  // Has to stay above the early return, because React needs the same hooks in the same order on
  // each render.
  const [openCode, setOpenCode] = useState<string>();
  const enteredAttrs = ruleDetail?.attrs?.filter(isEnteredByPurchaser) ?? [];
  if (!ruleDetail || enteredAttrs.length === 0) return null;

  // Maps over all attributes, not just the entered ones, so that the values the purchaser can't
  // edit stay in the detail. The detail and the edited attribute are copied rather than mutated,
  // and the other attributes keep their identity.
  const change = (attrCode: string) => (dynamicValue: string) =>
    onChangeRuleDetail({
      ...ruleDetail,
      attrs: ruleDetail.attrs?.map(attr => (attr.attrCode === attrCode ? { ...attr, dynamicValue } : attr)),
    });

  return (
    <>
      <FormItemList
        items={enteredAttrs.map(attr => {
          const { attrCode, attrName: title, attrMandatoryFlag: must, attrType, dynamicValue } = attr;
          if (typedInputTypes.includes(attrType)) {
            return {
              title,
              must,
              value: <AttrValueInput key={attrCode} attr={attr} onChangeValue={change(attrCode)} />,
            };
          }
          // A pull-down attribute stores the value of the option, so its label has to be looked up
          // for display. If the stored value matches no option, the row gets no chosen text. Other
          // types show the stored text as it is.
          const chosen = attrType === ParamTypeEnum._pullDown ? chosenOption(attr)?.label : dynamicValue;
          // Is `undefined` for a type without a picker, so such a row gets no action that would
          // open a modal.
          const open = pickers[attrType] && (() => setOpenCode(attrCode));
          return createSelectFormItem(title, must, chosen, open);
        })}
      />
      {enteredAttrs.map(attr => {
        // Needs the capital letter, because JSX treats lowercase names as built-in elements. Each
        // attribute with a picker has its own modal, and `openCode` decides which one is visible.
        const Picker = pickers[attr.attrType];
        return (
          Picker && (
            <Picker
              key={attr.attrCode}
              attr={attr}
              visible={attr.attrCode === openCode}
              onRequestClose={() => setOpenCode(undefined)}
              onChangeValue={change(attr.attrCode)}
            />
          )
        );
      })}
    </>
  );
}

type AttrInputProps = { attr: RuleAttr; onChangeValue: (text: string) => void };
type AttrPickerProps = AttrInputProps & { visible: boolean; onRequestClose: () => void };

const typedInputTypes: number[] = [
  ParamTypeEnum._integer,
  ParamTypeEnum._float,
  ParamTypeEnum._percentage,
  ParamTypeEnum._text,
];

/**
 * Connects a type with its modal. A further type needs just an entry here to get both the row
 * action and the modal. The components can be used above their definitions because function
 * declarations are hoisted.
 */
const pickers: Partial<Record<number, ComponentType<AttrPickerProps>>> = {
  [ParamTypeEnum._pullDown]: PullDownAttrPicker,
  [ParamTypeEnum._date]: DateAttrPicker,
};

/**
 * Compares as text, because `dynamicValue` is a string: a stored "2" finds an option whose value
 * is the number 2 as well as one with the string "2".
 */
const chosenOption = (attr: RuleAttr) =>
  parseAttrOptions(attr).find(({ value }) => String(value) === attr.dynamicValue);

function PullDownAttrPicker({ attr, onChangeValue, ...modal }: AttrPickerProps) {
  const chosen = chosenOption(attr);
  return (
    <PickerModal
      {...modal}
      title={attr.attrName}
      data={[parseAttrOptions(attr)]}
      cols={1}
      values={chosen && [chosen.value]}
      onConfirm={([value]) => {
        // Confirming without a selection can yield no value. The check keeps the word "undefined"
        // from being stored as the answer.
        if (value !== undefined) onChangeValue(String(value));
      }}
    />
  );
}

function DateAttrPicker({ attr, onChangeValue, ...modal }: AttrPickerProps) {
  return (
    <DatePickerModal
      {...modal}
      model="date"
      title={attr.attrName}
      // If no date has been entered, the picker starts with the current day, which it determines when it opens. A
      // default set here would be the day of the last render.
      datetime={attr.dynamicValue ? dateTime2PickerDateTime(attr.dynamicValue) : undefined}
      onConfirm={date => onChangeValue(formatPickerDateTime(date))}
    />
  );
}

function AttrValueInput({ attr, onChangeValue }: AttrInputProps) {
  const { calcAttrUnit } = useRuleEngine();
  const unit = calcAttrUnit(attr.attrUnit);
  return (
    <View style={styles.typed}>
      <ValidatedTextInput
        label={attr.attrName}
        value={attr.dynamicValue}
        accept={text => verificationValue(text, attr.attrType)}
        onChangeValue={onChangeValue}
        isNumber={attr.attrType !== ParamTypeEnum._text}
      />
      {unit !== '' && <Text style={styles.unit}>{unit}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  typed: { flexDirection: 'row', alignItems: 'center', gap: 6, paddingTop: 14 },
  unit: { fontSize: 15, lineHeight: 22, color: Colors.PrimaryFontColor },
});
