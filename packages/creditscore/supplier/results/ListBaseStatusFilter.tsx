/*
 * Draws the tab bar of the result lists and turns a confirmed filter into requests for them. The
 * button opens the filter screen of the visible tab and gives it the current condition and
 * `search`. When that screen calls `search`, the changes are stored, merged with the previous
 * condition and sent as parameters to all three lists, so tabs stay consistent when the user
 * switches.
 */
import { useStableCallback } from '@pelloq/hooks';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { StyleSheet, View } from 'react-native';
import { type FilterCondition, useFilterCondition } from '../../filterCondition';
import { Colors } from '../../look';
import { CreditscoreIconFont } from '../../look/icons';
import { UnderlinedTabBar } from '../../look/UnderlinedTabBar';
import { useCreditNavigation } from '../../useCreditNavigation';
import { getAssessmentQuery, getWarningQuery, hasActiveResultFilter, type SupplierResultKind } from './resultFilter';
import type { SupplierAssessResultParam, SupplierRatingResultParam, SupplierWarningResultParam } from './resultLists';

type ListBaseStatusFilterProps = {
  /**
   * `count` is optional: a count of 3 gives "name(3)" and 0 gives "name(0)", but without a count
   * the name stands alone.
   */
  tabs: { name: string; key: SupplierResultKind; count?: number }[];
  tabKey: SupplierResultKind;
  onChange: (key: SupplierResultKind) => void;
  /** Called with the name of the selected organisation, or with undefined if there is none. */
  setName: (name?: string) => void;
  changeAssess: (changes: Partial<SupplierAssessResultParam>) => void;
  changeWarging: (changes: Partial<SupplierWarningResultParam>) => void;
  changeRating: (changes: Partial<SupplierRatingResultParam>) => void;
  /**
   * Converts the chosen category nodes to the codes for the request. The result can be undefined
   * if there is nothing to filter by.
   */
  nodeMapToParam: (chosen: FilterCondition['nodeCategoryMap']) => string[] | undefined;
};

/**
 * Has no entry for `level`, because that tab shows an empty box of the icon's size instead of the
 * button. A new kind needs either an entry here or the same treatment in the JSX.
 */
const filterScreens = { evaluation: 'FilterAssessSupplierScreen', warning: 'FilterWarningSupplierScreen' } as const;

/**
 * Tabs for the result lists, with a button that opens the filters. The filters for organisation and category apply to
 * all lists.
 */
export function ListBaseStatusFilter({ tabs, tabKey, onChange, ...lists }: ListBaseStatusFilterProps) {
  const navigation = useCreditNavigation();
  const { condition, updateCondition } = useFilterCondition();
  // Looks only at the shared filters and those of the visible tab. A time range set for
  // evaluations therefore doesn't highlight the button on the warning tab.
  const hasFilter = hasActiveResultFilter(tabKey, condition);

  const search = useStableCallback((changes: Partial<FilterCondition>) => {
    updateCondition(changes);
    // Merged here because `condition` is still the value from the render. A key that is present
    // with undefined clears its filter, while a key that is absent keeps the old value.
    const next = { ...condition, ...changes };
    const organization = next.selectedItem?.entity;
    const shared = {
      organizationCode: organization?.organizationCode,
      categoryCodeList: lists.nodeMapToParam(next.nodeCategoryMap),
    };
    lists.setName(organization?.organizationName);
    // Updates all lists, because a reset also clears the filters of the lists that aren't visible.
    lists.changeAssess({ ...shared, ...getAssessmentQuery(next) });
    lists.changeWarging({ ...shared, ...getWarningQuery(next) });
    // Ratings have no filters of their own, so only organisation and category are passed.
    lists.changeRating(shared);
  });

  return (
    <View style={styles.bar}>
      <UnderlinedTabBar
        tabs={tabs.map(({ name, key, count }) => ({ key, title: count === undefined ? name : `${name}(${count})` }))}
        activeKey={tabKey}
        onChange={onChange}
        style={styles.tabs}
      />
      {tabKey === 'level' ? (
        <View style={styles.icon} />
      ) : (
        <Touchable
          aria-label="筛选"
          aria-pressed={hasFilter}
          hitSlop={12}
          onPress={() => navigation.push(filterScreens[tabKey], { condition, updateCondition: search })}
          style={styles.icon}
        >
          <CreditscoreIconFont
            name={hasFilter ? 'icon_filter_selected' : 'icon_filter'}
            size={20}
            color={hasFilter ? Colors.PrimaryColor : Colors.PrimaryFontColor}
          />
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 12, backgroundColor: Colors.White },
  tabs: { flex: 1, marginRight: 12 },
  icon: { width: 20, height: 20 },
});
