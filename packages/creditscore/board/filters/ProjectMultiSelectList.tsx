/*
 * Searchable, paged list of projects in which several can be ticked. It holds no selection itself:
 * the parent passes the selected projects in, and each toggle hands back a complete new array.
 * Selected projects that the current search doesn't show stay selected, because a toggle adds or
 * removes just its own row.
 */
import { QueryPagingList } from '@pelloq/records/paged-list';
import { CheckBox } from '@pelloq/ui-kit/checkbox';
import { SearchBar } from '@pelloq/ui-kit/input';
import { StyleSheet, View } from 'react-native';
import { SupplierNameRow } from '../../choosers/SupplierNameRow';
import { useProjectSearch } from '../../choosers/searches';
import { Colors } from '../../look';
import type { ProjectRow } from '../../service/masterData';

type ProjectMultiSelectListProps = {
  organizationCode?: string;
  /** Selected projects. */
  projectDetails: ProjectRow[];
  setProjectDetails: (projects: ProjectRow[]) => void;
};

export function ProjectMultiSelectList({
  organizationCode,
  projectDetails,
  setProjectDetails,
}: ProjectMultiSelectListProps) {
  const { pager, changeParams } = useProjectSearch({ organizationCode });

  return (
    <>
      <SearchBar
        placeholder="请输入项目名称"
        emptySubmitEditing
        onSubmitEditing={changeParams}
        containerStyle={styles.search}
      />
      <QueryPagingList
        {...pager}
        extraData={projectDetails}
        keyExtractor={({ projectSysNo }) => String(projectSysNo)}
        renderItem={({ item: project }) => {
          // Compares by `projectSysNo`, because a later search can return a different object for
          // the same project. With 1 and 2 selected, row 2 leaves one other, which is fewer than
          // two, so it is chosen and a toggle returns only 1. Row 3 leaves both, so a toggle
          // appends it.
          const others = projectDetails.filter(({ projectSysNo }) => projectSysNo !== project.projectSysNo);
          const isChosen = others.length < projectDetails.length;
          const toggle = () => setProjectDetails(isChosen ? others : [...projectDetails, project]);
          return (
            <View style={styles.row}>
              <CheckBox
                aria-label={project.projectName}
                checked={isChosen}
                iconCheckedColor={Colors.PrimaryColor}
                onChange={toggle}
              />
              <View style={styles.name}>
                <SupplierNameRow name={project.projectName} selected={isChosen} onPress={toggle} />
              </View>
            </View>
          );
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({
  search: { height: 36, marginHorizontal: 15, marginVertical: 12 },
  row: { flexDirection: 'row', alignItems: 'center', paddingLeft: 15 },
  name: { flex: 1 },
});
