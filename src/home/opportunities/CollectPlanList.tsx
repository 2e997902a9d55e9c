import { convertAmount } from '@pelloq/look/amount';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { StyleSheet } from 'react-native';
import type { CollectPlanRecord } from '../../plans/plan';
import { CollectPlanItem } from './CollectPlanItem';

type CollectPlanListProps = { data: CollectPlanRecord[]; jumpToCollectPlan: () => void };

/** Shows the first three procurement plans. Each of them opens the same page, which lists all plans. */
export const CollectPlanList = ({ data, jumpToCollectPlan }: CollectPlanListProps) =>
  data.slice(0, 3).map((plan, index, { length }) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: plans have no id, and the list never changes its order
    <Touchable key={index} onPress={jumpToCollectPlan}>
      <CollectPlanItem
        data={{
          type: plan.typeName,
          title: plan.planName,
          city: plan.areasName,
          level: plan.hierarchy,
          amount: plan.budget == null ? '--' : convertAmount(plan.budget / 10_000),
          startDate: plan.planStartDate,
        }}
        style={index === length - 1 && styles.last}
      />
    </Touchable>
  ));

const styles = StyleSheet.create({
  last: { borderBottomWidth: 0 },
});
