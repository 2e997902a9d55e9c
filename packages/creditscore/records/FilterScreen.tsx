/*
 * Lets the user edit a filter condition on four tabbed pages and hands the result to the screen
 * that opened it. The route supplies the starting condition and the function that receives
 * changes, while `useFilterCondition` holds the working copy that the pages read and write.
 * Confirming passes the working copy on and goes back; resetting passes the cleared condition on
 * at once and stays open.
 */
import { DateRangeInput, TabbedFilterPages } from '@pelloq/choosers/filter-pages';
import { useState } from 'react';
import { CategoryMultiSelect } from '../choosers/CategoryMultiSelect';
import { OrgTreeView } from '../choosers/OrgTreeView';
import { RuleTypeDimensionChooser } from '../choosers/RuleTypeDimensionChooser';
import { useFilterCondition } from '../filterCondition';
import type { CreditScreenProps } from '../routes';

export function FilterScreen({ navigation, route }: CreditScreenProps<'FilterScreen'>) {
  const { condition: initialCondition, updateCondition: applyCondition } = route.params;
  // `set` gathers what else the hook returns, which are the setters that the pages below receive.
  const { condition, resetCondition, ...set } = useFilterCondition(initialCondition);
  const [resets, setResets] = useState(0);
  const { tabIndex, path, selectedItem, headerIndex, nodeMap, selTypeAndDimension, createTimeRange } = condition;

  return (
    <TabbedFilterPages
      index={tabIndex}
      onIndexChange={set.setTabIndex}
      pages={[
        {
          title: '所属组织',
          content: (
            <OrgTreeView
              // Remounts the tree after a reset, because it stores the selection in its own state.
              key={resets}
              inputPath={path}
              outputPath={set.setPath}
              inputSelectedItem={selectedItem}
              outPutSelectedItem={set.setSelectedItem}
            />
          ),
        },
        {
          title: '类型与维度',
          content: <RuleTypeDimensionChooser input={selTypeAndDimension} output={set.setSelTypeAndDimension} />,
        },
        {
          title: '品类',
          content: (
            <CategoryMultiSelect indexValue={[headerIndex, set.setHeaderIndex]} nodeValue={[nodeMap, set.setNodeMap]} />
          ),
        },
        {
          title: '创建时间',
          content: <DateRangeInput input={createTimeRange} output={set.setCreateTimeRange} />,
        },
      ]}
      onReset={() => {
        // The new number changes the key of the organisation tree, so React discards its old
        // state.
        setResets(resets + 1);
        // Uses the return value of `resetCondition`, because `condition` still holds the values
        // from before the reset in this render.
        applyCondition?.(resetCondition());
      }}
      onConfirm={() => {
        applyCondition?.({ tabIndex, path, selectedItem, headerIndex, nodeMap, selTypeAndDimension, createTimeRange });
        navigation.goBack();
      }}
    />
  );
}
