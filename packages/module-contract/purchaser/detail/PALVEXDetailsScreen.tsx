import { AppButton } from '@pelloq/forms/app-button';
import { BottomBar } from '@pelloq/forms/bottom-bar';
import { PrimaryLoading } from '@pelloq/look/loading';
import { PrimaryColor } from '@pelloq/look/primary-color';
import { watchScreen } from '@pelloq/navigation/container';
import { Dialog } from '@pelloq/ui-kit/dialog';
import { EmptyView } from '@pelloq/ui-kit/empty';
import { Query } from '@pelloq/ui-kit/query';
import { Toast } from '@pelloq/ui-kit/toast';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../../colors';
import { useContractRefresh } from '../../contract-refresh';
import type { ContractScreenProps } from '../../routes';
import { PURCHASER_COLOR } from '../purchaserColor';
import { usePALVEXStatusList } from '../usePALVEXStatusList';
import { PALVEXDetailHeader } from './PALVEXDetailHeader';
import { PALVEXDetailsContext } from './PALVEXDetailsContext';
import { PALVEXDetailTabs, tabsOf } from './PALVEXDetailTabs';
import { usePALVEXConfirmDisclosure, usePALVEXDetail } from './usePALVEXDetail';

export const PALVEXDetailsScreen = ({ route }: ContractScreenProps<'PALVEXDetailsScreen'>) => (
  <PrimaryColor color={PURCHASER_COLOR}>
    <PurchaserContract {...route.params} />
  </PrimaryColor>
);

type PurchaserContractProps = ContractScreenProps<'PALVEXDetailsScreen'>['route']['params'];

function PurchaserContract({ sysNo, disclosure = false }: PurchaserContractProps) {
  const loader = usePALVEXDetail({ sysNo });
  const statuses = usePALVEXStatusList();
  const confirming = usePALVEXConfirmDisclosure(sysNo, loader.data);
  const [isRenewed, setRenewed] = useState(false);
  const { emitContractRefresh } = useContractRefresh();
  const contract = loader.data;
  const tabs = contract ? tabsOf(contract) : [];
  const basics = contract?.purchaserAppContractBasicVO ?? {};

  async function confirmDisclosure() {
    const presentationId = contract?.purchaserAppPresentationVO?.presentationId;
    if (!presentationId) return Toast.fail('交底数据错误');
    const isStillThere = watchScreen();
    if (!(await confirming.run(presentationId))) return;
    emitContractRefresh();
    // The reload ends with the screen.
    if (!isStillThere()) return Toast.success('交底成功');
    setRenewed(true);
    const isNew = await loader.refetch();
    setRenewed(false);
    Toast.success(isNew ? '交底成功, 刷新页面成功' : '交底成功, 请退出页面刷新');
  }

  const ask = () =>
    Dialog.show({
      title: '是否确认交底？',
      actions: [{ title: '取消' }, { title: '确定', onPress: confirmDisclosure }],
    });

  return (
    <View style={styles.page}>
      <Query
        // Once confirmed, the tabs begin anew: what a password has opened is closed again.
        queryResult={{ ...loader, loading: loader.loading || isRenewed }}
        renderLoading={() => <PrimaryLoading />}
      >
        {contract && tabs.length > 0 ? (
          <PALVEXDetailsContext value={contract}>
            <PALVEXDetailHeader
              name={basics.name}
              status={basics.status}
              statuses={statuses}
              contractTypeName={basics.contractTypeName}
            />
            <PALVEXDetailTabs tabs={tabs} startsWithDisclosure={disclosure} />
            {contract.showConfirmPresentation && (
              <BottomBar>
                <AppButton text="确认交底" loading={confirming.running} disable={confirming.isOutdated} onPress={ask} />
              </BottomBar>
            )}
          </PALVEXDetailsContext>
        ) : (
          <EmptyView title="暂无数据" />
        )}
      </Query>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.PrimaryBgColor },
});
