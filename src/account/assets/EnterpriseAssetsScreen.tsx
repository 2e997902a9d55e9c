/*
 * Shows the company's qualifications as a paged list of cards below a filter bar. Choices in the
 * bar go to `setStatus`, which changes the request parameters behind `pagingData`, so the list and
 * the filter share no state in this component. Pressing a card opens the detail screen with the
 * code of that qualification.
 */
import { Colors } from '@pelloq/look';
import { CardList } from '@pelloq/records/card-list';
import { useDetailLoader } from '@pelloq/records/detail-loader';
import { RecordCard } from '@pelloq/records/record-card';
import { StyleSheet, View } from 'react-native';
import type { RootScreenProps } from '../../routes';
import { EnterpriseAssetsFilterHeader } from './EnterpriseAssetsFilterHeader';
import { type EnterpriseQualification, getValidityText } from './qualification';
import { useEnterpriseAssets, useQualificationTypes } from './useEnterpriseAssets';

export function EnterpriseAssetsScreen({ navigation }: RootScreenProps<'EnterpriseAssetsScreen'>) {
  const { enums, getConfig } = useQualificationTypes();
  const { pagingData, setStatus } = useEnterpriseAssets();

  // The loaded types are not read from this loader. `getConfig` writes them to storage, from where
  // they arrive as `enums`; the loader serves to start the request and to report its state.
  const typesLoader = useDetailLoader(getConfig);

  return (
    <View style={styles.page}>
      <EnterpriseAssetsFilterHeader types={enums} typesLoader={typesLoader} onFilter={setStatus}>
        <CardList
          {...pagingData}
          getId={({ code }) => code}
          renderItem={({ item }) => (
            <QualificationCard
              data={item}
              onPress={() => navigation.push('EnterpriseAssetsDetailScreen', { code: item.code })}
            />
          )}
        />
      </EnterpriseAssetsFilterHeader>
    </View>
  );
}

/**
 * Each of the three row values can be undefined, which is the case that `empty` covers.
 */
const QualificationCard = ({ data, onPress }: { data: EnterpriseQualification; onPress: () => void }) => (
  <RecordCard
    title={data.qualifyName}
    rows={[
      ['编号：', data.licenceNo],
      ['等级', data.qualifyGradeName],
      ['有效期', getValidityText(data)],
    ]}
    empty="--"
    onPress={onPress}
  />
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.PrimaryBgColor },
});
