/*
 * Shows one contract with its process and lets the supplier confirm, reject or sign it.
 * `useContractDetail` loads the data and sends the answer; this screen holds the state of the
 * remark sheet and routes the actions of the steps. Confirming and rejecting go through the sheet
 * to `answer`, while signing and viewing a signature leave for another mini app. Visits and
 * presses are tracked with the same properties.
 */
import { useApplicationContext } from '@pelloq/application';
import { useSkipFirst } from '@pelloq/hooks';
import { reloadRecords } from '@pelloq/http';
import { PrimaryLoading } from '@pelloq/look/loading';
import { browseTrack, clickTrack } from '@pelloq/tracking/usage';
import { useEmitter } from '@pelloq/ui-kit/emitter';
import { Query, RefreshControl, useRefreshControlProps } from '@pelloq/ui-kit/query';
import { ScrollView } from '@pelloq/ui-kit/scroll-view';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../colors';
import type { ContractScreenProps } from '../routes';
import { AttachmentViewer, type AttachmentViewerReference } from './AttachmentViewer';
import { ContractInfoCard } from './ContractInfoCard';
import { ContractSteps } from './ContractSteps';
import { parseProcessData, type StepAction } from './processData';
import { RemarkSheet } from './RemarkSheet';
import { type ContractDecision, useContractDetail } from './useContractDetail';

type RemarkSheetState = {
  /** Increased each time the sheet opens, which resets the sheet's form. */
  number: number;
  visible: boolean;
  /**
   * Decision that is sent when the sheet is confirmed. `reject` also makes the remark mandatory.
   */
  answer: ContractDecision;
  /** Initial text of the remark field. */
  remark: string;
};

/**
 * The first opening raises `number` from 0 to 1.
 */
const closedSheet: RemarkSheetState = { number: 0, visible: false, answer: 'confirm', remark: '' };

export function MConDetailsScreen({ route }: ContractScreenProps<'MConDetailsScreen'>) {
  const { sysNo } = route.params;
  const { appName, userInfo, primaryColor, cmdNavigation } = useApplicationContext();
  const [sheet, setSheet] = useState(closedSheet);
  // Takes the previous number from the updater, so that each opening gets a new one even if this
  // function comes from an earlier render.
  const openRemarkSheet = (answer: ContractDecision, remark = '') =>
    setSheet(({ number }) => ({ number: number + 1, visible: true, answer, remark }));
  // The hook gets `openRemarkSheet` so that it can bring the sheet back with a given answer and
  // remark.
  const { contract, steps, reload, answer, isSubmitting, isLocked, emitContractRefresh, getSignedOssUrl } =
    useContractDetail({
      sysNo,
      reopenRemark: openRemarkSheet,
    });
  // The contract and its steps are separate queries; the indicator stays until both have finished
  // refreshing.
  const refreshProps = useRefreshControlProps({
    refreshing: contract.refreshing || steps.refreshing,
    onRefresh: reload,
  });
  const viewer = useRef<AttachmentViewerReference>(null);
  // Other apps that use this package can emit this event to reload the contract.
  useEmitter('system', () => {
    reloadRecords();
    emitContractRefresh();
  });

  const properties = { UserInformation: userInfo, ContractCode: sysNo };
  // An effect event reads the current properties without being a dependency, so the visit is
  // tracked on mount and not again when `userInfo` changes.
  const trackVisit = useEffectEvent(() => browseTrack({ ...browseEvent, properties }));
  useEffect(() => trackVisit(), []);

  // Hints return first because they have no entry in `clickEvents`.
  function open(action: StepAction) {
    if (action.kind === 'hint') return;
    clickTrack({ ...clickEvents[action.kind], properties });
    // Actions with a `signatureNo` open the signature. The remaining kinds, `confirm` and
    // `reject`, are passed on as the decision for the sheet.
    if ('signatureNo' in action) openSignature(action.signatureNo);
    else openRemarkSheet(action.kind);
  }

  // The signing task belongs to a different mini app, so it is opened through native navigation
  // instead of this feature's stack.
  const openSignature = (id: string) =>
    cmdNavigation({
      action: 'NATIVE_NAVIGATION',
      data: { name: 'ESignMiniApp', params: { screen: 'BEXMONTContractTaskDetailScreen', params: { id } } },
    });

  // The check below sets state during rendering. This can't loop, as it requires a visible sheet
  // and hides it. It also applies while `data` is undefined. The steps are compared as JSON, so a
  // reload that returns equal steps leaves the sheet and its typed remark alone.
  const { data } = contract;
  // Closes the sheet when the contract is no longer waiting for a confirmation, so an old remark doesn't reappear if
  // the purchaser asks for another one.
  if (sheet.visible && data?.status !== 'CONFIRMING') setSheet({ ...sheet, visible: false });
  // Closes the sheet when the steps have changed, so the user sees the purchaser's corrections before confirming.
  useSkipFirst(() => setSheet(last => ({ ...last, visible: false })), [JSON.stringify(steps.data)]);

  return (
    <View style={styles.page}>
      <Query queryResult={{ ...contract, refetch: reload }} renderLoading={() => <PrimaryLoading text="请稍后..." />}>
        {data && (
          <ScrollView
            refreshControl={<RefreshControl {...refreshProps} colors={[primaryColor]} tintColor={primaryColor} />}
            contentContainerStyle={styles.content}
          >
            <ContractInfoCard
              contract={data}
              onOpenAttachment={attachment => viewer.current?.open(attachment, data.source)}
            />
            <ContractSteps
              query={steps}
              dataSource={parseProcessData(steps.data ?? [], data, { appName, companyId: userInfo.companyId })}
              isLocked={isLocked}
              onAction={open}
            />
          </ScrollView>
        )}
      </Query>
      {isSubmitting && <PrimaryLoading atOnce text="请稍后..." />}
      <AttachmentViewer ref={viewer} getSignedOssUrl={getSignedOssUrl} />
      <RemarkSheet
        {...sheet}
        isRequired={sheet.answer === 'reject'}
        onConfirm={remark => answer(sheet.answer, remark)}
        onClose={() => setSheet({ ...sheet, visible: false })}
      />
    </View>
  );
}

const PREFIX = 'Tandrel_TandrelApp_Contractmanagement_Details';
const browseEvent = { eventKey: `${PREFIX}_Browse`, eventName: 'Tandrel_Tandrelapp_合同管理_详情页_浏览' };
/**
 * Keyed by the kind of a step action. A new kind that can be pressed needs an entry here, since
 * `open` looks up its event before acting.
 */
const clickEvents = {
  confirm: { eventKey: `${PREFIX}_Confirm_Click`, eventName: 'Tandrel_Tandrelapp_合同管理_详情页_确认_点击' },
  reject: { eventKey: `${PREFIX}_Reject_Click`, eventName: 'Tandrel_Tandrelapp_合同管理_详情页_驳回_点击' },
  sign: { eventKey: `${PREFIX}_Seal_Click`, eventName: 'Tandrel_Tandrelapp_合同管理_详情页_去签署_点击' },
  viewSignature: {
    eventKey: `${PREFIX}_CheckSeal_Click`,
    eventName: 'Tandrel_Tandrelapp_合同管理_详情页_查看签章_点击',
  },
};

/**
 * `flexGrow` makes the content at least as tall as the screen, so short contracts fill the scroll
 * view too.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.PrimaryBgColor },
  content: { flexGrow: 1, gap: 10, padding: 12, paddingBottom: 24 },
});
