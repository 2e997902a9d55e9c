/*
 * Determines the organization first and then shows the form with the submit button below it. The
 * outer component handles the route and the user, while `LaunchFlow` holds the form state and
 * submits the request built from it. After a submission, control returns through `onLaunched` to
 * `finish`, which informs the screen that opened this one.
 */
import { PrimaryLoading } from '@pelloq/look/loading';
import { useMarkScreenEditedWhile } from '@pelloq/ui-kit/loading';
import { Query } from '@pelloq/ui-kit/query';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../colors';
import { AuditHeader } from '../controls/AuditHeader';
import { FooterOperate } from '../controls/FooterOperate';
import type { ApprovalLaunchFlowParams, ApprovalScreenProps } from '../routes';
import { currentApprovalCenterUser } from '../session';
import { ApprovalLaunchForm } from './ApprovalLaunchForm';
import { useApprovalLaunchForm } from './useApprovalLaunchForm';
import { useApprovalSubmit } from './useApprovalSubmit';

/**
 * Screen for submitting a business record for approval. Uses the user's own organization unless another one is given.
 */
export function ApprovalLaunchFlowScreen({ navigation, route }: ApprovalScreenProps<'ApprovalLaunchFlowScreen'>) {
  // The callback is split off, so that the remaining parameters describe only the approval to
  // launch.
  const { submitCallback, ...params } = route.params ?? {};
  const user = currentApprovalCenterUser.useQuery();
  // `??` falls back only for null or undefined; an empty string would count as a given
  // organization.
  const orgCode = params.orgCode ?? user.data?.orgCode;

  // Without a callback this does nothing, not even navigate back. With one, it leaves the screen
  // before reporting success.
  function finish() {
    if (!submitCallback) return;
    navigation.goBack();
    submitCallback(true);
  }

  // Once an organization is known, `Query` gets an empty result, so that loading or failing to
  // load the user doesn't hold up the form.
  return (
    <View style={styles.page}>
      <AuditHeader title="提交审批" />
      <Query queryResult={orgCode ? {} : user}>
        <LaunchFlow params={{ ...params, orgCode }} onLaunched={finish} />
      </Query>
    </View>
  );
}

function LaunchFlow({ params, onLaunched }: { params: ApprovalLaunchFlowParams; onLaunched: () => void }) {
  const form = useApprovalLaunchForm(params);
  // Counts nodes with an entry in `approvers` plus the people in copy: one such node and two
  // people give 3, so the screen counts as edited. A node's entry counts whatever users it holds.
  useMarkScreenEditedWhile(Object.keys(form.approvers).length + form.cc.length > 0);
  const { submit, submitLoading } = useApprovalSubmit(params, onLaunched);

  // The button stays disabled until the request contains nodes, and again while a submission is
  // running, which prevents submitting twice.
  return (
    <>
      <View style={styles.form}>
        <ApprovalLaunchForm form={form} />
      </View>
      <FooterOperate
        primaryTitle="提交审批"
        primaryDisable={submitLoading || !form.request.instance.instanceNodes}
        onPrimaryPress={() => submit(form.request)}
      />
      {submitLoading && <PrimaryLoading text="提交中" />}
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.PrimaryBgColor },
  form: { flex: 1 },
});
