import { useApplicationContext } from '@pelloq/application';
import { useSkipFirst } from '@pelloq/hooks';
import { reloadRecords } from '@pelloq/http';
import { PrimaryLoading } from '@pelloq/look/loading';
import { browseTrack, clickTrack } from '@pelloq/tracking/usage';
import { useEmitter } from '@pelloq/ui-kit/emitter';
import { Query, RefreshControl, useRefreshSign } from '@pelloq/ui-kit/query';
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
import { type ContractAnswer, useContractDetail } from './useContractDetail';

type Question = {
  /** Each begins with a sheet of its own. */
  number: number;
  visible: boolean;
  answer: ContractAnswer;
  /** What the sheet begins with. */
  remark: string;
};

const noQuestion: Question = { number: 0, visible: false, answer: 'confirm', remark: '' };

export function MConDetailsScreen({ route }: ContractScreenProps<'MConDetailsScreen'>) {
  const { sysNo } = route.params;
  const { appName, userInfo, primaryColor, cmdNavigation } = useApplicationContext();
  const [question, setQuestion] = useState(noQuestion);
  const ask = (answer: ContractAnswer, remark = '') =>
    setQuestion(({ number }) => ({ number: number + 1, visible: true, answer, remark }));
  const { contract, steps, reload, answer, isAnswering, isLocked, emitContractRefresh, getSignedOssUrl } =
    useContractDetail({
      sysNo,
      askAgain: ask,
    });
  const sign = useRefreshSign({ refreshing: contract.refreshing || steps.refreshing, onRefresh: reload });
  const viewer = useRef<AttachmentViewerReference>(null);
  // The surroundings tell with it that something has changed outside of the app.
  useEmitter('system', () => {
    reloadRecords();
    emitContractRefresh();
  });

  const properties = { UserInformation: userInfo, ContractCode: sysNo };
  const trackVisit = useEffectEvent(() => browseTrack({ ...browsing, properties }));
  useEffect(() => trackVisit(), []);

  function open(action: StepAction) {
    if (action.kind === 'hint') return;
    clickTrack({ ...clicks[action.kind], properties });
    if ('signatureNo' in action) openSignature(action.signatureNo);
    else ask(action.kind);
  }

  const openSignature = (id: string) =>
    cmdNavigation({
      action: 'NATIVE_NAVIGATION',
      data: { name: 'ESignMiniApp', params: { screen: 'BEXMONTContractTaskDetailScreen', params: { id } } },
    });

  const { data } = contract;
  // Others have answered: an old remark must not come back when the purchaser asks anew.
  if (question.visible && data?.status !== 'CONFIRMING') setQuestion({ ...question, visible: false });
  // What the purchaser has corrected has to be seen before it is answered.
  useSkipFirst(() => setQuestion(last => ({ ...last, visible: false })), [JSON.stringify(steps.data)]);

  return (
    <View style={styles.page}>
      <Query queryResult={{ ...contract, refetch: reload }} renderLoading={() => <PrimaryLoading text="请稍后..." />}>
        {data && (
          <ScrollView
            refreshControl={<RefreshControl {...sign} colors={[primaryColor]} tintColor={primaryColor} />}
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
      {isAnswering && <PrimaryLoading atOnce text="请稍后..." />}
      <AttachmentViewer ref={viewer} getSignedOssUrl={getSignedOssUrl} />
      <RemarkSheet
        {...question}
        isRequired={question.answer === 'reject'}
        onConfirm={remark => answer(question.answer, remark)}
        onClose={() => setQuestion({ ...question, visible: false })}
      />
    </View>
  );
}

const PREFIX = 'Tandrel_TandrelApp_Contractmanagement_Details';
const browsing = { eventKey: `${PREFIX}_Browse`, eventName: 'Tandrel_Tandrelapp_合同管理_详情页_浏览' };
const clicks = {
  confirm: { eventKey: `${PREFIX}_Confirm_Click`, eventName: 'Tandrel_Tandrelapp_合同管理_详情页_确认_点击' },
  reject: { eventKey: `${PREFIX}_Reject_Click`, eventName: 'Tandrel_Tandrelapp_合同管理_详情页_驳回_点击' },
  sign: { eventKey: `${PREFIX}_Seal_Click`, eventName: 'Tandrel_Tandrelapp_合同管理_详情页_去签署_点击' },
  viewSignature: {
    eventKey: `${PREFIX}_CheckSeal_Click`,
    eventName: 'Tandrel_Tandrelapp_合同管理_详情页_查看签章_点击',
  },
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.PrimaryBgColor },
  content: { flexGrow: 1, gap: 10, padding: 12, paddingBottom: 24 },
});
