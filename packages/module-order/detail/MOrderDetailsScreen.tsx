/*
 * Loads the order named by the route's id and shows its contract, order, receipt and goods
 * sections in one scrolling card, with the action bar below. A single query result drives the
 * loading view, the pull-to-refresh control and the locking of the bar's buttons. The full goods
 * list opens with the lines already loaded here.
 */
import { Colors } from '@pelloq/look';
import { PrimaryLoading } from '@pelloq/look/loading';
import { signedInUser } from '@pelloq/records/signed-in-user';
import { withSharedData } from '@pelloq/records/with-shared-data';
import { Query, RefreshControl, useRefreshControlProps } from '@pelloq/ui-kit/query';
import { ScrollView } from '@pelloq/ui-kit/scroll-view';
import { StyleSheet, View } from 'react-native';
import { GoodsListModule } from '../goods/GoodsListModule';
import type { OrderScreenProps } from '../routes';
import { OrderActionBar } from './OrderActionBar';
import { ContractModule, OrderModule, ReceiveModule } from './sections';
import { useOrderDetails } from './useOrderDetails';

/**
 * OrderDetails can be used above its declaration because function declarations are hoisted. The
 * action bar inside it reads the same signedInUser to decide what the user may do.
 */
export const MOrderDetailsScreen = withSharedData(signedInUser, OrderDetails);

function OrderDetails({ navigation, route }: OrderScreenProps<'MOrderDetailsScreen'>) {
  const { id } = route.params;
  const order = useOrderDetails({ id });
  // The refreshing flag also goes to the action bar as isReloading, so the user cannot decide on
  // an order whose data is about to be replaced.
  const refreshProps = useRefreshControlProps({ refreshing: order.refreshing, onRefresh: order.refetch });

  return (
    <View style={styles.page}>
      <Query queryResult={order} renderLoading={() => <PrimaryLoading text="请稍后..." />}>
        {order.data && (
          <>
            <ScrollView refreshControl={<RefreshControl {...refreshProps} />} contentContainerStyle={styles.content}>
              <View style={styles.card}>
                <ContractModule data={order.data.contractInfo} />
                <OrderModule data={order.data} />
                <ReceiveModule data={order.data.orderReceiveInfo} />
                <GoodsListModule data={order.data} onOpenAll={goods => navigation.push('GoodsInfoScreen', goods)} />
              </View>
            </ScrollView>
            <OrderActionBar id={id} order={order.data} isReloading={order.refreshing} />
          </>
        )}
      </Query>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.PrimaryBgColor },
  content: { padding: 12, paddingBottom: 24 },
  card: { borderRadius: 8, backgroundColor: Colors.White },
});
