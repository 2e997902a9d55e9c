import { OrgTreeSelect } from '@pelloq/business/for-hosts';
import type { OrganizationRecord } from '@pelloq/choosers/select-tree';
import { type ResponseEnvelope, useHttpQuery } from '@pelloq/http';
import { createStackNavigator } from '@pelloq/navigation';
import { NavigationContainer, type NavigationProp, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { SampleButton } from '../Sample';
import { WithSandbox } from '../WithSandbox';

export const title = 'Organisation on a screen of its own';

type Routes = { Start: undefined; Choose: { onSelect: (name: string) => void } };

const Stack = createStackNavigator<Routes>();

export function Page() {
  return (
    <SafeAreaProvider>
      <WithSandbox>
        <NavigationContainer>
          <Stack.Navigator>
            <Stack.Screen name="Start" component={Start} />
            <Stack.Screen name="Choose">{({ route }) => <Choose {...route.params} />}</Stack.Screen>
          </Stack.Navigator>
        </NavigationContainer>
      </WithSandbox>
    </SafeAreaProvider>
  );
}

function Start() {
  const navigation = useNavigation<NavigationProp<Routes>>();
  const [name, setName] = useState('选择组织');
  return <SampleButton name={name} onPress={() => navigation.navigate('Choose', { onSelect: setName })} />;
}

type Answer = ResponseEnvelope<{ records: OrganizationRecord[] }>;

const levelBelow = (code = '0001') => ({ data: { param: { parentOrgCode: code }, pageNum: 1, pageSize: 50 } });

function Choose({ onSelect }: Routes['Choose']) {
  const level = useHttpQuery<Answer>({
    name: 'agw',
    method: 'POST',
    url: '/ifs/ostrel/api/ostrel/web/open/v1/organization/page/byCode/search',
    option: levelBelow(),
  });
  return (
    <OrgTreeSelect
      queryResult={{
        ...level,
        refetch: (crumb?: Partial<OrganizationRecord>) => level.refetch(levelBelow(crumb?.code)),
      }}
      dataExtract={answer => answer?.data?.records}
      textExtractor={({ name = '' }) => name}
      hasChildExtract={({ hasChildren = false }) => hasChildren}
      allowReset
      onSelect={(_, item) => onSelect(item?.name ?? '选择组织')}
    />
  );
}
