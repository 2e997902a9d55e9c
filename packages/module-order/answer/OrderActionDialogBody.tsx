/*
 * Renders the lines that identify an order and, if the caller passes a change callback, a picker
 * for the rejection reason. The picker offers preset reasons and a free text, keeps both in its
 * own state and reports the resulting reason on each change. The caller has to store what it
 * receives, because nothing is reported before the first change.
 */
import { Colors } from '@pelloq/look';
import { ActionSheet } from '@pelloq/ui-kit/action-sheet';
import { Icon } from '@pelloq/ui-kit/icon';
import { TextArea } from '@pelloq/ui-kit/input';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { OrderSummary } from '../records';

type OrderActionDialogBodyProps = {
  order: OrderSummary;
  /** Initially selected rejection reason. */
  reason?: string;
  /** Called whenever the user changes the rejection reason. Omit to hide the reason picker. */
  getSelectValue?: (reason: string) => void;
};

/** Content of the dialogs that confirm or reject an order: the order's number, name and purchaser. */
export const OrderActionDialogBody = ({ order, reason, getSelectValue }: OrderActionDialogBodyProps) => (
  <View style={styles.body}>
    <Text style={styles.line}>订单编号：{order.orderNoView || '-'}</Text>
    <Text style={styles.line}>订单名称：{order.orderName || '-'}</Text>
    <Text style={styles.line}>采购商：{order.orgName || '-'}</Text>
    {getSelectValue && <ReasonPicker initial={reason} onChange={getSelectValue} />}
  </View>
);

/** Option that lets the user type a reason of their own. */
const OTHER = '其它';
const reasons = ['无法补齐货物', '不是有效订单', '采购商已协商', OTHER];

type ReasonPickerProps = { initial?: string; onChange: (reason: string) => void };

function ReasonPicker({ initial = '', onChange }: ReasonPickerProps) {
  // An empty reason is not in the list and so counts as custom too; the extra check of initial on
  // the next line keeps the placeholder visible for it. A preset such as '不是有效订单' is selected as
  // it is, with an empty text. An unlisted '缺货' selects OTHER and fills the text area with '缺货'.
  const isCustom = !reasons.includes(initial);
  const [selected, setSelected] = useState(initial && isCustom ? OTHER : initial);
  const [text, setText] = useState(isCustom ? initial : '');

  function selectReason(reason: string) {
    setSelected(reason);
    // For OTHER, the typed text is reported and not the label. It is '' until the user types, and
    // a text typed earlier is reported again when the user switches to a preset and back.
    onChange(reason === OTHER ? text : reason);
  }

  return (
    <View style={styles.picker}>
      <Touchable
        style={styles.box}
        onPress={() =>
          ActionSheet.show({
            actions: reasons.map(reason => ({ children: reason, onPress: () => selectReason(reason) })),
          })
        }
      >
        <Text style={[styles.reason, !selected && styles.hint]}>{selected || '请选择具体原因'}</Text>
        <Icon name="icgeneral_arrow" size={14} color={Colors.PlaceholderTextColor} />
      </Touchable>
      {selected === OTHER && (
        <TextArea
          value={text}
          placeholder="请输入内容"
          onChangeValue={value => {
            // The state feeds the controlled text area, while the callback hands the same value to
            // the caller.
            setText(value);
            onChange(value);
          }}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  body: { gap: 6, paddingHorizontal: 20, paddingTop: 14, paddingBottom: 20 },
  line: { fontSize: 14, lineHeight: 21, color: Colors.PlaceholderTextColor },
  picker: { gap: 10, marginTop: 8 },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 40,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: Colors.DivideBorderColor,
  },
  reason: { flex: 1, fontSize: 14, color: Colors.PrimaryFontColor },
  hint: { color: Colors.PlaceholderTextColor },
});
