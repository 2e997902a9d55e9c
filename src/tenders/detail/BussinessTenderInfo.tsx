/*
 * Shows a single tender as a page. The route parameters go to a hook that supplies the record, an
 * error flag and the favourite state. Once there is a record, its header, deadline and notice
 * scroll above a bar that stays in place. The bar toggles the favourite and opens the sign-up
 * screen with parameters built from the record.
 */
import { Colors } from '@pelloq/look';
import { PrimaryLoading } from '@pelloq/look/loading';
import { EmptyView } from '@pelloq/ui-kit/empty';
import { ScrollView } from '@pelloq/ui-kit/scroll-view';
import { HtmlView } from '@pelloq/webview/html-view';
import { StyleSheet, View } from 'react-native';
import type { RootScreenProps } from '../../routes';
import { useToggleFavourite } from '../favouriteState';
import type { TenderRecord } from '../tender';
import { getTenderNoticeHtml } from './getTenderNoticeHtml';
import { TenderDeadlineBar } from './TenderDeadlineBar';
import { TenderInfoBottomBar } from './TenderInfoBottomBar';
import { TenderInfoHeader } from './TenderInfoHeader';
import { useTenderInfo } from './useTenderInfo';

export function BussinessTenderInfo({ navigation, route }: RootScreenProps<'BussinessTenderInfo'>) {
  const { bizTenderCode, dataSource } = route.params;
  // The favourite state comes separately from the record. The bar shows this value and the toggle
  // receives the same one, so a press refers to what the user sees.
  const { tender, isError, collected } = useTenderInfo(bizTenderCode, dataSource);
  const toggleCollect = useToggleFavourite();

  // The error flag matters just while there is no record; a tender that is already there stays on
  // the screen.
  if (!tender) {
    return <View style={styles.page}>{isError ? <EmptyView title="出错啦" /> : <PrimaryLoading />}</View>;
  }

  // Can be empty, and then the white notice box is left out. The ternary yields null because &&
  // would leave an empty string directly inside a View, where React Native expects text to be
  // wrapped in Text.
  const notice = getTenderNoticeHtml(tender);
  return (
    <View style={styles.page}>
      <ScrollView tabIndex={0} contentContainerStyle={styles.content}>
        <TenderInfoHeader tender={tender} />
        <TenderDeadlineBar tender={tender} />
        {notice ? <HtmlView html={notice} style={styles.notice} /> : null}
      </ScrollView>
      <TenderInfoBottomBar
        collected={collected}
        onCollect={() => toggleCollect(bizTenderCode, dataSource, collected)}
        onEnrol={() => navigation.push('BidManageMiniApp', getBidDetailParams(tender))}
      />
    </View>
  );
}

/** Route parameters that open the tender in `BidDetailScreen`, where the supplier signs up and bids. */
const getBidDetailParams = ({ tenderCode, source, tenderId }: TenderRecord) => ({
  screen: 'BidDetailScreen',
  params: {
    items: [{ bizTenderCode: tenderCode, dataSource: source, tenderId }],
    index: 0,
    canCollect: false,
    tenderStatusName: '',
    tenderDetail: { oldSysNo: tenderId, bidBasicInfoNo: tenderCode },
  },
});

/**
 * Both content and notice grow, so a short notice still fills the rest of the page with its white
 * background.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.PrimaryBgColor },
  content: { flexGrow: 1 },
  notice: {
    flexGrow: 1,
    marginVertical: 10,
    paddingTop: 16,
    paddingHorizontal: 24,
    paddingBottom: 20,
    backgroundColor: Colors.White,
  },
});
