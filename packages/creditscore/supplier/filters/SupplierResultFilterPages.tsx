/*
 * Combines the two shared filter pages with the pages of one result list and reports the outcome
 * to the opener. The shared pages read from `condition` and write through the setters of `filter`,
 * so this state has to live in the caller. Confirming sends the shared values together with
 * `ownValues`, while resetting sends whatever `resetCondition` returns.
 */
import { TabbedFilterPages } from '@pelloq/choosers/filter-pages';
import type { ComponentProps } from 'react';
import { OrgTreeView } from '../../choosers/OrgTreeView';
import type { FilterCondition, useFilterCondition } from '../../filterCondition';
import { useCreditNavigation } from '../../useCreditNavigation';
import { SupplierCategoryMultiSelect } from './SupplierCategoryMultiSelect';

type SupplierFilterPagesProps = {
  /**
   * The caller passes the whole result of the hook, so that its own pages and the shared ones can
   * work on the same state.
   */
  filter: ReturnType<typeof useFilterCondition>;
  /** Additional filter pages that only this list has. */
  ownPages: ComponentProps<typeof TabbedFilterPages>['pages'];
  /** Filters that the user has selected on `ownPages`. */
  ownValues: Partial<FilterCondition>;
  /**
   * Gets only the keys of the shared pages and of `ownValues` on confirm, so the receiver has to
   * merge them into its full condition.
   */
  applyCondition?: (changes: Partial<FilterCondition>) => void;
};

/** Filter pages for a list of the supplier's results. All lists share the pages for organisation and category. */
export function SupplierResultFilterPages({ filter, ownPages, ownValues, applyCondition }: SupplierFilterPagesProps) {
  const navigation = useCreditNavigation();
  const { condition, resetCondition, ...set } = filter;
  const { tabIndex, path, selectedItem, headerIndex, nodeCategoryMap } = condition;

  // Used by both buttons, so reset also closes the screen and doesn't wait for a confirmation.
  function applyAndClose(changes: Partial<FilterCondition>) {
    applyCondition?.(changes);
    navigation.goBack();
  }

  return (
    <TabbedFilterPages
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
      onReset={() => applyAndClose(resetCondition())}
      onConfirm={() => applyAndClose({ tabIndex, path, selectedItem, headerIndex, nodeCategoryMap, ...ownValues })}
    />
  );
}
