/*
 * Loads one tender and lays out its page: header on top, then either the announcement or the
 * steps. The loaded progress, the step actions and the opener of the contact sheet go down through
 * `BidTrackingContent`, so the parts below need no props for them. The notice sheet and the
 * contact sheet sit outside the query; closing the notice sheet loads the tender again.
 */
import { useApplicationContext } from '@pelloq/application';
import { PrimaryLoading } from '@pelloq/look/loading';
import { useDetailLoader } from '@pelloq/records/detail-loader';
import { Query } from '@pelloq/ui-kit/query';
import { ScrollView } from '@pelloq/ui-kit/scroll-view';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ContactInfoSheet } from '../contact/ContactInfoSheet';
import { AnnouncementBody } from '../notices/AnnouncementBody';
import { NoticeSheet, type NoticeSheetReference } from '../notices/NoticeSheet';
import type { TenderItem } from '../routes';
import { TenderNodeCode } from '../steps/nodeRules';
import { TenderNodeSteps } from '../steps/TenderNodeSteps';
import { BidTrackingContent } from './BidTrackingContent';
import { MerridanTenderHeader } from './MerridanTenderHeader';
import { TandrelTenderHeader } from './TandrelTenderHeader';
import { useNodeActions } from './useNodeActions';
import { useTenderDetailData } from './useTenderDetailData';

type TenderDetailProps = {
  item: TenderItem;
  /** Status name from the tender list, used if the response contains none. */
  statusName?: string;
};

/** Detail page of a tender: its header, its steps, and the sheets with documents and forms that the steps open. */
export function TenderDetail({ item, statusName }: TenderDetailProps) {
  // Decides the header, the body and which change IDs are used.
  const isTandrel = useApplicationContext().appName === 'tandrel';
  const data = useTenderDetailData(item);
  const tender = useDetailLoader(data.initData, { onFocus: true });
  const [showsContact, setShowsContact] = useState(false);
  const notice = useRef<NoticeSheetReference>(null);
  // `notice.current` is read when an action runs, not during render, as the ref is still null
  // before the sheet has mounted.
  const actions = useNodeActions({ data, tender, showModal: options => notice.current?.show(options) });

  const progress = tender.data;
  // The form starts from the contact of the sign-up step. Without that step or its contact, the
  // sheet gets an empty object and opens blank.
  const contact = progress?.trackingInfo.find(({ nodeCode }) => nodeCode === TenderNodeCode.signUp)?.contactInfo;

  // In the Tandrel app a tender from source 1 gets steps and one from source 2 only its
  // announcement; other apps show steps for both. The status from the response wins, and `||` lets
  // `statusName` replace an empty one too.
  return (
    <View style={styles.page}>
      <Query queryResult={tender} renderLoading={() => <PrimaryLoading />}>
        {progress && (
          <BidTrackingContent
            value={{
              ...progress,
              usesOldChangeIds: isTandrel || item.dataSource === 'V1',
              actions,
              openContactSheet: () => setShowsContact(true),
            }}
          >
            <ScrollView contentContainerStyle={styles.content}>
              {isTandrel ? (
                <TandrelTenderHeader
                  item={item}
                  tender={progress.tenderDetails}
                  status={progress.tenderDetails.tenderStatusName || statusName}
                  signFor={actions.signFor}
                />
              ) : (
                <MerridanTenderHeader tender={progress.tenderDetails} />
              )}
              {isTandrel && item.dataSource !== 1 ? (
                <AnnouncementBody tender={progress.tenderDetails} />
              ) : (
                <TenderNodeSteps />
              )}
            </ScrollView>
          </BidTrackingContent>
        )}
      </Query>
      {actions.signing && <PrimaryLoading />}
      <NoticeSheet ref={notice} onClose={tender.refetch} />
      <ContactInfoSheet
        visible={showsContact}
        initParams={contact ?? {}}
        onRequestClose={() => setShowsContact(false)}
        update={data.updatebindUpdateContactInfo}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { flexGrow: 1, gap: 10, padding: 11, paddingBottom: 24 },
});
