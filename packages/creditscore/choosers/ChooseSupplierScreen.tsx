/*
 * Offers a supplier search and hands the tapped supplier to the callback before going back,
 * without a separate confirmation.
 */
import type { CreditScreenProps } from '../routes';
import { SearchableSelectList } from './SearchableSelectList';
import { SupplierNameRow } from './SupplierNameRow';
import { useSupplierSearch } from './searches';

export function ChooseSupplierScreen({ navigation, route }: CreditScreenProps<'ChooseSupplierScreen'>) {
  // All parameters except the callback go into the search, so a newly added route parameter does
  // too.
  const { callback, ...query } = route.params;
  const { pager, changeParams } = useSupplierSearch(query);

  return (
    <SearchableSelectList
      placeholder="请输入分供方名称"
      onSearch={changeParams}
      pager={pager}
      getKey={({ supplierCode }) => supplierCode}
      renderRow={supplier => (
        <SupplierNameRow
          name={supplier.supplierName}
          onPress={() => {
            callback?.(supplier);
            navigation.goBack();
          }}
        />
      )}
    />
  );
}
