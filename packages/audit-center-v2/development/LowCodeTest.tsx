/*
 * Renders a sample low-code page in the approval viewer and shows what can be read back from it.
 * The viewer handle arrives through the ref and is kept in state, so its arrival triggers the
 * effect that fills in the read-only field. The button validates the page first and reads its
 * values only if that succeeds.
 */
import { AppButton } from '@pelloq/forms/app-button';
import type { PageSchema } from '@pelloq/low-code-core';
import type { ViewerHandle } from '@pelloq/page-viewer';
import { Text } from '@pelloq/ui-kit/text';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ApprovalViewer } from '../bill/ApprovalViewer';
import { Colors } from '../colors';

/**
 * The read-only field can only get its value from code, while the amount is required and starts
 * empty, so both filling in and validation can be tried.
 */
const page: PageSchema = {
  id: 'Page',
  component: 'Page',
  children: [
    {
      id: 'sample',
      component: 'Input',
      props: { fieldName: 'sample', label: '合同名称', labelPos: 'row', status: 'readonly' },
    },
    {
      id: 'amount',
      component: 'InputNumber',
      props: {
        fieldName: 'amount',
        label: '合同金额',
        labelPos: 'row',
        required: true,
        validate: [{ type: 'notNull', isChecked: true }],
      },
    },
  ],
};

/** Test screen that fills in, validates and reads the fields of a low-code page. */
export function LowCodeTest() {
  // State rather than a ref object, because the effect has to run again once the handle is there.
  const [viewer, setViewer] = useState<ViewerHandle | null>(null);
  const [values, setValues] = useState<unknown>();
  useEffect(() => viewer?.setFormData({ sample: { value: '武汉光谷科创中心项目螺纹钢采购合同' } }), [viewer]);

  // A failed check stores undefined, which clears the values displayed by an earlier successful
  // read.
  const read = () => setValues(viewer?.checker.fetchAllCheck() ? viewer.getFormData() : undefined);

  return (
    <View style={styles.page}>
      <ApprovalViewer ref={setViewer} schema={page} />
      <View style={styles.button}>
        <AppButton text="校验并读取" onPress={read} />
      </View>
      <Text style={styles.values}>{JSON.stringify(values, null, 2)}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, padding: 16, backgroundColor: Colors.White },
  button: { flexDirection: 'row', marginVertical: 16 },
  values: { fontSize: 13, lineHeight: 20, color: Colors.Label },
});
