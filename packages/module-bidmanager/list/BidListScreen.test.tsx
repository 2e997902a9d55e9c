/*
 * Takes the list screen of the Tandrel app from its first request to an opened tender. The
 * requests have to be answered in the order in which the screen sends them: first the statuses,
 * which determine the tabs, then the tenders of the selected tab.
 */
import { ApplicationContext, type ApplicationValue } from '@pelloq/application';
import { createTestNetwork } from '@pelloq/http/testing';
import { formatServerDate } from '@pelloq/look/date';
import { createStackNavigator } from '@pelloq/navigation';
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import type { BidRoutes, BidScreenProps } from '../routes';
import { BidListScreen } from './BidListScreen';

const Stack = createStackNavigator<BidRoutes>();
/**
 * Prints the received items, so the test can read the navigation parameters from the screen.
 */
const Detail = ({ route }: BidScreenProps<'BidDetailScreen'>) => JSON.stringify(route.params.items);

test('lists the tenders of the older services in the Tandrel app', async () => {
  const { requests, wrapper } = createTestNetwork();
  const application = {
    appName: 'tandrel',
    primaryColor: '#027ECC',
    config: { env: 'qa' },
    getKelbrinConfig: () => ({}),
  };
  render(
    <ApplicationContext value={application as unknown as ApplicationValue}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="BidListScreen" component={BidListScreen} />
          <Stack.Screen name="BidDetailScreen" component={Detail} />
        </Stack.Navigator>
      </NavigationContainer>
    </ApplicationContext>,
    { wrapper },
  );
  // Waits until the latest request is the expected one, since the next one is sent only after the
  // screen has processed the previous answer.
  const answer = async (path: string, data: unknown) => {
    await waitFor(() => expect(requests.at(-1)?.url).toMatch(path));
    await act(async () => requests.at(-1)?.respond({ success: true, data }));
  };

  await answer('/getTenderStatusList', [
    { code: 3, name: '报名中' },
    { code: 8, name: '已中标' },
  ]);
  const tender = {
    tenderName: '钢材采购',
    bizTenderCode: 'T-1',
    oldSysNo: 66,
    dataSourceType: 1,
    tenderStatusName: '报名中',
    signUpEndDate: Date.now() + 90_000_000,
  };
  // Times without an offset are in China's time zone, regardless of where the test runs.
  const closed = { ...tender, tenderName: '水泥采购', signUpEndDate: formatServerDate(Date.now() - 3_600_000) };
  await answer('/supplierTenderList', { list: [tender, closed], totalNum: 2 });
  expect(requests.at(-1)?.body).toMatchObject({ param: {}, pageNum: 1 });
  expect(screen.getAllByText('报名截止：')).toHaveLength(2);
  expect(screen.queryByText('发布时间：')).toBeNull();
  expect(document.body.textContent).toContain('项目状态：报名中');
  // The open tender ends in 90,000,000 ms, or 25 hours, which counts as one day. The one that
  // closed an hour ago shows no remaining time, so there is a single match.
  expect(document.body.textContent?.match(/剩余[^天]*天/g)).toEqual(['剩余1天']);

  fireEvent.click(screen.getByText('钢材采购'));
  // For the detail page, `oldSysNo` 66 becomes `tenderId` and `dataSourceType` 1 becomes
  // `dataSource`.
  expect(await screen.findByText(/"bizTenderCode":"T-1","dataSource":1,"tenderId":66/)).toBeTruthy();
});
