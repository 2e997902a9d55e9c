import { Colors, DivideBorderStyles } from '@pelloq/business/look';
import { QueryPagingList } from '@pelloq/business/paged-list';
import { TitleValueRow } from '@pelloq/business/title-value-row';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import type { RootScreenProps } from '../../routes/types';
import { EnterpriseAssetsFilterHeader } from './EnterpriseAssetsFilterHeader';
import { type EnterpriseQualification, validityOf } from './qualification';
import { useEnterpriseAssets, useQualificationTypes } from './useEnterpriseAssets';

export function EnterpriseAssetsScreen({ navigation }: RootScreenProps<'EnterpriseAssetsScreen'>) {
  const { enums, getConfig } = useQualificationTypes();
  const { pagingData, filter, setStatus } = useEnterpriseAssets();

  const loadTypes = useEffectEvent(getConfig);
  useEffect(() => void loadTypes(), []);

  return (
    <View style={styles.page}>
      <EnterpriseAssetsFilterHeader types={enums} loadTypes={getConfig} onFilter={setStatus}>
        <QueryPagingList
          {...pagingData}
          // The rows of another filter begin at their top.
          key={JSON.stringify(filter)}
          keyExtractor={({ code }) => code}
          renderItem={({ item }) => (
            <QualificationCard
              data={item}
              onPress={() => navigation.navigate('EnterpriseAssetsDetailScreen', { code: item.code })}
            />
          )}
          ItemSeparatorComponent={() => <View style={styles.gap} />}
          contentContainerStyle={styles.content}
        />
      </EnterpriseAssetsFilterHeader>
    </View>
  );
}

const QualificationCard = ({ data, onPress }: { data: EnterpriseQualification; onPress: () => void }) => (
  <Touchable role="button" onPress={onPress} style={styles.card}>
    <View style={[styles.heading, DivideBorderStyles.bottom]}>
      <Text style={styles.name}>{data.qualifyName}</Text>
      <Text style={styles.number}>编号：{data.licenceNo}</Text>
    </View>
    <TitleValueRow title="等级" value={data.qualifyGradeName} empty="--" />
    <TitleValueRow title="有效期" value={validityOf(data)} empty="--" />
  </Touchable>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.PrimaryBgColor },
  content: { padding: 12 },
  gap: { height: 10 },
  card: { gap: 6, padding: 14, borderRadius: 8, backgroundColor: Colors.White },
  heading: { gap: 4, marginBottom: 4, paddingBottom: 10 },
  name: { fontSize: 15, lineHeight: 22, fontWeight: 'bold', color: Colors.PrimaryFontColor },
  number: { fontSize: 12, lineHeight: 18, color: Colors.PlaceholderTextColor },
});
