/*
 * Loads one purchaser contract by its `sysNo` and displays it as a header, tabs and, if the
 * contract asks for it, a button that confirms the disclosure. The loaded contract reaches the
 * tabs through a context, while the header gets its values as props. Confirming runs from the
 * button through a dialog to the write request, then tells other screens to refresh and reloads
 * this contract. During that reload the whole content gives way to the loading view.
 */
import { AppButton } from '@pelloq/forms/app-button';
import { BottomActionBar } from '@pelloq/forms/bottom-action-bar';
import { PrimaryLoading } from '@pelloq/look/loading';
import { PrimaryColor } from '@pelloq/look/primary-color';
import { createSameScreenCheck } from '@pelloq/navigation/container';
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
import { getContractDetailTabs, PALVEXDetailTabs } from './PALVEXDetailTabs';
import { usePALVEXConfirmDisclosure, usePALVEXDetail } from './usePALVEXDetail';

export const PALVEXDetailsScreen = ({ route }: ContractScreenProps<'PALVEXDetailsScreen'>) => (
  <PrimaryColor color={PURCHASER_COLOR}>
    <PurchaserContract {...route.params} />
  </PrimaryColor>
);

type PurchaserContractProps = ContractScreenProps<'PALVEXDetailsScreen'>['route']['params'];

/**
 * `disclosure` comes from the route and only picks the tab that is open at the start.
 */
function PurchaserContract({ sysNo, disclosure = false }: PurchaserContractProps) {
  const loader = usePALVEXDetail({ sysNo });
  const statuses = usePALVEXStatusList();
  const confirming = usePALVEXConfirmDisclosure(sysNo, loader.data);
  const [isReloading, setReloading] = useState(false);
  const { emitContractRefresh } = useContractRefresh();
  const contract = loader.data;
  // Stays empty until the contract has loaded. A contract without any of the tabs' fields also
  // gives an empty list, which leads to the empty view below and keeps `PALVEXDetailTabs` from
  // reading a first tab that doesn't exist.
  const tabs = contract ? getContractDetailTabs(contract) : [];
  const basics = contract?.purchaserAppContractBasicVO ?? {};

  // Runs after the user has agreed in the dialog. Without a `presentationId` it stops with a toast
  // and sends nothing.
  async function confirmDisclosure() {
    const presentationId = contract?.purchaserAppPresentationVO?.presentationId;
    if (!presentationId) return Toast.fail('交底数据错误');
    // Has to be created before the request, while the user is still on this screen, so that the
    // check after it can tell whether they have left.
    const isScreenOpen = createSameScreenCheck();
    // A failed confirmation ends here, so neither the refresh nor a success toast follows.
    if (!(await confirming.run(presentationId))) return;
    // Comes before the check for the open screen, so that the refresh is announced even if the
    // user has already left.
    emitContractRefresh();
    // Skips the reload if the user has left the screen, because the request would never finish.
    if (!isScreenOpen()) return Toast.success('交底成功');
    // Must be set before `refetch` and cleared after it, because this flag is what puts the
    // content into the loading state. The confirmation itself has succeeded by now, so both toasts
    // say so and differ only in the result of the reload.
    setReloading(true);
    const hasReloaded = await loader.refetch();
    setReloading(false);
    Toast.success(hasReloaded ? '交底成功, 刷新页面成功' : '交底成功, 请退出页面刷新');
  }

  const openConfirmDialog = () =>
    Dialog.show({
      title: '是否确认交底？',
      actions: [{ title: '取消' }, { title: '确定', onPress: confirmDisclosure }],
    });

  return (
    <View style={styles.page}>
      <Query
        // Unmounts the tabs during the reload, which locks password-protected attachments again.
        queryResult={{ ...loader, loading: loader.loading || isReloading }}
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
              <BottomActionBar>
                <AppButton
                  text="确认交底"
                  loading={confirming.running}
                  disable={confirming.isOutdated}
                  onPress={openConfirmDialog}
                />
              </BottomActionBar>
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
