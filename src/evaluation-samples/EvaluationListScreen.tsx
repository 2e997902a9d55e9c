/*
 * Shows one set of sample records as evaluation, warning or rating cards. A press in the tab bar
 * reports its key through `onChange`, the screen stores it, and the key selects the card component
 * for the next render.
 */
import { Colors } from '@pelloq/look';
import { CardList } from '@pelloq/records/card-list';
import { SearchBar } from '@pelloq/ui-kit/input';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { RootScreenProps } from '../routes';
import { sampleEvaluations } from './evaluations';
import { type EvaluationTab, ListBaseStatusFilter } from './ListBaseStatusFilter';
import { EvaluationResultCard, RatingResultCard, WarningResultCard } from './ResultCards';

const cards = { evaluation: EvaluationResultCard, warning: WarningResultCard, level: RatingResultCard };

export function EvaluationListScreen({ navigation }: RootScreenProps<'EvaluationListScreen'>) {
  // Must start with the same key as the tab bar's own state, because the bar doesn't call
  // `onChange` before the first press.
  const [tab, setTab] = useState<EvaluationTab>('evaluation');
  const Card = cards[tab];

  // A layout effect runs before the screen is painted, so the header button doesn't appear late.
  useLayoutEffect(() => {
    navigation.setOptions({
      headerRight: () => (
        <Touchable hitSlop={12} onPress={() => navigation.push('AddScoreApplicationScreen')} style={styles.apply}>
          <Text style={styles.applyText}>加分申请</Text>
        </Touchable>
      ),
    });
  }, [navigation]);

  // The `data` array is the same for all tabs, so `extraData` gives the list a value that changes
  // with the tab.
  return (
    <View style={styles.page}>
      <View style={styles.search}>
        <SearchBar placeholder="请输入合同名称/合同编号" />
      </View>
      <ListBaseStatusFilter onChange={setTab} />
      <CardList
        data={sampleEvaluations}
        isNoMore
        enablePullToRefresh={false}
        extraData={tab}
        getId={({ sysNo }) => sysNo}
        renderItem={({ item }) => <Card data={item} />}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.PrimaryBgColor },
  apply: { marginRight: 16 },
  applyText: { fontSize: 14, color: Colors.PrimaryColor },
  search: { paddingHorizontal: 16, paddingVertical: 8, backgroundColor: Colors.White },
});
