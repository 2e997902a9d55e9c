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
  // Starts again at `index` if a deep link opens this screen with other tenders.
  const position = moved.items === items ? moved.position : index;
  useBrowseDuration({
    eventKey: 'PelloqTandrel_vozavuroduzeduduApp_TenderDetailsPage_browse',
    eventName: 'Quarn_QuarnAPP_投标详情页_浏览',
  });

  const item = items[position];
  if (!item) return <EmptyView title="暂无数据" />;

  const isInitialTender = position === index;
  return (
    <View style={styles.page}>
      {/* The key gives each tender a new page, so that a late response can't appear on another tender's page. */}
      <TenderDetail
        key={item.bizTenderCode}
        item={isInitialTender ? { ...tenderDetail, ...item } : item}
        statusName={isInitialTender ? tenderStatusName : undefined}
      />
      <TenderSwitcher count={items.length} position={position} onChange={next => setMoved({ items, position: next })} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.PrimaryBgColor },
});
