import { StyleSheet, View } from 'react-native';
import { Colors } from '../look';
import { FormItemList } from '../rules/FormItemList';
import { ReadonlyValueCell, SectionTitle, selectRow } from '../rules/rows';
import type { AssessableSupplier } from '../service/assessments';
import { projectNameOf } from './selection';
import type { BatchAssess } from './useBatchAssess';
import { useSubjectChoosers } from './useSubjectChoosers';

type AssessInfoSelectCardProps = {
  assess: BatchAssess;
  /** What was given can't be chosen any more. */
  given?: AssessableSupplier;
};

export function AssessInfoSelectCard({ assess, given }: AssessInfoSelectCardProps) {
  const { selection, projectMust } = assess;
  const { organization, category, supplier } = selection;
  const choosers = useSubjectChoosers(selection, assess);
  const isOneProject = Boolean(given?.pjProjectCode && given.projectOrgCode && given.projectOrgCode !== '-1');

  const row = (title: string, must: boolean, isGiven: boolean, value: string | undefined, choose: () => void) =>
    isGiven ? { title, must, value: <ReadonlyValueCell value={value} /> } : selectRow(title, must, value, choose);

  return (
    <View style={styles.card}>
      <SectionTitle title="评价信息选择" />
      <FormItemList
        items={[
          row('所属组织', true, Boolean(given), organization?.entity.organizationName, choosers.chooseOrganization),
          row('项目', projectMust, isOneProject, projectNameOf(selection), choosers.chooseProject),
          row('品类', true, Boolean(given?.categoryCode), category?.entity.categoryName, choosers.chooseCategory),
          row('考核分供方', true, Boolean(given), supplier?.supplierName, choosers.chooseSupplier),
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { borderBottomWidth: 10, borderBottomColor: Colors.PrimaryBgColor },
});
