import { useBrowseDuration } from '@pelloq/tracking/usage';
import { EmptyView } from '@pelloq/ui-kit/empty';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../colors';
import type { BidScreenProps } from '../routes';
import { TenderDetail } from './TenderDetail';
import { TenderSwitcher } from './TenderSwitcher';

export function BidDetailScreen({ route }: BidScreenProps<'BidDetailScreen'>) {
  const { items = [], index = 0, tenderDetail, tenderStatusName } = route.params;
  const [moved, setMoved] = useState({ items, position: index });
  // A command can name other tenders while one is open.
  const position = moved.items === items ? moved.position : index;
  useBrowseDuration({
    eventKey: 'PelloqTandrel_vozavuroduzeduduApp_TenderDetailsPage_browse',
    eventName: 'Quarn_QuarnAPP_投标详情页_浏览',
  });

  const item = items[position];
  if (!item) return <EmptyView title="暂无数据" />;

  const isFirstShown = position === index;
  return (
    <View style={styles.page}>
      {/* Each tender has a page of its own, so that nothing that still arrives for one shows on another. */}
      <TenderDetail
        key={item.bizTenderCode}
        item={isFirstShown ? { ...tenderDetail, ...item } : item}
        statusName={isFirstShown ? tenderStatusName : undefined}
      />
      <TenderSwitcher count={items.length} position={position} onChange={next => setMoved({ items, position: next })} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.PrimaryBgColor },
});
