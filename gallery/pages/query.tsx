import { getRecordPagingOptions, HttpClientContext, useQueryPaging } from '@pelloq/http';
import { type AppScreenProps, createStackNavigator } from '@pelloq/navigation';
import { QueryPaging } from '@pelloq/ui-kit/query';
import { LightBgTag } from '@pelloq/ui-kit/tag';
import { Text } from '@pelloq/ui-kit/text';
import { Palette } from '@pelloq/ui-kit/theme';
import { NavigationContainer } from '@react-navigation/native';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { type ListKind, listKinds, type SampleTender, sampleClient } from '../sampleService';

export const title = 'QueryPaging';

type Routes = { TenderList: undefined; Tender: { title: string } };

const Stack = createStackNavigator<Routes>();

export function Page() {
  return (
    <HttpClientContext value={sampleClient}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="TenderList" component={TenderListScreen} options={{ headerShown: false }} />
          <Stack.Screen name="Tender" component={TenderScreen} />
        </Stack.Navigator>
      </NavigationContainer>
    </HttpClientContext>
  );
}

function TenderListScreen({ navigation }: AppScreenProps<Routes, 'TenderList'>) {
  const [kind, setKind] = useState<ListKind>('三页');
  const tenders = useQueryPaging<SampleTender>(
    { url: '/tenders', method: 'POST', option: { data: { param: kind } } },
    { ...getRecordPagingOptions<SampleTender>(), pageSize: kind === '两千条' ? 100 : 20 },
  );

  return (
    <View style={styles.screen}>
      <View style={styles.kinds}>
        {listKinds.map(name => (
          <Pressable key={name} onPress={() => setKind(name)}>
            <Text style={[styles.kind, name === kind && styles.chosenKind]}>{name}</Text>
          </Pressable>
        ))}
      </View>
      <QueryPaging
        {...tenders}
        keyExtractor={tender => String(tender.id)}
        renderItem={({ item }) => (
          <TenderRow tender={item} onPress={() => navigation.push('Tender', { title: item.title })} />
        )}
      />
    </View>
  );
}

function TenderRow({ tender, onPress }: { tender: SampleTender; onPress: () => void }) {
  return (
    <Pressable style={styles.row} onPress={onPress}>
      <View style={styles.head}>
        <Text style={styles.title}>{tender.title}</Text>
        <LightBgTag title={tender.status} />
      </View>
      <Text style={styles.company}>{tender.company}</Text>
      <Text style={styles.amount}>¥{tender.amount.toLocaleString('zh-CN')}</Text>
    </Pressable>
  );
}

function TenderScreen({ route }: AppScreenProps<Routes, 'Tender'>) {
  return <Text style={styles.detail}>{route.params.title}</Text>;
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  kinds: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, padding: 12, backgroundColor: '#fff' },
  kind: { paddingHorizontal: 10, paddingVertical: 5, borderRadius: 14, fontSize: 13, backgroundColor: '#F5F6F7' },
  chosenKind: { color: '#fff', backgroundColor: Palette.Theme.Primary },
  row: { marginHorizontal: 12, marginTop: 10, padding: 12, gap: 6, borderRadius: 8, backgroundColor: '#fff' },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { flexShrink: 1, fontSize: 16, color: Palette.Text.Primary },
  company: { fontSize: 13, color: Palette.Text.Subordinate },
  amount: { fontSize: 15, color: Palette.Theme.Danger },
  detail: { padding: 24, fontSize: 16 },
});
