/*
 * Edits the assessment filter, starting from the condition in the route. Choosers write through
 * the setters of `filter`, and the route's `updateCondition` goes to the shared pages as
 * `applyCondition`.
 */
import { DateRangeInput } from '@pelloq/choosers/filter-pages';
import { RuleTypeDimensionChooser } from '../choosers/RuleTypeDimensionChooser';
import { useFilterCondition } from '../filterCondition';
import type { CreditScreenProps } from '../routes';
import { SupplierResultFilterPages } from './filters/SupplierResultFilterPages';

export function FilterAssessSupplierScreen({ route }: CreditScreenProps<'FilterAssessSupplierScreen'>) {
  const filter = useFilterCondition(route.params.condition);
  // Both fields appear twice below, in `ownPages` for editing and in `ownValues`. A further field
  // has to be added in both places.
  const { selTypeAndDimension, createTimeRange } = filter.condition;

  return (
    <SupplierResultFilterPages
      filter={filter}
      ownPages={[
        {
          title: '类型与维度',
          content: <RuleTypeDimensionChooser input={selTypeAndDimension} output={filter.setSelTypeAndDimension} />,
        },
        {
          title: '生效时间',
          content: <DateRangeInput input={createTimeRange} output={filter.setCreateTimeRange} />,
        },
      ]}
      ownValues={{ selTypeAndDimension, createTimeRange }}
      applyCondition={route.params.updateCondition}
    />
  );
}
