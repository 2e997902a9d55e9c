/*
 * Lays out the launch form in two stages: the flows are queried first, then the nodes of the
 * selected flow. It keeps no state of its own; selections go back to the form object, whose new
 * values come in with the next render. The card for people in copy appears only when the nodes
 * have loaded.
 */
import { Query } from '@pelloq/ui-kit/query';
import { ScrollView } from '@pelloq/ui-kit/scroll-view';
import { Text } from '@pelloq/ui-kit/text';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../colors';
import { Empty } from '../controls/Empty';
import { ApprovalSelectedFlow } from '../operations/fields/ApprovalSelectedFlow';
import { ApprovalLaunchNodes } from './ApprovalLaunchNodes';
import { MemberChips } from './MemberChips';
import type { ApprovalLaunchFormState } from './useApprovalLaunchForm';

/**
 * Expects the object from `useApprovalLaunchForm`, which the parent also uses to build the
 * request, so both must share the same instance.
 */
export function ApprovalLaunchForm({ form }: { form: ApprovalLaunchFormState }) {
  // `flows` and `links` are query results with loading states, whereas `flow` is the selected flow
  // itself and may be missing.
  const { organizationCode, flows, flow, links } = form;

  // The nested `Query` covers just the nodes, so the flow selector stays usable while they load or
  // if they fail. Without a selected flow, the empty message replaces the whole form, including
  // the card for people in copy.
  return (
    <Query queryResult={flows}>
      {flow ? (
        <ScrollView style={styles.page} contentContainerStyle={styles.content}>
          <Card title="审批流程">
            <ApprovalSelectedFlow
              data={(flows.data ?? []).map(({ id, flowName }) => ({ id, name: flowName }))}
              itemId={flow.id}
              onSelect={({ id }) => form.selectFlow(id)}
            />
            <Query queryResult={links}>
              <ApprovalLaunchNodes
                nodes={links.data ?? []}
                approvers={form.approvers}
                orgCode={organizationCode}
                onChange={form.changeApprovers}
              />
            </Query>
          </Card>
          {links.data && (
            <Card title="其他提交内容">
              <Text style={styles.label}>选择抄送人</Text>
              <MemberChips users={form.cc} onChange={form.changeCc} search={{ orgCode: organizationCode }} />
            </Card>
          )}
        </ScrollView>
      ) : (
        <Empty text="没有可用的审批流程" />
      )}
    </Query>
  );
}

/**
 * White box with a bold title that gives both parts of the form the same spacing.
 */
const Card = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.card}>
    <Text style={styles.title}>{title}</Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { gap: 12, padding: 12 },
  card: { gap: 12, padding: 16, borderRadius: 4, backgroundColor: Colors.White },
  title: { fontSize: 16, fontWeight: 'bold', color: Colors.Text },
  label: { fontSize: 14, color: Colors.Label },
});
