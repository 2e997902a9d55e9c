/*
 * Collects what an approval request needs and leaves the sending to the caller. The flow chosen
 * through `useAuditFlowList` determines the approver slots, and pressing a slot opens
 * `SelectApproverScreen`, whose callback writes the selection into `approvers`. `submit` checks
 * that no slot is empty, builds the request body and runs `submission`, which calls `handleOk`
 * from the route with two functions for sending it. The caller thus decides when to check and when
 * to submit, and can add fields of its own.
 */
import { AppButton } from '@pelloq/forms/app-button';
import { BottomActionBar } from '@pelloq/forms/bottom-action-bar';
import { useWrite } from '@pelloq/records/write';
import { CheckBox } from '@pelloq/ui-kit/checkbox';
import { EmptyView } from '@pelloq/ui-kit/empty';
import { Loading, useMarkScreenEditedWhile } from '@pelloq/ui-kit/loading';
import { Query, QueryLoading } from '@pelloq/ui-kit/query';
import { ScrollView } from '@pelloq/ui-kit/scroll-view';
import { Switch } from '@pelloq/ui-kit/switch';
import { Text } from '@pelloq/ui-kit/text';
import { Toast } from '@pelloq/ui-kit/toast';
import { useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../colors';
import type { AuditFlowProps, AuditUser } from '../routes';
import {
  type ApproverSlot,
  createStartApprovalRequestBody,
  findSlotWithoutApprover,
  type SelectedApprovers,
} from './approvalRequest';
import { Section } from './Section';
import { UserSelectionRow } from './UserSelectionRow';
import { useAuditFlowList } from './useAuditFlowList';
import { useAuditFlowSubmit } from './useAuditFlowSubmit';

/**
 * Screen for submitting a record for approval. The user selects the approval flow, the approvers and the people who
 * receive a copy.
 */
export function AuditFlowScreen({ navigation, route }: AuditFlowProps<'AuditFlowScreen'>) {
  const { organizationCode, nodeCode, title, headerTitle = '供应审批', extraParams, handleOk } = route.params;
  // `extraParams` is spread last, so its entries win over the organization and node given here.
  const flows = useAuditFlowList({ organizationCode, nodeCode, ...extraParams });
  const { flow, flowSysNoList: slots } = flows;
  const { sendCheckHttpRq, sendSubmitHttpRq } = useAuditFlowSubmit();
  // Keyed by the slot's `sysNo`, not by its level, because one level can have several slots with
  // separate approvers.
  const [approvers, setApprovers] = useState<SelectedApprovers>({});
  // Keeps the keyword along with the users, so that the search for copy recipients reopens with
  // it.
  const [copies, setCopies] = useState<{ users: AuditUser[]; keyWords: string }>({ users: [], keyWords: '' });
  const [notifies, setNotifies] = useState(true);
  // Counts slots with an entry, not approvers. A slot whose selection was cleared keeps its key
  // with an empty array, so it still counts as 1 and the screen as edited.
  useMarkScreenEditedWhile(Object.keys(approvers).length + copies.users.length > 0);

  useLayoutEffect(() => navigation.setOptions({ title: headerTitle }), [navigation, headerTitle]);

  // Both functions merge the caller's `fields` over the request body, so a field of the same name
  // replaces the built one. Without `handleOk` in the route, nothing is sent.
  const submission = useWrite(async (instance: object) =>
    handleOk?.({
      sendCheckHttpRq: fields => sendCheckHttpRq({ ...instance, ...fields }),
      sendSubmitHttpRq: fields => sendSubmitHttpRq({ ...instance, ...fields }),
    }),
  );

  // Does nothing until a flow is chosen and its slots are there. The first empty slot stops the
  // submission with a warning that names it: `levelStr` 一级审批 and `userFullName` 商务经理 give "请选择审批人
  // [一级审批-商务经理]". Copy recipients are optional and not checked.
  function submit() {
    if (!flow || slots.length === 0) return;
    const emptySlot = findSlotWithoutApprover(slots, approvers);
    if (emptySlot) return Toast.warning(`请选择审批人 [${emptySlot.levelStr}-${emptySlot.userFullName}]`);
    const { users: copyUsers } = copies;
    submission.run(
      createStartApprovalRequestBody({
        nodeCode,
        organizationCode,
        title,
        flow,
        slots,
        approvers,
        copyUsers,
        notifies,
      }),
    );
  }

  // The slot's `systemUserSysNo` is passed as the role to search in, while its `sysNo` is the key
  // for storing the result. A `levelStr` of 一级审批 gives the title "选择一级审批人".
  const selectApprovers = ({ sysNo, levelStr, systemUserSysNo }: ApproverSlot) =>
    navigation.push('SelectApproverScreen', {
      title: `选择${levelStr}人`,
      RoleSysNos: systemUserSysNo,
      selectedApprover: approvers[sysNo] ?? [],
      // Merges into the current state instead of the `approvers` seen when the screen was pushed,
      // so selections for other slots are kept.
      callback: users => setApprovers(current => ({ ...current, [sysNo]: users })),
    });

  const selectCopyUsers = () =>
    navigation.push('SelectApproverScreen', {
      title: '请选择抄送人',
      isCcUser: true,
      keyWords: copies.keyWords,
      selectedApprover: copies.users,
      // Replaces both values together, so the stored keyword belongs to the same visit as the
      // users.
      callback: (users, keyWords) => setCopies({ users, keyWords }),
    });

  // Applies only once loading has ended with an empty list. While the flows are loading, the
  // normal page is displayed with a loading indicator in its first section.
  if (!flows.isLoadingFlows && flows.flowList.length === 0) {
    return (
      <Query queryResult={flows.flowsQuery}>
        <EmptyView title="没有找到可用的审批流, 请联系管理员" />
      </Query>
    );
  }
  return (
    <View style={styles.page}>
      <ScrollView style={styles.fill} contentContainerStyle={styles.content}>
        {title && (
          <Text role="heading" style={styles.title}>
            {title}
          </Text>
        )}
        <Section title="选用审批流程">
          {flows.isLoadingFlows && <QueryLoading />}
          {flows.flowList.map(({ sysNo, flowName }) => (
            <CheckBox
              key={sysNo}
              checked={sysNo === flow?.sysNo}
              onChange={() => flows.setActiveSysNo(sysNo)}
              label={flowName}
              iconCheckedColor={Colors.PrimaryColor}
              hitSlop={0}
              style={styles.flow}
            />
          ))}
        </Section>
        {flow && (
          <Section title={`${flow.flowName ?? ''}-审批人`}>
            <Query queryResult={flows.slotsQuery}>
              {slots.map(slot => (
                <UserSelectionRow
                  key={slot.sysNo}
                  required
                  title={`${slot.levelStr}：${slot.userFullName}`}
                  users={approvers[slot.sysNo]}
                  onPress={() => selectApprovers(slot)}
                />
              ))}
            </Query>
          </Section>
        )}
        <Section title="抄送人">
          <UserSelectionRow title="抄送人" note="（非必填）" users={copies.users} onPress={selectCopyUsers} />
        </Section>
        <View style={styles.notice}>
          <Text style={styles.noticeText}>优先微信通知</Text>
          <Switch aria-label="优先微信通知" value={notifies} onChange={setNotifies} bgColor={Colors.PrimaryColor} />
        </View>
      </ScrollView>
      <BottomActionBar>
        <AppButton text="取消" plain onPress={navigation.goBack} />
        <AppButton text="提交审批" onPress={submit} />
      </BottomActionBar>
      {submission.running && <Loading type="spinner" size={32} color={Colors.White} backgroundStyle={styles.waiting} />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.PrimaryBgColor },
  fill: { flex: 1 },
  content: { gap: 12, padding: 12 },
  title: { paddingHorizontal: 4, fontSize: 16, lineHeight: 24, fontWeight: 'bold', color: Colors.PrimaryFontColor },
  flow: { minHeight: 44, paddingVertical: 8 },
  notice: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 14,
    minHeight: 52,
    borderRadius: 8,
    backgroundColor: Colors.White,
  },
  waiting: { backgroundColor: Colors.WaitingBoxColor },
  noticeText: { fontSize: 14, color: Colors.PrimaryFontColor },
});
