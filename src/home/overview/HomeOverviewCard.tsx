/*
 * Builds the home page's overview card from two separate sources: the message and to-do statistics
 * for the counters, and the business information for the indicators below them. Only the loading
 * flag of the business information goes to HomeCardContent, so the counters don't wait for the
 * indicators.
 */
import { StyleSheet } from 'react-native';
import { HomeCard, HomeCardContent } from '../../home-cards/HomeCard';
import { HomeSectionHeader } from '../../home-cards/HomeSectionHeader';
import { useTodoMessageStatistics } from '../../messages';
import { BusinessIndicators } from './BusinessIndicators';
import { useBusinessInfo } from './businessInfo';
import { HomeCounters } from './HomeCounters';

export function HomeOverviewCard() {
  // Either value may still be undefined here, because HomeCounters accepts that and leaves the
  // number out.
  const { messageStatisticsData, appStatisticsData } = useTodoMessageStatistics();
  const { businessInfo, loading } = useBusinessInfo();

  return (
    <HomeCard style={styles.card}>
      <HomeCounters data={{ messageStatistics: messageStatisticsData, appStatistics: appStatisticsData }} />
      <HomeSectionHeader title="经营动态" />
      <HomeCardContent loading={loading} rows={3}>
        {businessInfo?.indicators?.length && <BusinessIndicators data={businessInfo} style={styles.indicators} />}
      </HomeCardContent>
    </HomeCard>
  );
}

const styles = StyleSheet.create({
  // Reduces the gap to the banner above.
  card: { marginTop: -8, paddingTop: 8 },
  indicators: { marginTop: 16 },
});
