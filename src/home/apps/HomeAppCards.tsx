/*
 * Combines two lists of apps from the server with a fixed list of coming ones, all drawn by the
 * same grid. The server lists load separately, so one can show its tiles while the other still
 * shows a skeleton. Presses on loaded apps go to `onJumpApp`, those on coming apps to a toast.
 */
import { Colors, LightBackgroundColors } from '@pelloq/look';
import { Grid } from '@pelloq/ui-kit/grid';
import { Text } from '@pelloq/ui-kit/text';
import { Image, StyleSheet, View } from 'react-native';
import { HomeCard, HomeCardContent } from '../../home-cards/HomeCard';
import { HomeSectionHeader } from '../../home-cards/HomeSectionHeader';
import { Images } from '../../images';
import { showUnderConstructionToast } from '../../partner-apps';
import { AppTile } from './AppTile';
import { type ShortcutApp, useShortcutApps } from './useShortcutApps';

/** Cards with shortcuts to partner apps, and a preview of apps that will be added later. */
export function HomeAppCards() {
  const { empowerApps, lastApps, onJumpApp } = useShortcutApps();

  // An empty list makes `length && ...` yield 0, which `HomeCardContent` treats as no content, so
  // it shows its "no data" message. The same happens if `apps` is undefined after loading.
  return (
    <>
      <HomeCard>
        <HomeSectionHeader title="生态应用" />
        <HomeCardContent loading={empowerApps.loading}>
          {empowerApps.apps?.length && <AppGrid apps={empowerApps.apps} onPress={onJumpApp} />}
        </HomeCardContent>
      </HomeCard>
      <View style={styles.promotions}>
        <Image source={Images.home_promotion_1} style={styles.promotion} />
        <Image source={Images.home_promotion_2} style={styles.promotion} />
      </View>
      <HomeCard>
        <Text style={styles.outlook}>更多惊喜，敬请期待</Text>
        <AppGrid apps={comingApps} onPress={showUnderConstructionToast} />
        <HomeSectionHeader title="我的权益" />
        <HomeCardContent loading={lastApps.loading} rows={2}>
          {lastApps.apps?.length && <AppGrid apps={lastApps.apps} onPress={onJumpApp} />}
        </HomeCardContent>
      </HomeCard>
    </>
  );
}

type AppGridProps = { apps: ShortcutApp[]; onPress: (app: ShortcutApp) => void };

/**
 * The two columns must match `AppTile`, which derives its side margins from whether the index is
 * even or odd.
 */
const AppGrid = ({ apps, onPress }: AppGridProps) => (
  <View style={styles.grid}>
    <Grid
      dataSource={apps}
      column={2}
      renderItem={(app, index) => <AppTile data={app} index={index} onPress={onPress} />}
    />
  </View>
);

/**
 * These entries leave out `enable`, so their tiles carry the corner label.
 */
const comingApps: ShortcutApp[] = [
  { name: '履约动态', localUrl: Images.app_7, backgroundColor: LightBackgroundColors.blue },
  { name: '结算办理', localUrl: Images.app_8, backgroundColor: LightBackgroundColors.green },
  { name: '线上对账', localUrl: Images.app_9, backgroundColor: LightBackgroundColors.yellow },
  { name: '询价报价', localUrl: Images.app_10, backgroundColor: LightBackgroundColors.orange },
];

/**
 * On a screen 390 wide, the page padding of 32 and the gap of 10 leave 174 for each picture, which
 * gives a height of 80. At 320 wide, it is 139 by about 64.
 */
const styles = StyleSheet.create({
  // Removes the bottom margin of the last row of tiles.
  grid: { marginTop: 16, marginBottom: -10 },
  promotions: { flexDirection: 'row', gap: 10 },
  // Keeps the picture's proportions, which makes it 80 high on most phones. A fixed height would cut off its text on
  // narrow ones.
  promotion: { flex: 1, height: 'auto', aspectRatio: 174 / 80, borderRadius: 4 },
  outlook: { paddingTop: 16, fontSize: 12, textAlign: 'center', color: Colors.PlaceholderTextColor },
});
