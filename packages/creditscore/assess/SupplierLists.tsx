/*
 * Builds the performance and credit supplier screens from one component that varies by rule type.
 * AssessFormDataLoader supplies an initial organization and the organizations query. Suppliers
 * hands the organization to useSupplierPage, whose filter and changeOptions drive the filter
 * fields and whose pager feeds the card list. Pressing a card opens the matching form screen with
 * the item as its parameters.
 */
import { CardList } from '@pelloq/records/card-list';
import { EmptyView } from '@pelloq/ui-kit/empty';
import { Query, type QueryProps } from '@pelloq/ui-kit/query';
import { View } from 'react-native';
import { CommonStyles } from '../look';
import { RuleSubtypeEnum } from '../service/codes';
import type { OrganizationChoice } from '../service/masterData';
import { useCreditNavigation } from '../useCreditNavigation';
import { AssessFormDataLoader } from './AssessFormDataLoader';
import { AppointSupplierCard, CreditSupplierCard } from './SupplierCard';
import { SupplierFilters } from './SupplierFilters';
import { useSupplierPage } from './useSupplierPage';

/** Screen that lists the suppliers whose performance can be assessed. */
export const AppointSupplierList = () => <SupplierList ruleType={RuleSubtypeEnum.performance} />;

/** Screen that lists the suppliers whose credit can be assessed. */
export const CreditSupplierList = () => <SupplierList ruleType={RuleSubtypeEnum.credit} />;

type SupplierListProps = { ruleType: number };

/**
 * Suppliers is a component of its own because its hooks need values that arrive only in the
 * loader's render function.
 */
const SupplierList = ({ ruleType }: SupplierListProps) => (
  <AssessFormDataLoader>
    {(organization, organizations) => (
      <Suppliers ruleType={ruleType} initialOrganization={organization} organizations={organizations} />
    )}
  </AssessFormDataLoader>
);

type SuppliersProps = SupplierListProps & {
  initialOrganization?: OrganizationChoice;
  organizations: QueryProps<unknown>['queryResult'];
};

function Suppliers({ ruleType, initialOrganization, organizations }: SuppliersProps) {
  const navigation = useCreditNavigation();
  // Anything but performance is treated as credit. Card, storage key and target screen all follow
  // this flag, so they can't get out of step.
  const isPerformance = ruleType === RuleSubtypeEnum.performance;
  const Card = isPerformance ? AppointSupplierCard : CreditSupplierCard;
  const { pager, filter, changeOptions } = useSupplierPage({
    ruleType,
    storageKey: isPerformance ? 'apponit_list_filter_key' : 'credit_list_filter_key',
    initialOrganization,
  });

  // While no organization is chosen, the spread after `pager` puts the hint in place of any empty
  // component from there. Once one is chosen it spreads false, which adds nothing.
  return (
    <View style={CommonStyles.container}>
      <SupplierFilters filter={filter} changeOptions={changeOptions} isPerformance={isPerformance} />
      <CardList
        {...pager}
        {...(!filter.organizationCode && { ListEmptyComponent: <NoOrganization query={organizations} /> })}
        getId={({ id }) => id}
        renderItem={({ item }) => (
          <Card
            data={item}
            onPress={() => navigation.push(isPerformance ? 'AppointAddScreen' : 'CreditAddScreen', item)}
          />
        )}
      />
    </View>
  );
}

const NoOrganization = ({ query }: { query: SuppliersProps['organizations'] }) => (
  <Query queryResult={query}>
    <EmptyView title="请先选择所属组织" />
  </Query>
);
