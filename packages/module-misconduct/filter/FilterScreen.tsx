/*
 * Lets the user edit a draft of the list's filter on four tabs: revert status, category, effective
 * date and revert date. The draft starts from the condition in the route parameters, and each tab
 * writes its own field to it. The list is changed through the callback from the route, on
 * confirming or resetting. Leaving the screen in another way discards the draft.
 */
import { DateRangeInput, TabbedFilterPages } from '@pelloq/choosers/filter-pages';
import { emptyMisconductFilter, useFilterCondition } from '../list/filterCondition';
import type { MisconductScreenProps } from '../routes';
import { FirstLevelCategoryFilter } from './FirstLevelCategoryFilter';
import { RevertStatusFilter } from './RevertStatusFilter';

export function FilterScreen({ navigation, route }: MisconductScreenProps<'FilterScreen'>) {
  // Renamed because the draft has functions of the same names: `applyCondition` changes the list,
  // `updateCondition` only the draft.
  const { orgCode, condition: initialCondition, updateCondition: applyCondition } = route.params;
  const { condition, updateCondition } = useFilterCondition(initialCondition);
  const { tabIndex, effectTimeDate, revertTimeDate, revertState, category } = condition;

  return (
    <TabbedFilterPages
      index={tabIndex}
      onIndexChange={index => updateCondition({ tabIndex: index })}
      pages={[
        {
          title: '解除状态',
          content: (
            <RevertStatusFilter
              initRevertStatus={revertState}
              onRevertStatusChange={chosen => updateCondition({ revertState: chosen })}
            />
          ),
        },
        {
          title: '判定分类',
          content: (
            <FirstLevelCategoryFilter
              orgCode={orgCode}
              initCategory={category}
              onSelectChange={chosen => updateCondition({ category: chosen })}
            />
          ),
        },
        {
          title: '生效日期',
          content: (
            <DateRangeInput input={effectTimeDate} output={range => updateCondition({ effectTimeDate: range })} />
          ),
        },
        {
          title: '解除日期',
          content: (
            <DateRangeInput input={revertTimeDate} output={range => updateCondition({ revertTimeDate: range })} />
          ),
        },
      ]}
      onReset={() => {
        // Clears the draft, so the tabs no longer show the old choices.
        updateCondition(emptyMisconductFilter);
        // Clears the list's filter at once, since the screen stays open after a reset and the user
        // may then go back without confirming.
        applyCondition?.(emptyMisconductFilter);
      }}
      onConfirm={() => {
        // Leaves out the tab index, which matters only for this screen's display.
        applyCondition?.({ effectTimeDate, revertTimeDate, revertState, category });
        navigation.goBack();
      }}
    />
  );
}
