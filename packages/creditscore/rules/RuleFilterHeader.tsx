import { ActionSheet } from '@pelloq/ui-kit/action-sheet';
import { Icon } from '@pelloq/ui-kit/icon';
import { SearchBar } from '@pelloq/ui-kit/input';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../look';
import type { RuleDimension } from '../service/masterData';
import { SectionTitle } from './rows';
import { isSelectableDimension, useRuleDimensions } from './useRuleDimensions';

type RuleFilterHeaderProps = {
  title: string;
  categoryCode?: string;
  organizationCode?: string;
  projectOrgCode?: string;
  ruleType?: number;
  onChangeRuleName: (name: string) => void;
  /** Called with the selected dimension, or with undefined for all dimensions. */
  onChangeDimension: (dimension?: string) => void;
};

/** Header of a list of rules, with a search field and a filter for the evaluation dimension. */
export function RuleFilterHeader({ title, onChangeRuleName, onChangeDimension, ...query }: RuleFilterHeaderProps) {
  const { dimensionList } = useRuleDimensions(query);
  const [chosen, setChosen] = useState<RuleDimension>();

  // Uses an action sheet instead of a dropdown menu. The header scrolls with the list, so there may be no space for a
  // menu below it.
  const chooseDimension = () =>
    ActionSheet.show({
      title: '评价维度',
      actions: [undefined, ...dimensionList.filter(isSelectableDimension)].map(dimension => ({
        children: dimension?.title ?? '全部',
        textStyle: dimension?.value === chosen?.value && styles.chosen,
        onPress() {
          setChosen(dimension);
          onChangeDimension(dimension?.value);
        },
      })),
    });

  return (
    <View>
      <SectionTitle title={title} />
      <View style={styles.filters}>
        <View style={styles.search}>
          <SearchBar
            placeholder="请输入规则名称"
            maxLength={50}
            emptySubmitEditing
            onSubmitEditing={onChangeRuleName}
          />
        </View>
        <Touchable role="button" onPress={chooseDimension} style={styles.dimension}>
          <Text numberOfLines={1} style={[styles.text, chosen && styles.chosen]}>
            {chosen?.title ?? '评价维度'}
          </Text>
          <Icon name="icgeneral_arrow" size={10} color={chosen ? Colors.PrimaryColor : Colors.PrimaryFontColor} />
        </Touchable>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  filters: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 15, paddingBottom: 4 },
  search: { flex: 1 },
  dimension: { flexDirection: 'row', alignItems: 'center', gap: 4, maxWidth: 110, minHeight: 36 },
  text: { flexShrink: 1, fontSize: 14, color: Colors.PrimaryFontColor },
  chosen: { color: Colors.PrimaryColor },
});
