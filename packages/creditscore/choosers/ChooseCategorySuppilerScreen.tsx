/*
 * Connects the supplier category tree to the two-column selection. These nodes hold code, name and
 * children directly, and missing children count as none.
 */
import { useUserOrgCodeOrDefault } from '@pelloq/records/rights';
import type { CreditScreenProps } from '../routes';
import { TwoColumnCategorySelect } from './TwoColumnCategorySelect';
import { useSupplierCategoryTree } from './useCategoryTree';

export function ChooseCategorySuppilerScreen({ route: { params } }: CreditScreenProps<'ChooseCategorySuppilerScreen'>) {
  const ownOrganizationCode = useUserOrgCodeOrDefault();
  // An empty organization code also falls back to the user's own organization, which `??` would
  // not do.
  const { queryResult, categoryList } = useSupplierCategoryTree(params.organizationCode || ownOrganizationCode);

  return (
    <TwoColumnCategorySelect
      queryResult={queryResult}
      categories={categoryList}
      getChildren={({ children = [] }) => children}
      describe={({ categoryCode, categoryName }) => ({ code: categoryCode, name: categoryName })}
      params={params}
    />
  );
}
