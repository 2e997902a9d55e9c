/*
 * Renders the rows for the organisation, project, category and supplier of a batch assessment. The
 * form state in `assess` supplies both the selection and the change handlers for the choosers, so
 * the card keeps no state of its own. A preset supplier turns some rows read-only, depending on
 * which codes it carries.
 */
import { StyleSheet, View } from 'react-native';
import { Colors } from '../look';
import { FormItemList } from '../rules/FormItemList';
import { createSelectFormItem, ReadonlyValueCell, SectionTitle } from '../rules/rows';
import type { AssessableSupplier } from '../service/assessments';
import { getSelectedProjectName } from './selection';
import { useAssessmentFieldChoosers } from './useAssessmentFieldChoosers';
import type { BatchAssessForm } from './useBatchAssess';

type AssessInfoSelectCardProps = {
  assess: BatchAssessForm;
  /** Supplier that the form was opened for. Its details can't be changed in the form. */
  preset?: AssessableSupplier;
};

export function AssessInfoSelectCard({ assess, preset }: AssessInfoSelectCardProps) {
  const { selection, projectMust } = assess;
  const { organization, category, supplier } = selection;
  const choosers = useAssessmentFieldChoosers(selection, assess);
  // The project is fixed only if the preset has both codes and `projectOrgCode` isn't '-1'. In the
  // other cases the user still has to choose the project.
  const isOneProject = Boolean(preset?.pjProjectCode && preset.projectOrgCode && preset.projectOrgCode !== '-1');

  // A read-only row ignores `choose`, so pressing it can't open a chooser. For example, a preset
  // without `categoryCode` fixes the organisation and the supplier but leaves the category
  // selectable.
  const row = (title: string, must: boolean, isReadonly: boolean, value: string | undefined, choose: () => void) =>
    isReadonly
      ? { title, must, value: <ReadonlyValueCell value={value} /> }
      : createSelectFormItem(title, must, value, choose);

  return (
    <View style={styles.card}>
      <SectionTitle title="评价信息选择" />
      <FormItemList
        items={[
          row('所属组织', true, Boolean(preset), organization?.entity.organizationName, choosers.chooseOrganization),
          row('项目', projectMust, isOneProject, getSelectedProjectName(selection), choosers.chooseProject),
          row('品类', true, Boolean(preset?.categoryCode), category?.entity.categoryName, choosers.chooseCategory),
          row('考核分供方', true, Boolean(preset), supplier?.supplierName, choosers.chooseSupplier),
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { borderBottomWidth: 10, borderBottomColor: Colors.PrimaryBgColor },
});
