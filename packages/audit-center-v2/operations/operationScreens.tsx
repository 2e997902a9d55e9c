/*
 * Gives each operation a route of its own by pairing its definition with the route params.
 * OperationScreen does the shared work: it creates the form, renders the fields with a footer and
 * leaves the screen after a successful submission. The wrappers differ just in the definition and
 * a few fixed props.
 */
import { PrimaryLoading } from '@pelloq/look/loading';
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../colors';
import { AuditHeader } from '../controls/AuditHeader';
import { FooterOperate } from '../controls/FooterOperate';
import type { ApprovalScreenProps } from '../routes';
import { OperationFields } from './OperationFields';
import {
  carbonCopy,
  countersign,
  decision,
  forward,
  type OperatedInstance,
  type Operation,
  rollback,
} from './operations';
import { useOperationForm } from './useOperationForm';

/**
 * The empty `taskId` comes after the spread, so it overrides one from the params and marks the
 * operation as needing no task.
 */
export const ApprovalCCScreen = ({ route }: ApprovalScreenProps<'ApprovalCCScreen'>) => (
  <OperationScreen operation={carbonCopy} {...route.params} taskId="" />
);

export const ApprovalForwardScreen = ({ route }: ApprovalScreenProps<'ApprovalForwardScreen'>) => (
  <OperationScreen operation={forward} {...route.params} hasRemark={false} />
);

export const ApprovalCountersignScreen = ({ route }: ApprovalScreenProps<'ApprovalCountersignScreen'>) => (
  <OperationScreen operation={countersign} {...route.params} />
);

export const ApprovalRejectScreen = ({ route }: ApprovalScreenProps<'ApprovalRejectScreen'>) => (
  <OperationScreen operation={rollback} {...route.params} />
);

/**
 * A missing `agree` param means rejection, with the title 审批拒绝 and the button 确认拒绝. The decision
 * is fixed by the route, so the second button cancels here instead of using `refuse` as on the
 * sheet.
 */
export function ApprovalAgreeScreen({ route }: ApprovalScreenProps<'ApprovalAgreeScreen'>) {
  const { agree = false, ...params } = route.params;
  const name = agree ? '同意' : '拒绝';
  const operation = { ...decision, title: `审批${name}`, confirm: `确认${name}` };
  return <OperationScreen operation={operation} {...params} agree={agree} />;
}

/**
 * `agree` matters for decisions and stays undefined for the other operations. The remaining props
 * form the instance that is passed to the form.
 */
type OperationScreenProps = OperatedInstance & {
  operation: Operation;
  agree?: boolean;
  hasRemark?: boolean;
  onComplete?: () => void;
};

/** Screen with the form of an operation, for use outside of the approval's detail screen. */
function OperationScreen({ operation, agree, hasRemark, onComplete, ...instance }: OperationScreenProps) {
  const navigation = useNavigation();
  const form = useOperationForm(operation, instance);

  // If the submission doesn't succeed, the screen stays open with the entered values. Otherwise it
  // navigates back first, so `onComplete` runs when this screen is already being left.
  async function submit() {
    if (!(await form.submit(agree))) return;
    navigation.goBack();
    onComplete?.();
  }

  // The loading indicator is rendered after the fields, so they stay mounted and keep their state
  // while the request runs.
  return (
    <View style={styles.page}>
      <AuditHeader title={operation.title} />
      <OperationFields
        form={form}
        place="screen"
        remarkTitle="审批意见"
        hasRemark={hasRemark}
        footer={
          <FooterOperate
            primaryTitle={operation.confirm}
            onPrimaryPress={submit}
            secondTitle="取消"
            onSecondPress={() => navigation.goBack()}
          />
        }
      />
      {form.running && <PrimaryLoading />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.PrimaryBgColor },
});
