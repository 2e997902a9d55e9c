import { useApplicationContext } from '@pelloq/application';
import { PrimaryLoading } from '@pelloq/business/loading';
import { browseTrack, clickTrack } from '@pelloq/tracking/usage';
import { useEmitter } from '@pelloq/ui-kit/emitter';
import { Query, RefreshControl } from '@pelloq/ui-kit/query';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Colors } from '../colors';
import { useContractRefresh } from '../contract-refresh';
import type { ContractScreenProps } from '../routes';
import { AttachmentViewer, type AttachmentViewerReference } from './AttachmentViewer';
import { ContractInfoCard } from './ContractInfoCard';
import { ContractSteps } from './ContractSteps';
import { parseProcessData, type StepAction } from './contractSteps';
import { RemarkSheet } from './RemarkSheet';
import { useContractDetail } from './useContractDetail';

/** A message can lead from one contract to another while the screen is open. */
export const MConDetailsScreen = ({ route }: ContractScreenProps<'MConDetailsScreen'>) => (
  <SupplierContract key={route.params.sysNo} sysNo={route.params.sysNo} />
);

function SupplierContract({ sysNo }: { sysNo: string | number }) {
  const { appName, userInfo, primaryColor, cmdNavigation } = useApplicationContext();
  const { bottom } = useSafeAreaInsets();
  const { loader, process, confirm, reject, getSignedOssUrl } = useContractDetail({ sysNo });
  const { emitContractRefresh } = useContractRefresh({ callBack: loader.refetch });
  const [remark, setRemark] = useState<{ visible: boolean; answer: 'confirm' | 'reject' }>(noRemark);
  const viewer = useRef<AttachmentViewerReference>(null);
  // The surroundings tell with it that something has changed outside of the app.
  useEmitter('system', () => emitContractRefresh());

  const properties = { UserInformation: userInfo, ContractCode: sysNo };
  const trackVisit = useEffectEvent(() => browseTrack({ ...browsing, properties }));
  useEffect(() => trackVisit(), []);

  function act(action: StepAction) {
    if (action.kind === 'hint') return;
    clickTrack({ ...clicks[action.kind], properties });
    if ('signatureNo' in action) openSignature(action.signatureNo);
    else setRemark({ visible: true, answer: action.kind });
  }

  const openSignature = (id: string) =>
    cmdNavigation({
      action: 'NATIVE_NAVIGATION',
      data: { name: 'ESignMiniApp', params: { screen: 'BEXMONTContractTaskDetailScreen', params: { id } } },
    });

  const contract = loader.data;
  return (
    <View style={styles.page}>
      <Query queryResult={loader} renderLoading={() => <PrimaryLoading text="请稍后..." />}>
        {contract && (
          <ScrollView
            refreshControl={
              <RefreshControl
                refreshing={loader.refreshing}
                onRefresh={loader.refetch}
                colors={[primaryColor]}
                tintColor={primaryColor}
              />
            }
            contentContainerStyle={[styles.content, { paddingBottom: bottom + 24 }]}
          >
            <ContractInfoCard
              contract={contract}
              onOpenAttachment={attachment => viewer.current?.open(attachment, contract.source)}
            />
            {process.length > 0 && (
              <ContractSteps
                dataSource={parseProcessData(process, contract, { appName, companyId: userInfo.companyId })}
                onAction={act}
              />
            )}
          </ScrollView>
        )}
      </Query>
      {(confirm.running || reject.running) && <PrimaryLoading text="请稍后..." />}
      <AttachmentViewer ref={viewer} getSignedOssUrl={getSignedOssUrl} />
      <RemarkSheet
        visible={remark.visible}
        isRequired={remark.answer === 'reject'}
        onConfirm={remark.answer === 'reject' ? reject.run : confirm.run}
        onClose={() => setRemark({ ...remark, visible: false })}
      />
    </View>
  );
}

const noRemark = { visible: false, answer: 'confirm' } as const;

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
  content: { flexGrow: 1, gap: 10, padding: 12 },
});
