/*
 * Menu for opening the approval screens by hand during development. The cells push their screens
 * directly, those about an existing approval with one fixed sample instance. The form at the
 * bottom collects its text inputs in one state object, from which `launch` builds the parameters
 * of the launch screen.
 */
import { AppButton } from '@pelloq/forms/app-button';
import { Cell } from '@pelloq/ui-kit/cell';
import { KeyboardAwareScrollView } from '@pelloq/ui-kit/keyboard';
import { TextInput } from '@pelloq/ui-kit/text-input';
import { Toast } from '@pelloq/ui-kit/toast';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../colors';
import type { ApprovalScreenProps } from '../routes';
import { useAuditCurrentUser } from '../session';

/**
 * Shared by the cells that need an existing approval, so changing the ID here redirects all of
 * them.
 */
const sampleInstance = { processInstanceId: '70001' };

/**
 * Pairs of state key and placeholder. The names must match the keys of `values`; `as const` keeps
 * them as literal types, so that `values[name]` is type-checked.
 */
const fields = [
  ['orgCode', '组织编码'],
  ['businessSysNo', '业务id'],
  ['nodeCode', '审批节点code'],
  ['formData', 'formData'],
] as const;

/**
 * Test screen with links to all approval screens. Only opens if a navigation command, such as a link, opens the
 * approval center without naming a screen.
 */
export function TestPage({ navigation }: ApprovalScreenProps<'TestPage'>) {
  useAuditCurrentUser(true);
  // All inputs start as empty strings, so an input left blank is '' and not undefined. `launch`
  // has to account for that.
  const [values, setValues] = useState({ orgCode: '', businessSysNo: '', nodeCode: '', formData: '' });

  // Needs a node code and a business ID; the organization and the form data are optional.
  function launch() {
    // Takes the form data out of the other parameters, because it is text here and has to be
    // passed on parsed, under the name `orgFormData`.
    const { formData, ...params } = values;
    if (!params.nodeCode || !params.businessSysNo) return Toast.fail('请输入参数');
    try {
      // A blank organization must become undefined: the launch screen falls back to the user's own
      // organization with `??`, which would keep ''. The arguments are evaluated before the call,
      // so if parsing throws, no screen is pushed.
      navigation.push('ApprovalLaunchFlowScreen', {
        ...params,
        orgCode: params.orgCode || undefined,
        orgFormData: formData ? JSON.parse(formData) : undefined,
      });
    } catch {
      // Reached, for example, with the input {a:1}, which `JSON.parse` refuses because the key has
      // no quotes.
      Toast.fail('formData 不是有效的 JSON');
    }
  }

  return (
    <KeyboardAwareScrollView style={styles.page}>
      <Cell title="审批记录" onPress={() => navigation.push('ApprovalListScreen')} />
      <Cell title="审批详情" onPress={() => navigation.push('ApprovalDetailScreen', sampleInstance)} />
      <Cell title="抄送审批" onPress={() => navigation.push('ApprovalCCScreen', sampleInstance)} />
      <Cell title="审批" onPress={() => navigation.push('ApprovalAgreeScreen', { ...sampleInstance, agree: true })} />
      <Cell title="审批驳回" onPress={() => navigation.push('ApprovalRejectScreen', sampleInstance)} />
      <Cell title="转交审批" onPress={() => navigation.push('ApprovalForwardScreen', sampleInstance)} />
      <Cell title="加签审批" onPress={() => navigation.push('ApprovalCountersignScreen', sampleInstance)} />
      <Cell title="成员搜索" onPress={() => navigation.push('ApprovalMemberSearchScreen')} />
      <Cell title="LowCodeTest" onPress={() => navigation.push('LowCodeTest')} />
      <View style={styles.launch}>
        {fields.map(([name, label]) => (
          <TextInput
            key={name}
            placeholder={label}
            value={values[name]}
            onChangeText={text => setValues({ ...values, [name]: text })}
            onRequestClear={() => setValues({ ...values, [name]: '' })}
            containerStyle={styles.field}
            style={styles.text}
          />
        ))}
        <View style={styles.button}>
          <AppButton text="发起审批" onPress={launch} />
        </View>
      </View>
    </KeyboardAwareScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.PrimaryBgColor },
  launch: { gap: 12, marginTop: 12, padding: 16, backgroundColor: Colors.White },
  field: { height: 40, paddingHorizontal: 12, borderWidth: 1, borderColor: Colors.Border, borderRadius: 4 },
  text: { fontSize: 14 },
  button: { flexDirection: 'row' },
});
