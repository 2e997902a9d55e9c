/*
 * Loads an approval together with the user's task and lays out its summary, document and process,
 * plus the action bar if `searchType` is given. One shown ID drives all of this: the process
 * section can switch it, and the record, the operations and the actions follow. Pull-to-refresh,
 * the query view and reloads after writes share one `refresh`.
 */
import { useLastDefinedValue } from '@pelloq/hooks';
import { useReloadAfterWrites } from '@pelloq/http';
import { KeyboardAwareScrollView } from '@pelloq/ui-kit/keyboard';
import { Query, RefreshControl, useRefreshControlProps } from '@pelloq/ui-kit/query';
import { StyleSheet, View } from 'react-native';
import type { ApprovalListSearchType } from '../codes';
import { useApprovalInstanceRecord } from '../instance/useApprovalInstanceRecord';
import { useApprovalOperations } from '../instance/useApprovalOperations';
import { useDisplayedApproval } from '../instance/useDisplayedApproval';
import { ApprovalProcess } from '../process/ApprovalProcess';
import { ApprovalRecordItem } from '../record/ApprovalRecordItem';
import { ApprovalActions } from './ApprovalActions';
import { BillSection } from './BillSection';

type ApprovalDetailProps = {
  processInstanceId: string;
  /** List from which the approval was opened. Without it, the approval is read-only. */
  searchType?: ApprovalListSearchType;
};

export function ApprovalDetail({ processInstanceId, searchType }: ApprovalDetailProps) {
  // `shownId` differs from `processInstanceId` once the user has switched to another approval, so
  // everything below has to use `shownId`.
  const { shownId, show } = useDisplayedApproval(processInstanceId);
  const { data: record, ...query } = useApprovalInstanceRecord(shownId);
  const operations = useApprovalOperations(shownId, { needCheckTask: true });

  // Reloads both, because the action bar depends on the record as well as on the task.
  const refresh = () => Promise.all([query.refetch(), operations.refetch()]);
  useReloadAfterWrites(refresh);
  // The pull-to-refresh spinner is only for loads that happen while a record is displayed. Without
  // a record, the query view shows the loading state instead, so the two never appear together.
  const refreshProps = useRefreshControlProps({
    refreshing: query.loading && record !== undefined,
    onRefresh: refresh,
  });
  // Stays true while the record of a newly chosen approval is still missing, so the process
  // section isn't unmounted during the switch.
  const hasLoadedOnce = useLastDefinedValue(record) !== undefined;

  // The bill section's key is the shown ID, so switching to another approval mounts a new section
  // and no entered text is carried over. An approval without a form code gets no bill section.
  const content = record && (
    <>
      <ApprovalRecordItem
        source="detail"
        hideNodeDetail={!searchType}
        data={{
          ...record,
          status: record.processStatus,
          fromUser: { userName: record.fromUserName },
          organizationName: record.orgName ?? '',
        }}
      />
      {record.formCode && (
        <BillSection
          key={shownId}
          record={record}
          formCode={record.formCode}
          tab={searchType}
          task={operations.hasTask}
        />
      )}
    </>
  );
  const page = (
    <>
      <Query queryResult={{ ...query, loading: query.loading && !record, refetch: refresh }}>{content}</Query>
      {hasLoadedOnce && (
        // This section stays visible if the approval fails to load, so that the user can switch to another approval of
        // the same business record.
        <View style={styles.process}>
          <ApprovalProcess
            detailProcessInstanceId={shownId}
            setDetailProcessInstanceId={show}
            nodeRecords={record?.nodeRecords}
          />
        </View>
      )}
    </>
  );

  // Without `searchType`, the approval is embedded in a scrolling screen of another package, so its height follows the
  // content.
  if (!searchType) return <View style={styles.embedded}>{page}</View>;
  // The actions are outside the scroll view, so they stay in place while the page scrolls. They
  // are rendered even without a record, and `isReloading` covers every load, including the first.
  return (
    <View style={styles.screen}>
      <KeyboardAwareScrollView
        // Allows pull-to-refresh even if the content is short.
        alwaysBounceVertical
        style={styles.screen}
        contentContainerStyle={styles.content}
        refreshControl={<RefreshControl {...refreshProps} />}
      >
        {page}
      </KeyboardAwareScrollView>
      <ApprovalActions
        processInstanceId={shownId}
        searchType={searchType}
        record={record}
        operations={operations}
        isReloading={query.loading}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  embedded: { minHeight: 160 },
  screen: { flex: 1 },
  content: { flexGrow: 1, paddingBottom: 12 },
  process: { marginTop: 12, marginHorizontal: 12, borderRadius: 4, overflow: 'hidden' },
});
