import { dateTime2PickerDateTime, formatPickerDateTime } from '@pelloq/business/picker-date';
import { DatePickerModal, PickerModal } from '@pelloq/ui-kit/picker';
import { Text } from '@pelloq/ui-kit/text';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../look';
import { ParamTypeEnum } from '../service/codes';
import type { RuleAttr, RuleDetail } from '../service/ruleRecords';
import { isEntered, optionsOf } from './attributes';
import { FormItemList } from './FormItemList';
import { SelectValueRow } from './rows';
import { TypedValue } from './TypedValue';
import { verificationValue } from './typedValues';
import { useRuleEngine } from './useRuleEngine';

type RuleAttrInputListProps = { ruleDetail?: RuleDetail; onChangeRuleDetail: (detail: RuleDetail) => void };

/** What the purchaser enters for a rule. */
export function RuleAttrInputList({ ruleDetail, onChangeRuleDetail }: RuleAttrInputListProps) {
  const entered = ruleDetail?.attrs?.filter(isEntered) ?? [];
  if (!ruleDetail || entered.length === 0) return null;

  const change = (attrCode: string, dynamicValue: string) =>
    onChangeRuleDetail({
      ...ruleDetail,
      attrs: ruleDetail.attrs?.map(attr => (attr.attrCode === attrCode ? { ...attr, dynamicValue } : attr)),
    });

  return (
    <FormItemList
      items={entered.map(attr => ({
        must: attr.attrMandatoryFlag,
        title: attr.attrName,
        value: <AttrInput key={attr.attrCode} attr={attr} onChangeValue={text => change(attr.attrCode, text)} />,
      }))}
    />
  );
}

type AttrInputProps = { attr: RuleAttr; onChangeValue: (text: string) => void };

const typed: number[] = [ParamTypeEnum._integer, ParamTypeEnum._float, ParamTypeEnum._percentage, ParamTypeEnum._text];

function AttrInput(props: AttrInputProps) {
  const { attrType, dynamicValue } = props.attr;
  if (attrType === ParamTypeEnum._pullDown) return <PullDownAttrPicker {...props} />;
  if (attrType === ParamTypeEnum._date) return <DateAttrPicker {...props} />;
  return typed.includes(attrType) ? <AttrValueInput {...props} /> : <SelectValueRow value={dynamicValue} />;
}

function PullDownAttrPicker({ attr, onChangeValue }: AttrInputProps) {
  const [isOpen, setIsOpen] = useState(false);
  const options = optionsOf(attr);
  const chosen = options.find(({ value }) => String(value) === attr.dynamicValue);
  const close = () => setIsOpen(false);

  return (
    <>
      <SelectValueRow label={attr.attrName} value={chosen?.label} onPress={() => setIsOpen(true)} />
      <PickerModal
        visible={isOpen}
        title={attr.attrName}
        data={[options]}
        cols={1}
        values={chosen && [chosen.value]}
        onRequestClose={close}
        onConfirm={([value]) => {
          if (value !== undefined) onChangeValue(String(value));
        }}
      />
    </>
  );
}

function DateAttrPicker({ attr, onChangeValue }: AttrInputProps) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <SelectValueRow label={attr.attrName} value={attr.dynamicValue} onPress={() => setIsOpen(true)} />
      <DatePickerModal
        model="date"
        visible={isOpen}
        title={attr.attrName}
        datetime={dateTime2PickerDateTime(attr.dynamicValue)}
        onRequestClose={() => setIsOpen(false)}
        onConfirm={date => onChangeValue(formatPickerDateTime(date))}
      />
    </>
  );
}

function AttrValueInput({ attr, onChangeValue }: AttrInputProps) {
  const { calcAttrUnit } = useRuleEngine();
  const unit = calcAttrUnit(attr.attrUnit);
  return (
    <View style={styles.typed}>
      <TypedValue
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
