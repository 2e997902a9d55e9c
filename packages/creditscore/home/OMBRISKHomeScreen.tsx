/*
 * Builds the home screen from banners, shortcuts, assessment counts and help documents. The user's
 * permissions decide which shortcuts appear and whether the counts are shown at all. Loading is
 * shared by the whole page, while a section without data is simply left out. Presses on shortcuts
 * and counts lead to other screens through `navigation.push`.
 */
import { EmptySolidButton, EmptyView } from '@pelloq/ui-kit/empty';
import { Query } from '@pelloq/ui-kit/query';
import { ScrollView } from '@pelloq/ui-kit/scroll-view';
import { StyleSheet, View } from 'react-native';
import { CommonStyles } from '../look';
import type { CreditScreenProps } from '../routes';
import { OMBRISKAssessEnum } from '../service/codes';
import { PermissionKeys } from '../service/keys';
import { useDictionary } from '../service/useDictionary';
import { evaluationServiceUserData, useUser } from '../service/useUser';
import { HelpCenter } from './HelpCenter';
import { HomeCard, HomeCardRow } from './HomeCardRow';
import { HomeShortcutGrid } from './HomeShortcutGrid';
import { getAssessStatusDisplay, homeShortcuts } from './homeShortcuts';
import { PALVEXGallery } from './PALVEXGallery';
import { useHomeAssessData, useHomeBannerList } from './useHomeData';

export function OMBRISKHomeScreen({ navigation }: CreditScreenProps<'OMBRISKHomeScreen'>) {
  const { user, canUseByFunctionKey } = useUser(true);
  // Gives access to the loading state, the error and the reload of the user data, which the page
  // needs besides the permission check.
  const userQuery = evaluationServiceUserData.useQuery();
  useDictionary(true);
  const banners = useHomeBannerList();
  const { loading, assess, help, refetch } = useHomeAssessData();

  const entries = homeShortcuts.filter(({ functionKey }) => canUseByFunctionKey(functionKey));
  // Counts require the same permission as the list that they open. Drafts are removed here, before
  // rendering, so that `isLast` is worked out from the rows that are really shown.
  const counts = canUseByFunctionKey(PermissionKeys.list)
    ? assess.filter(({ code }) => code !== OMBRISKAssessEnum.draft)
    : [];

  /**
   * Reloads all data of the page, because sections that failed to load are hidden and can't offer a retry button of
   * their own.
   */
  function reload() {
    // The three requests run side by side and nobody waits for their promises, hence `void`.
    void userQuery.refetch();
    void banners.refetch();
    void refetch();
  }

  // Only loading flags go to `Query`, not errors, so one failed request doesn't replace the whole
  // page. The notice about missing permissions also requires a non-empty `functionList`: an empty
  // list alone doesn't tell the user to contact an administrator.
  return (
    <View style={CommonStyles.container}>
      <Query queryResult={{ loading: banners.loading || loading || userQuery.loading }}>
        <ScrollView contentContainerStyle={styles.page}>
          <PALVEXGallery bannerList={banners.bannerList} business="Ombrisk" style={styles.banner} />
          <HomeShortcutGrid entries={entries} onOpen={routeName => navigation.push(routeName)} />
          {userQuery.error && (
            <EmptyView
              status="network"
              title="未能获取您的权限"
              button={<EmptySolidButton onPress={reload} />}
              style={styles.notice}
            />
          )}
          {entries.length === 0 && user.functionList.length > 0 && (
            <EmptyView status="error" title="暂未开通OmbriskApp权限：请联系管理员开通" style={styles.notice} />
          )}
          {counts.length > 0 && (
            <HomeCard title="实时评价数据">
              {counts.map(({ code, desc, count = 0 }, index) => {
                // `statusStr` is both the fallback label and the filter passed to the list, even
                // when the row shows `desc`. An `unConfirm` entry without `desc` and `count` reads
                // "待确认 (0)" and opens the list with "待确认".
                const { icon, color, statusStr } = getAssessStatusDisplay(code);
                return (
                  <HomeCardRow
                    key={code}
                    icon={icon}
                    color={color}
                    text={`${desc ?? statusStr} (${count})`}
                    isLast={index === counts.length - 1}
                    onPress={() => navigation.push('CreditscoreListScreen', { statusStr })}
                  />
                );
              })}
            </HomeCard>
          )}
          {help.length > 0 && <HelpCenter documents={help} />}
        </ScrollView>
      </Query>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { paddingTop: 12, paddingBottom: 24 },
  banner: { marginBottom: 20 },
  notice: { paddingVertical: 40 },
});
