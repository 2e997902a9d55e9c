import { Colors } from '@pelloq/look';
import { Gradient } from '@pelloq/ui-kit/gradient';
import { KeyboardAwareScrollView } from '@pelloq/ui-kit/keyboard';
import { useDeferredValue } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { HomeDynamicSection } from '../news/HomeDynamicSection';
import { HomeAppCards } from './apps/HomeAppCards';
import { HomeEvaluationCard } from './evaluation/HomeEvaluationCard';
import { HomeOpportunitySection } from './opportunities/HomeOpportunitySection';
import { HomeBanner } from './overview/HomeBanner';
import { HomeOverviewCard } from './overview/HomeOverviewCard';

/** Home tab. Each card loads its own data, so that no card has to wait for the others. */
export function HomeScreen() {
  const { top } = useSafeAreaInsets();
  // Renders the cards below the visible part later, so that they don't delay the app's start.
  const showsLowerCards = useDeferredValue(true, false);

  return (
    <KeyboardAwareScrollView style={styles.page} contentContainerStyle={styles.content}>
      <Gradient colors={skyColors} locations={skyStops} direction="vertical" style={styles.sky} />
      <HomeBanner style={{ marginTop: top + 20 }} />
      <HomeOverviewCard />
      <HomeOpportunitySection />
      {showsLowerCards && (
        <>
          <HomeDynamicSection />
          <HomeEvaluationCard />
          <HomeAppCards />
        </>
      )}
    </KeyboardAwareScrollView>
  );
}

const skyHeight = 180;
/** Height over which the gradient's white fades into the page's background colour. */
const fadeHeight = 60;
const skyColors = [Colors.PrimaryColor, Colors.White, Colors.PrimaryBgColor];
const skyStops = [0, skyHeight / (skyHeight + fadeHeight), 1];

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.PrimaryBgColor },
  content: { gap: 12, paddingHorizontal: 16, paddingBottom: 20 },
  sky: { position: 'absolute', top: 0, right: 0, left: 0, height: skyHeight + fadeHeight },
});
