/*
 * Shows the filter fields above a supplier list and reports a choice through changeOptions,
 * passing just the fields that the choice sets. The filter itself belongs to the caller; the state
 * kept here is limited to the picked category nodes and the supplier name being typed.
 * Organization, project and category are picked on other screens, which answer through callbacks
 * handed over with the navigation.
 */
import { TextInput } from '@pelloq/ui-kit/text-input';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CategoryNode } from '../service/masterData';
import { useCreditNavigation } from '../useCreditNavigation';
import { FilterDropField, filterFieldStyle } from './FilterDropField';
import type { SupplierListFilter } from './useSupplierPage';

type SupplierFiltersProps = {
  filter: SupplierListFilter;
  changeOptions: (changes: SupplierListFilter) => void;
  /** Whether to show the filters for category and project, which only apply to performance assessments. */
  isPerformance: boolean;
};

export function SupplierFilters({ filter, changeOptions, isPerformance }: SupplierFiltersProps) {
  const navigation = useCreditNavigation();
  // Keeps the whole nodes because changeOptions is given only their codes and names, while the
  // category screen takes nodes as its preselection.
  const [categories, setCategories] = useState<CategoryNode[]>();

  const chooseOrganization = () =>
    navigation.push('ChooseOrganizationScreen', {
      callback({ entity }) {
        // Without an entity the filter keeps its current organization, in line with
        // `canClear={false}` on the field.
        if (!entity) return;
        const { organizationCode, organizationName } = entity;
        changeOptions({ organizationCode, organizationName, containSub: true });
      },
    });

  // Called without nodes to clear the category: both lists become undefined, and the category
  // screen has nothing left to preselect. Two nodes named A and B appear in the field as A/B.
  function changeCategories(nodes?: CategoryNode[]) {
    setCategories(nodes);
    changeOptions({
      categoryCodeList: nodes?.map(({ entity }) => entity.categoryCode),
      categoryNamelist: nodes?.map(({ entity }) => entity.categoryName),
    });
  }

  const chooseProject = () =>
    navigation.push('ChooseProjectScreen', {
      dataPermissionAuthKey: 'quessa_evaluation',
      evaluationManageEdit: true,
      organizationCode: filter.organizationCode,
      callback: ({ projectName, projectSysNo, projectOrgCode }) =>
        changeOptions({ projectName, projectSysNo, projectOrgCode }),
    });

  const organization = (
    <FilterDropField
      palceholder="所属组织"
      canClear={false}
      value={filter.organizationName}
      onPress={chooseOrganization}
    />
  );
  // Built once and placed in one of two spots: the first row for credit, the second row beside the
  // project for performance. The key mounts the field again when the filter's name changes.
  // Without it the old text would stay, because the field's useState reads `name` only on mount.
  const supplier = (
    <SupplierNameField
      key={filter.pjSupplierName}
      name={filter.pjSupplierName}
      onSubmit={pjSupplierName => changeOptions({ pjSupplierName })}
    />
  );

  return (
    <View style={styles.filters}>
      <View style={styles.row}>
        {organization}
        {isPerformance ? (
          <FilterDropField
            palceholder="全部品类"
            value={filter.categoryNamelist?.join('/')}
            onPress={() =>
              navigation.push('ChooseCategoryScreenV2', {
                multiDefaultData: categories,
                multiCallBack: changeCategories,
              })
            }
            onClear={() => changeCategories()}
          />
        ) : (
          supplier
        )}
      </View>
      {isPerformance && (
        <View style={styles.row}>
          <FilterDropField
            palceholder="项目选择"
            value={filter.projectName}
            onPress={chooseProject}
            onClear={() =>
              changeOptions({ projectName: undefined, projectSysNo: undefined, projectOrgCode: undefined })
            }
          />
          {supplier}
        </View>
      )}
    </View>
  );
}

type SupplierNameFieldProps = { name?: string; onSubmit: (name: string) => void };

/** Input field for a supplier name. The list is filtered when the user submits the name. */
function SupplierNameField({ name = '', onSubmit }: SupplierNameFieldProps) {
  const [text, setText] = useState(name);
  return (
    <TextInput
      aria-label="分供方名称"
      value={text}
      placeholder="分供方名称输入查询"
      clearVisible={false}
      returnKeyType="search"
      onChangeText={setText}
      onSubmitEditing={() => onSubmit(text)}
      containerStyle={filterFieldStyle}
      style={styles.text}
    />
  );
}

const styles = StyleSheet.create({
  filters: { gap: 8, paddingHorizontal: 15, paddingVertical: 10 },
  row: { flexDirection: 'row', gap: 8 },
  text: { fontSize: 14 },
});
