/*
 * Loads the first-level supplier categories for an organization and offers them as a list in which
 * one can be chosen. It keeps no selection of its own: a press reports the whole category, and the
 * highlight moves once the parent passes that category back as `initCategory`. The query wrapper
 * receives the query result, and until there is data no options are rendered.
 */
import { useApplicationContext } from '@pelloq/application';
import { getExplicitErrorIfNoData, type ResponseEnvelope, useHttpQuery } from '@pelloq/http';
import { listBoxRoleProps } from '@pelloq/ui-kit/list-box';
import { Query } from '@pelloq/ui-kit/query';
import { ScrollView } from '@pelloq/ui-kit/scroll-view';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { StyleSheet } from 'react-native';
import { Colors } from '../colors';
import type { SupplierCategory } from '../list/filterCondition';
import { AppURL } from '../paths';

type FirstLevelCategoryFilterProps = {
  /**
   * Sent as a request parameter, so the categories on offer can depend on the organization.
   */
  orgCode?: string;
  /**
   * The current choice, despite its name. It is read on each render, not just the first.
   */
  initCategory?: SupplierCategory;
  /**
   * Receives the complete category, including the name, not just its number.
   */
  onSelectChange: (category: SupplierCategory) => void;
};

export function FirstLevelCategoryFilter({ orgCode, initCategory, onSelectChange }: FirstLevelCategoryFilterProps) {
  const { primaryColor } = useApplicationContext();
  const query = useHttpQuery<ResponseEnvelope<SupplierCategory[]>>({
    name: 'dorvel',
    url: AppURL.MODULE_MISCONDUCT.FIRST_LEVEL_CATEGORY,
    option: { params: { orgCode } },
    translateRespError: getExplicitErrorIfNoData,
  });

  return (
    <Query queryResult={query}>
      <ScrollView {...listBoxRoleProps} aria-label="判定分类">
        {query.data?.data?.map(category => {
          // Compares numbers rather than objects, because a category chosen earlier may come from
          // a previous response and be a different object.
          const isChosen = category.supplierCategoryNo === initCategory?.supplierCategoryNo;
          return (
            <Touchable
              key={category.supplierCategoryNo}
              role="option"
              aria-selected={isChosen}
              onPress={() => onSelectChange(category)}
              style={styles.row}
            >
              <Text numberOfLines={1} style={[styles.name, isChosen && { color: primaryColor }]}>
                {category.supplierCategoryName}
              </Text>
            </Touchable>
          );
        })}
      </ScrollView>
    </Query>
  );
}

const styles = StyleSheet.create({
  row: { justifyContent: 'center', height: 56, paddingHorizontal: 16 },
  name: { fontSize: 16, color: Colors.PrimaryFontColor },
});
