/*
 * Lets the user find people by organization or role, tick them and hand the selection back through
 * the route's `onConfirm`. The outer component determines the start organization, and the inner
 * one holds the selection, the open organization and the keyword. Once the tree contains the start
 * organization, an effect opens it, which runs the first search; later searches come from the
 * search row or the picker. The selection is independent of the results, so it survives a change
 * of keyword or organization.
 */
import { getUserFacingErrorMessage } from '@pelloq/http/core';
import { QueryPagingList } from '@pelloq/records/paged-list';
import { Query } from '@pelloq/ui-kit/query';
import { Text } from '@pelloq/ui-kit/text';
import { Toast } from '@pelloq/ui-kit/toast';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../colors';
import { AuditHeader } from '../controls/AuditHeader';
import { Empty } from '../controls/Empty';
import { SearchRow } from '../controls/SearchRow';
import { ApprovalIcon } from '../icons';
import type { ApprovalMember } from '../records';
import type { ApprovalScreenProps } from '../routes';
import { currentApprovalCenterUser } from '../session';
import { ApprovalMemberItem } from './ApprovalMemberItem';
import { ConfirmModal, type ConfirmModalHandle } from './ConfirmModal';
import { OrganizationPicker } from './OrganizationPicker';
import { type ApprovalOrganization, ROOT_ORGANIZATION_CODE } from './organizations';
import { SelectionBar } from './SelectionBar';
import { isMemberSelected, toggleMemberSelection } from './selection';
import { useApprovalMemberPaging } from './useApprovalMemberPaging';
import { useApprovalOrgTree } from './useApprovalOrgTree';

type ScreenProps = ApprovalScreenProps<'ApprovalMemberSearchScreen'>;

/**
 * Screen for selecting users, which are passed to `onConfirm`. Starts in the user's own organization unless another one
 * is given.
 */
export function ApprovalMemberSearchScreen(props: ScreenProps) {
  const user = currentApprovalCenterUser.useQuery();
  // An organization from the route takes precedence. Without one, the code is undefined until the
  // user query has returned data.
  const startCode = props.route.params?.orgCode ?? user.data?.orgCode;

  // With a start code, `Query` gets an empty result, so the loading or error state of the user
  // query can't block a search that doesn't need it. Otherwise it gets the user query itself.
  return (
    <View style={styles.page}>
      <AuditHeader title="选择审批人" />
      <Query queryResult={startCode ? {} : user}>
        <MemberSearch {...props} startCode={startCode} />
      </Query>
    </View>
  );
}

function MemberSearch({ navigation, route, startCode }: ScreenProps & { startCode?: string }) {
  const { onConfirm, multi, max, isByRole, roleId, roleName, searchType, selectUsers } = route.params ?? {};
  const tree = useApprovalOrgTree(startCode);
  const list = useApprovalMemberPaging(roleId);
  // The route's selection is only the initial value. Later changes stay in this state and reach
  // the caller on confirmation.
  const [members, setMembers] = useState(selectUsers ?? []);
  const [organization, setOrganization] = useState<ApprovalOrganization>();
  const [isPicking, setPicking] = useState(false);
  const [keyword, setKeyword] = useState('');
  const selected = useRef<ConfirmModalHandle>(null);

  function search(text: string, code = organization?.code) {
    setKeyword(text);
    // In the root organization, a blank keyword sends no request: with code `0001`, a text of two
    // spaces trims to an empty string and is skipped, while `li` is searched. Other codes, and no
    // code at all, are searched even without a keyword.
    if (code !== ROOT_ORGANIZATION_CODE || text.trim()) list.search({ keyword: text, orgCode: code });
  }

  function openOrganization(next: ApprovalOrganization) {
    setOrganization(next);
    if (next.code === ROOT_ORGANIZATION_CODE) Toast.info('因平台层级下数据量较大，需要您填写相关搜索条件进行查询');
    // The code is passed explicitly because `organization` still has its previous value in this
    // render, and the default argument would search there. The current keyword is kept.
    search(keyword, next.code);
  }

  // Becomes undefined as soon as an organization is open, so reloading the tree can't replace the
  // user's choice with the start organization.
  const start = organization ? undefined : tree.getOrgByCode(startCode);
  // As an effect event, this sees the current keyword without being a dependency. The effect below
  // therefore runs when `start` changes, not on each render.
  const openStart = useEffectEvent(openOrganization);
  useEffect(() => {
    if (start) openStart(start);
  }, [start]);

  function toggleMember(member: ApprovalMember) {
    const next = toggleMemberSelection(members, member, { multi, max });
    // Getting the same array back means that the maximum has been reached. With `max` 2 and two
    // members selected, pressing a third returns `members` itself and shows the message, whereas
    // pressing a selected one returns a new array with one member.
    if (next === members) Toast.info(`最多只能选择${max}个人`);
    setMembers(next);
  }

  // While a start code is set but no organization is open, refreshing the list reloads the tree,
  // because the first search depends on it. `extraData` makes the list render its rows again when
  // the selection changes.
  return (
    <>
      <SearchRow placeholder="按姓名、账号、手机号搜索" onSearch={search} />
      <Touchable disabled={isByRole} onPress={() => setPicking(true)} style={styles.organization}>
        <Text style={styles.label}>{isByRole ? '所属角色' : '所属组织'}</Text>
        <Text numberOfLines={1} style={styles.name}>
          {isByRole ? roleName : organization?.name}
        </Text>
        {!isByRole && <ApprovalIcon name="approval-arrow-right" size={14} color={Colors.Tip} />}
      </Touchable>
      <View style={styles.list}>
        <QueryPagingList
          {...list.pager}
          refresh={organization || !startCode ? list.pager.refresh : tree.refetch}
          extraData={members}
          keyExtractor={({ id }) => id}
          renderItem={({ item }) => (
            <ApprovalMemberItem
              {...item}
              checked={isMemberSelected(members, item)}
              onPress={() => toggleMember(item)}
            />
          )}
          renderEmpty={renderNoResults}
          renderError={error => <FailedSearch error={error} />}
          contentContainerStyle={styles.members}
        />
      </View>
      <SelectionBar
        members={members}
        hint={isByRole || searchType === 'approval' ? '未选择审批人' : '未选择抄送人'}
        onOpen={() => selected.current?.show()}
        onConfirm={() => {
          // Hands over the selection before leaving the screen. It can be an empty array, so the
          // receiver must handle that.
          onConfirm?.(members);
          navigation.goBack();
        }}
      />
      <ConfirmModal ref={selected} value={members} roleName={roleName} onChange={setMembers} />
      <OrganizationPicker
        visible={isPicking}
        tree={tree}
        startCode={startCode}
        value={organization}
        onChange={openOrganization}
        onClose={() => setPicking(false)}
      />
    </>
  );
}

const renderNoResults = () => <Empty text="没有找到你要找的人" />;

/** Placeholder for a failed search. Looks like an empty result, but also shows the error. */
function FailedSearch({ error }: { error?: Error }) {
  // Runs as an effect so that one error shows one toast, however often the placeholder is
  // rendered.
  useEffect(() => {
    if (error) Toast.warning(getUserFacingErrorMessage(error));
  }, [error]);
  return renderNoResults();
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.PrimaryBgColor },
  organization: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 16,
    paddingVertical: 12,
    backgroundColor: Colors.White,
  },
  label: { fontSize: 14, color: Colors.Label },
  name: { flex: 1, fontSize: 14, textAlign: 'right', color: Colors.Text },
  list: { flex: 1 },
  members: { gap: 10, padding: 12 },
});
