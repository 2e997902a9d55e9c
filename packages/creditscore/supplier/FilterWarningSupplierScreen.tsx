/*
 * Edits the warning filter in the same way as the assessment one, but with levels instead of
 * dimensions and the warning time instead of the effective time.
 */
import { DateRangeInput } from '@pelloq/choosers/filter-pages';
import { useFilterCondition } from '../filterCondition';
import type { CreditScreenProps } from '../routes';
import { RuleTypeLevelChooser } from './filters/RuleTypeLevelChooser';
import { SupplierResultFilterPages } from './filters/SupplierResultFilterPages';

export function FilterWarningSupplierScreen({ route }: CreditScreenProps<'FilterWarningSupplierScreen'>) {
  const filter = useFilterCondition(route.params.condition);
  // The time page reads `warningTimeRange` but writes through `setHappenTimeRange`, so look for
  // both names when changing it.
  const { selTypeAndLevel, warningTimeRange } = filter.condition;

  return (
    <SupplierResultFilterPages
      filter={filter}
      ownPages={[
        {
          title: '类型与等级',
          content: <RuleTypeLevelChooser input={selTypeAndLevel} output={filter.setSelTypeAndLevel} />,
        },
        {
          title: '预警时间',
          content: <DateRangeInput input={warningTimeRange} output={filter.setHappenTimeRange} />,
        },
      ]}
      ownValues={{ selTypeAndLevel, warningTimeRange }}
      applyCondition={route.params.updateCondition}
    />
  );
}
