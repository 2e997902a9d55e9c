import { QueryPagingList } from '@pelloq/records/paged-list';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import { type FlatList, StyleSheet } from 'react-native';
import { ApprovalListSearchType } from '../codes';
import { Empty } from '../controls/Empty';
import { ApprovalRecordItem } from '../record/ApprovalRecordItem';
import { type ApprovalListQueryOption, toApprovalListFilter } from './queryOption';
import { type ApprovalListItem, useApprovalList } from './useApprovalList';
import { useOpenApproval } from './useOpenApproval';

export type ApprovalListHandle = {
  /** Scrolls to the top and reloads the list. */
  triggerPullToRefresh: () => void;
};

type ApprovalListProps = {
  ref?: Ref<ApprovalListHandle>;
  /** Tab and filters. Omit to list the approvals that are waiting for the user. */
  queryOption?: ApprovalListQueryOption;
  /** Called with the number of approvals that are waiting for the user, each time the list of them has loaded. */
  callback?: (total: number) => void;
};

export function ApprovalList({ ref, queryOption, callback }: ApprovalListProps) {
  const tab = queryOption?.tab;
  const list = useRef<FlatList<ApprovalListItem>>(null);
  const { changeOption, requestReadTag, ...pager } = useApprovalList({
    onLoaded: total => tab === ApprovalListSearchType.TO_BE_HAND && callback?.(total),
  });
  const open = useOpenApproval({ searchType: tab, requestReadTag });
  const isOnlyActive = !queryOption || tab === ApprovalListSearchType.TO_BE_HAND;

  // Compares the contents, because the parent may create a new object on each render.
  const filter = JSON.stringify(toApprovalListFilter(queryOption));
  useEffect(() => changeOption(JSON.parse(filter)), [filter, changeOption]);

  useImperativeHandle(ref, () => ({
    triggerPullToRefresh() {
      list.current?.scrollToOffset({ offset: 0, animated: true });
      pager.refresh();
    },
  }));

  return (
    <QueryPagingList
      {...pager}
      ref={list}
      extraData={isOnlyActive}
      keyExtractor={({ instanceId }) => instanceId}
      renderItem={({ item }) => (
        <Touchable onPress={() => open(item)}>
          <ApprovalRecordItem data={item} source="list" isOnlyActive={isOnlyActive} onPress={open} />
        </Touchable>
      )}
      renderEmpty={() => <Empty text="没有找到相关审批内容" />}
      contentContainerStyle={styles.content}
    />
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: 12 },
});
