/*
 * Checks which approval a decision is sent for when the user confirms a dialog after navigation
 * has put another approval on top. The screens run in a real stack navigator, and a test network
 * records their requests.
 */
import { ApplicationContext, type ApplicationValue } from '@pelloq/application';
import { createTestNetwork } from '@pelloq/http/testing';
import { type AppScreenProps, createStackNavigator } from '@pelloq/navigation';
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { ApprovalListSearchType } from '../codes';
import { useApprovalOperations } from '../instance/useApprovalOperations';
import type { ApprovalInstanceRecord } from '../records';
import { ApprovalActions } from './ApprovalActions';

type Routes = { Detail: { id: string } };

const Stack = createStackNavigator<Routes>();
const metrics = { frame: { x: 0, y: 0, width: 390, height: 844 }, insets: { top: 0, bottom: 0, left: 0, right: 0 } };
const application = { config: {} } as ApplicationValue;
const container = createNavigationContainerRef<Routes>();

/**
 * Derives the task's ID from the approval's ID, so that a request's body tells which approval it
 * was meant for. `hasTask` has to follow the spread to replace the hook's own lookup result.
 */
function Detail({ route }: AppScreenProps<Routes, 'Detail'>) {
  const { id } = route.params;
  return (
    <ApprovalActions
      processInstanceId={id}
      searchType={ApprovalListSearchType.TO_BE_HAND}
      record={{} as ApprovalInstanceRecord}
      operations={{ ...useApprovalOperations(id), hasTask: { loading: false, taskId: `task of ${id}`, error: null } }}
      isReloading={false}
    />
  );
}

test('sends a decision for the approval whose dialog was confirmed, even if another one has been opened since', async () => {
  const { requests, wrapper } = createTestNetwork();
  // `getId` makes the stack open B as a second screen. Without it, navigating to the same route
  // name would only change the params of A's screen.
  render(
    <ApplicationContext value={application}>
      <SafeAreaProvider initialMetrics={metrics}>
        <NavigationContainer ref={container}>
          <Stack.Navigator>
            <Stack.Screen
              name="Detail"
              component={Detail}
              initialParams={{ id: 'A' }}
              getId={({ params }) => params.id}
            />
          </Stack.Navigator>
        </NavigationContainer>
      </SafeAreaProvider>
    </ApplicationContext>,
    { wrapper },
  );
  fireEvent.click(screen.getByText('同意'));
  // Looked up before the navigation, so that the later click hits the button of A's dialog.
  const confirmButton = screen.getByText('确定');
  act(() => container.navigate('Detail', { id: 'B' }));
  await act(async () => fireEvent.click(confirmButton));
  // Other requests may be recorded too. `toMatchObject` also compares the array's length, so a
  // second decision would fail the test.
  const decisions = requests.filter(({ url }) => url.endsWith('/audit'));
  expect(decisions).toMatchObject([{ body: { taskId: 'task of A', toStatus: 2 } }]);
});
