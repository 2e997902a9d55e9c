import { useTenderOrgCode } from '@pelloq/business/menus';
import type { CreditScreenProps } from '../routes';
import { TwoColumnChooser } from './TwoColumnChooser';
import { useSupplierCategoryTree } from './useCategoryTree';

export function ChooseCategorySuppilerScreen({ navigation, route }: CreditScreenProps<'ChooseCategorySuppilerScreen'>) {
  const { callback, isMultiSelect, multiCallBack, multiDefaultData, organizationCode } = route.params;
  const ownOrganizationCode = useTenderOrgCode();
  const { queryResult, categoryList } = useSupplierCategoryTree(organizationCode || ownOrganizationCode);

  return (
    <TwoColumnChooser
      queryResult={queryResult}
      categories={categoryList}
      childrenOf={({ children = [] }) => children}
      describe={({ categoryCode, categoryName }) => ({ code: categoryCode, name: categoryName })}
      multiple={isMultiSelect}
      chosenAtFirst={multiDefaultData}
      onConfirm={chosen => {
        if (isMultiSelect) multiCallBack?.(chosen);
        else callback?.(chosen[0]);
        navigation.goBack();
      }}
    />
  );
}
