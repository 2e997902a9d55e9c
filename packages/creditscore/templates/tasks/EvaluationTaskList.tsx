/*
 * Shows the evaluation tasks of one kind, company or project, as a list that can be searched and
 * filtered. The search text, organization, categories and status are kept in local state for
 * display, and each change is also passed to `changeParam` of the pager that feeds the list.
 * Choices made on other screens come back through callbacks in the route parameters, while the
 * status is chosen in a drawer that is opened through a ref. Pressing a card opens the edit screen
 * with the task's ids.
 */
import { CardList } from '@pelloq/records/card-list';
import { withSharedData } from '@pelloq/records/with-shared-data';
import { useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../../look';
import type { CreditScreenProps } from '../../routes';
import { PermissionKeys } from '../../service/keys';
import type { CategoryNode, OrganizationChoice } from '../../service/masterData';
import { evaluationServiceUserData } from '../../service/useUser';
import { EvaluationFilterBar } from './EvaluationFilterBar';
import { EvaluationSearchHeader } from './EvaluationSearchHeader';
import { type EvaluationStateHandle, EvaluationStateModel } from './EvaluationStateModel';
import { EvaluationTaskCard } from './EvaluationTaskCard';
import type { EvaluationKind, TemplateTaskItem } from './taskRecords';
import { ALL_STATUSES_CODE, useTemplateStatusList } from './useTemplateStatusList';
import { useTemplateTaskPager } from './useTemplateTaskPager';

type TemplateTasksProps = {
  kind: EvaluationKind;
  navigation: Pick<CreditScreenProps<'EvaluationCompanyScreen'>['navigation'], 'goBack' | 'push' | 'setOptions'>;
};

/**
 * The organization picker gets the key that matches `kind`, so the same screen serves both kinds
 * of evaluation.
 */
const scoreKeys = { company: PermissionKeys.companyScore, project: PermissionKeys.projectScore };

/**
 * List of the user's periodic evaluation tasks, with search and filters. Tasks open for scoring or in read-only mode.
 */
export const EvaluationTaskList = withSharedData(evaluationServiceUserData, Tasks);

function Tasks({ kind, navigation }: TemplateTasksProps) {
  const user = evaluationServiceUserData.useValue();
  // Runs before the first paint, so the navigator's own header doesn't flash above
  // `EvaluationSearchHeader`.
  useLayoutEffect(() => navigation.setOptions({ headerShown: false }), [navigation]);
  // A source type other than 20, including a missing one, is sent as 10.
  const { pager, changeParam } = useTemplateTaskPager(kind, {
    sourceType: user.sourceType === 20 ? 20 : 10,
  });
  const { statusList, refetch: reloadStatuses } = useTemplateStatusList();
  const [searchValue, setSearchValue] = useState('');
  const [organization, setOrganization] = useState<OrganizationChoice>();
  const [categories, setCategories] = useState<CategoryNode[]>([]);
  // Undefined until a status is confirmed. It can also be `ALL_STATUSES_CODE`, which is 0 and
  // therefore doesn't count as a filter in the filter bar.
  const [status, setStatus] = useState<number>();
  const drawer = useRef<EvaluationStateHandle>(null);

  const openSearch = () =>
    navigation.push('EvaluationSearchScreen', {
      searchType: kind,
      // The state and the query have to change together, or the header would show a text that the
      // list isn't searched by.
      callBack(searchKey) {
        setSearchValue(searchKey);
        changeParam({ searchKey });
      },
    });

  // An empty object clears the filter: without `entity`, the state becomes undefined, the code an
  // empty string and the flag for child organizations false. A choice without `isLeaf` also sends
  // false.
  function filterByOrganization({ entity, ...chosen }: Partial<OrganizationChoice>) {
    setOrganization(entity && { ...chosen, entity });
    changeParam({
      ratingOrganizationCode: entity?.organizationCode ?? '',
      includeRatingChildrenOrg: chosen.isLeaf ?? false,
    });
  }

  // An empty array clears both the names in the filter bar and the codes in the query.
  function filterByCategories(chosen: CategoryNode[]) {
    setCategories(chosen);
    changeParam({ categoryCodelist: chosen.map(({ entity }) => entity.categoryCode) });
  }

  const chooseOrganization = () =>
    navigation.push('ChooseOrganizationScreen', {
      dataPermissionAuthKey: scoreKeys[kind],
      isCanEmpty: true,
      value: organization,
      callback: filterByOrganization,
    });

  const chooseCategories = () =>
    navigation.push('ChooseCategoryScreenV2', {
      multiDefaultData: categories,
      isNotPrams: true,
      multiCallBack: filterByCategories,
    });

  // A press on the card leaves `isOnlyView` undefined, while the card's detail button passes true.
  const open = ({ id, ratingTemplataId }: TemplateTaskItem, isOnlyView?: boolean) =>
    navigation.push('EvaluationEditScreen', {
      type: kind,
      id,
      ratingTemplataId,
      isOnlyView,
    });

  return (
    <View style={styles.screen}>
      <EvaluationSearchHeader
        safe
        searchValue={searchValue}
        onBackPress={navigation.goBack}
        onSearchPress={openSearch}
      />
      <EvaluationFilterBar
        organizationData={organization?.entity.organizationName}
        classData={categories.map(({ entity }) => entity.categoryName)}
        isFiltered={Boolean(status)}
        onOrganizationPress={chooseOrganization}
        onOrganizationClear={() => filterByOrganization({})}
        onClassPress={chooseCategories}
        onClassClear={() => filterByCategories([])}
        onFilterPress={() => {
          // A loaded list has at least the entry for all statuses, so an empty one means that no
          // data has arrived. The drawer opens without waiting and gets the statuses in a later
          // render.
          if (statusList.length === 0) reloadStatuses();
          drawer.current?.show();
        }}
      />
      <CardList
        {...pager}
        getId={({ uniqueId }) => uniqueId}
        renderItem={({ item }) => (
          <EvaluationTaskCard data={item} onPress={() => open(item)} onCheckDetail={() => open(item, true)} />
        )}
      />
      <EvaluationStateModel
        ref={drawer}
        statusData={statusList}
        value={status}
        onConfirm={chosen => {
          // The state keeps the code for all statuses so that the drawer gets it back as its
          // value, but the query has no such code. Choosing 20 stores and sends 20, whereas
          // choosing 0 stores 0 and sends undefined.
          setStatus(chosen?.code);
          changeParam({ statusForUser: chosen?.code === ALL_STATUSES_CODE ? undefined : chosen?.code });
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.PrimaryBgColor },
});
