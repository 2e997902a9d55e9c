/*
 * Puts the shared organisation and category pages in front of the caller's own pages. Edits on the
 * shared pages go straight into the state behind `filter`, through its setters. The list behind
 * the screen hears of them only on reset or confirm, when the values are handed back and the
 * screen closes.
 */
import { FilterPages } from '@pelloq/choosers/filter-pages';
import type { ComponentProps } from 'react';
import { OrgTreeView } from '../../choosers/OrgTreeView';
import type { FilterCondition, useFilterCondition } from '../../filterCondition';
import { useCreditNavigation } from '../../useCreditNavigation';
import { SupplierCategoryMultiSelect } from './SupplierCategoryMultiSelect';

type SupplierFilterPagesProps = {
  filter: ReturnType<typeof useFilterCondition>;
  /** The pages of one list alone, and what is chosen on them. */
  ownPages: ComponentProps<typeof FilterPages>['pages'];
  /**
   * Spread last on confirm, so a key that is also a shared one replaces the shared value.
   */
  own: Partial<FilterCondition>;
  handBack?: (changes: Partial<FilterCondition>) => void;
};

/** The filters of a supplier's results: organisation and category, which hold for every list, then the list's own. */
export function SupplierFilterPages({ filter, ownPages, own, handBack }: SupplierFilterPagesProps) {
  const navigation = useCreditNavigation();
  // `set` collects what remains of the hook's result, which includes the setters that the pages
  // below use.
  const { condition, resetCondition, ...set } = filter;
  const { tabIndex, path, selectedItem, headerIndex, nodeCategoryMap } = condition;

  // Hands over the values before going back. Without `handBack`, the screen just closes.
  function leaveWith(changes: Partial<FilterCondition>) {
    handBack?.(changes);
    navigation.goBack();
  }

  return (
    <FilterPages
      index={tabIndex}
      onIndexChange={set.setTabIndex}
      pages={[
        {
          title: '所属组织',
          content: (
            <OrgTreeView
              inputPath={path}
              outputPath={set.setPath}
              inputSelectedItem={selectedItem}
              outPutSelectedItem={set.setSelectedItem}
            />
          ),
        },
        {
          title: '品类',
          content: (
            <SupplierCategoryMultiSelect
              indexValue={[headerIndex, set.setHeaderIndex]}
              nodeValue={[nodeCategoryMap, set.setNodeCategoryMap]}
            />
          ),
        },
        ...ownPages,
      ]}
      onReset={() => leaveWith(resetCondition())}
      onConfirm={() => leaveWith({ tabIndex, path, selectedItem, headerIndex, nodeCategoryMap, ...own })}
    />
  );
}
