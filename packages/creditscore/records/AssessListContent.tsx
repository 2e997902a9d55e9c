/*
 * Renders a searchable, filterable list of assessments, either those with an appeal or the others.
 * The component keeps the chosen options for the headers and passes each change on to the list
 * hook, which supplies the pager for the cards. Type and status are chosen in a dropdown, whereas
 * the remaining filters open on a separate screen that reports back through a callback. Header
 * highlighting and list parameters are updated separately, so a new filter has to change both.
 */
import { Filter, FilterView } from '@pelloq/choosers/filter';
import { CardList } from '@pelloq/records/card-list';
import { clickTrack } from '@pelloq/tracking/usage';
import { SearchBar } from '@pelloq/ui-kit/input';
import { Text } from '@pelloq/ui-kit/text';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useFilterCondition } from '../filterCondition';
import { Colors } from '../look';
import { CreditscoreIconFont } from '../look/icons';
import { useCreditNavigation } from '../useCreditNavigation';
import { AppealedAssessCard, AssessCard } from './AssessCard';
import { type AssessFilterOption, useAssessFilterOptions } from './useAssessFilterOptions';
import { hasActiveAssessFilter, toAssessListParam, useAssessList } from './useAssessList';

type AssessListContentProps = {
  /** Whether to list the assessments that suppliers have appealed against, instead of the others. */
  appealFlag?: boolean;
  /** Label of the status that the list is initially filtered by. */
  statusStr?: string;
};

/**
 * These are positions in `filterHeader`; the status header sits between them at index 1.
 * Reordering the headers requires changing these constants and the arrays that are indexed the
 * same way in the list component.
 */
const TYPE = 0;
const FILTER = 2;

export const NotAppealContent = (props: Pick<AssessListContentProps, 'statusStr'>) => <AssessListContent {...props} />;

export const AppealedContent = (props: Pick<AssessListContentProps, 'statusStr'>) => (
  <AssessListContent appealFlag {...props} />
);

function AssessListContent({ appealFlag, statusStr }: AssessListContentProps) {
  const navigation = useCreditNavigation();
  const { filterHeader, typesData, statusData } = useAssessFilterOptions(appealFlag);
  const [openIndex, setOpenIndex] = useState(TYPE);
  // The type options must be non-empty on the first render, because `type.value` is read without a
  // check. The same holds for the status options on each render.
  const [type, setType] = useState(typesData[0]);
  // Stays undefined until the user picks a status, so that the default can still change while the
  // statuses load. A stored default would keep the fallback option even after the label from the
  // deep link becomes available.
  const [chosenStatus, setChosenStatus] = useState<AssessFilterOption>();
  // Determined on each render and not only on mount, because the statuses may still be loading when a deep link opens
  // the list.
  const firstStatus = statusData.find(({ label }) => label === statusStr) ?? statusData[0];
  const { condition, updateCondition } = useFilterCondition();
  const list = useAssessList({ appealFlag, status: firstStatus.value });

  function search(keyword: string) {
    list.changeKeywords(keyword);
    // An empty keyword still resets the search above, but it isn't tracked as a search.
    if (!keyword) return;
    const eventName = 'Pelloq集采_Ombrisk_评价列表_搜索';
    clickTrack({ eventKey: 'palvex_ombrisk_socrelist_search', eventName, properties: { keyword } });
  }

  // The open header determines what the option means. FILTER never gets into `openIndex`, because
  // its press opens a screen instead, so anything other than TYPE is a status.
  function choose(option: AssessFilterOption) {
    if (openIndex === TYPE) {
      setType(option);
      list.changeParam({ businessType: option.value });
    } else {
      setChosenStatus(option);
      list.changeAssessStatuses(option.value);
    }
  }

  const openFilters = () =>
    navigation.push('FilterScreen', {
      condition,
      // Method shorthand creates no binding of its own name, so the inner call reaches the
      // function from `useFilterCondition` and doesn't recurse. Both calls are needed: the first
      // updates the header highlight, the second the list.
      updateCondition(changes) {
        updateCondition(changes);
        list.changeParam(toAssessListParam(changes));
      },
    });

  const status = chosenStatus ?? firstStatus;
  // An option whose value is undefined stands for no restriction and leaves its header inactive.
  // An active type or status header shows the chosen label. Index 2 has no entry in the label
  // array, so an active filter header changes its colour but keeps its own label.
  const isActive = [type.value !== undefined, status.value !== undefined, hasActiveAssessFilter(condition)];
  const headers = filterHeader.map((header, index) => ({
    ...header,
    label: (isActive[index] && [type.label, status.label][index]) || header.label,
    headerTitleColor: isActive[index] ? Colors.PrimaryColor : undefined,
  }));

  const Card = appealFlag ? AppealedAssessCard : AssessCard;

  return (
    <View style={styles.page}>
      <View style={styles.search}>
        <SearchBar
          placeholder="请输入分供方名称"
          maxLength={50}
          onSubmitEditing={search}
          containerStyle={styles.searchBar}
        />
      </View>
      <FilterView
        headers={headers}
        selectColor={Colors.PrimaryColor}
        onChange={(index, _header, close) => {
          if (index !== FILTER) return setOpenIndex(index);
          close();
          openFilters();
        }}
        renderHeader={({ label, headerTitleColor }, index) =>
          index === FILTER && <FilterCell label={label} color={headerTitleColor} />
        }
        filter={{
          dataSource: openIndex === TYPE ? typesData : statusData,
          contentElement: (
            <Filter.Line
              withMark
              selectedItems={[type, status]}
              onPress={(option, hide) => {
                choose(option as AssessFilterOption);
                hide?.();
              }}
            />
          ),
        }}
      >
        <CardList {...list.pager} getId={({ uniqueId }) => uniqueId} renderItem={({ item }) => <Card data={item} />} />
      </FilterView>
    </View>
  );
}

/**
 * The default colour takes effect for an inactive header, whose `headerTitleColor` is undefined.
 */
const FilterCell = ({ label, color = Colors.PrimaryFontColor }: { label: string; color?: string }) => (
  <View style={styles.cell}>
    <Text style={[styles.cellText, { color }]}>{label}</Text>
    <CreditscoreIconFont name="creditscore-huaban" size={12} color={color} />
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.White },
  search: { paddingVertical: 10, paddingHorizontal: 15 },
  searchBar: { height: 36 },
  cell: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4, height: 40 },
  cellText: { fontSize: 14 },
});
