/*
 * Shows recommended tenders and procurement plans in two tabs of one card. Both lists come from
 * useHomeOpportunities, and each tab has its own loading state, so a slow request doesn't hold up
 * the other tab. The header's action depends on the active tab: tenders open a screen of the app,
 * whereas plans open a web page whose URL has to be requested first.
 */
import { HomeTabs } from '@pelloq/records/home-tabs';
import { useOpenAfterRequest } from '@pelloq/records/open-after-request';
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { HomeCard, HomeCardContent } from '../../home-cards/HomeCard';
import { HomeSectionHeader } from '../../home-cards/HomeSectionHeader';
import { RecommendTenderList } from '../../tenders/RecommendTenderList';
import { CollectPlanList } from './CollectPlanList';
import { useHomeOpportunities } from './useHomeOpportunities';

/**
 * The tab keys serve both HomeTabs and the comparison in the header's onPress.
 */
const TENDERS = 1;
const PLANS = 2;

export function HomeOpportunitySection() {
  const navigation = useNavigation();
  const { trenderData, trenderCompleted, collectPlanData, collectPlanCompleted, requestJumpUrl } =
    useHomeOpportunities();
  // Follows the tab selected in HomeTabs through onTabChange. It has to start with the same key as
  // defaultActiveKey, or the header would open the wrong list until the first tab change.
  const [activeTab, setActiveTab] = useState(TENDERS);

  // Used by the header and by the plan items. The URL is requested on demand, with linkUrl passed
  // on as jumpUrl. Without plan data, no request is sent. A response without a URL makes
  // requestJumpUrl throw, so navigate never gets an empty one from it.
  const openPlans = useOpenAfterRequest(
    async () => collectPlanData && requestJumpUrl({ appKey: collectPlanData.appKey, jumpUrl: collectPlanData.linkUrl }),
    url => navigation.navigate('WebViewScreen', { url }),
    '操作失败',
  );

  return (
    <HomeCard style={styles.card}>
      <HomeSectionHeader
        title="商机"
        more
        onPress={() => (activeTab === TENDERS ? navigation.navigate('PublicTenderScreen') : openPlans())}
      />
      <HomeTabs
        defaultActiveKey={TENDERS}
        onTabChange={setActiveTab}
        tabStyle={styles.tabs}
        tabs={[
          {
            key: TENDERS,
            name: '标讯推荐',
            children: (
              <HomeCardContent loading={!trenderCompleted} rows={10}>
                {trenderData?.records?.length && (
                  <View style={styles.tenders}>
                    <RecommendTenderList data={trenderData.records} />
                  </View>
                )}
              </HomeCardContent>
            ),
          },
          {
            key: PLANS,
            name: '集采计划',
            children: (
              <HomeCardContent loading={!collectPlanCompleted} rows={10}>
                {collectPlanData?.records?.length && (
                  <CollectPlanList data={collectPlanData.records} jumpToCollectPlan={openPlans} />
                )}
              </HomeCardContent>
            ),
          },
        ]}
      />
    </HomeCard>
  );
}

const styles = StyleSheet.create({
  card: { paddingBottom: 4 },
  tabs: { marginTop: 14 },
  // Compensates for the padding of the tender cards.
  tenders: { marginHorizontal: -14 },
});
