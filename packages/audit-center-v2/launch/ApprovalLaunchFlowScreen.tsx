import { PrimaryLoading } from '@pelloq/business/loading';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../colors';
import { AuditHeader } from '../controls/AuditHeader';
import { FooterOperate } from '../controls/FooterOperate';
import type { ApprovalScreenProps } from '../routes';
import { ApprovalLaunchForm } from './ApprovalLaunchForm';
import { useApprovalSubmit } from './useApprovalSubmit';
import { useLaunchForm } from './useLaunchForm';

/** Sends a business record off to be approved. */
export function ApprovalLaunchFlowScreen({ navigation, route }: ApprovalScreenProps<'ApprovalLaunchFlowScreen'>) {
  const params = route.params ?? {};
  const form = useLaunchForm(params);
  const { submit, submitLoading } = useApprovalSubmit(params, () => {
    const { submitCallback } = params;
    if (!submitCallback) return;
    navigation.goBack();
    submitCallback(true);
  });

  return (
    <View style={styles.page}>
      <AuditHeader title="提交审批" />
      <View style={styles.form}>
        <ApprovalLaunchForm form={form} />
      </View>
      <FooterOperate
        primaryTitle="提交审批"
        primaryDisable={submitLoading || !form.request.instance.instanceNodes}
        onPrimaryPress={() => submit(form.request)}
      />
      {submitLoading && <PrimaryLoading text="提交中" />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.PrimaryBgColor },
  form: { flex: 1 },
});
