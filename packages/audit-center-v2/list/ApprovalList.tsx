import { QueryPagingList } from '@pelloq/records/paged-list';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import { type FlatList, StyleSheet } from 'react-native';
import { ApprovalListSearchType } from '../codes';
import { Empty } from '../controls/Empty';
import { ApprovalRecordItem } from '../record/ApprovalRecordItem';
import { type ApprovalListQueryOption, filterOf } from './queryOption';
import { type ApprovalListItem, useApprovalList } from './useApprovalList';
import { useOpenApproval } from './useOpenApproval';

export type ApprovalListHandle = {
  /** Goes to the top and loads the newest instances. */
  triggerPullToRefresh: () => void;
};

type ApprovalListProps = {
  ref?: Ref<ApprovalListHandle>;
  /** Without it the list shows what waits for the user. */
  queryOption?: ApprovalListQueryOption;
  /** Told how many instances wait for the user whenever those are loaded. */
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

  // By contents: the owner may write the record anew with each drawing.
  const wanted = JSON.stringify(filterOf(queryOption));
  useEffect(() => changeOption(JSON.parse(wanted)), [wanted, changeOption]);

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
