/*
 * Shows four selection rows whose values come from the application's submit data. Three of them
 * push another screen and give it an application callback for the choice. The rule type row calls
 * `onShowType` instead, as its picker belongs to the parent. Project and category are looked up
 * within an organisation, so their rows need one first.
 */
import { Toast } from '@pelloq/ui-kit/toast';
import { StyleSheet, View } from 'react-native';
import { getSelectedProjectName } from '../assess/selection';
import { Colors } from '../look';
import { FormItemList } from '../rules/FormItemList';
import { createSelectFormItem, SectionTitle } from '../rules/rows';
import { useCreditNavigation } from '../useCreditNavigation';
import type { AddScoreApplication } from './useAddScoreApplication';

/**
 * `application` is the same object that the parent uses for the rule query and the submit button,
 * so a choice made here also changes what is shown there.
 */
type AddScoreBasicInfoCardProps = { application: AddScoreApplication; onShowType: () => void };

/** Form section to select what the bonus points are for: organisation, rule type, project and category. */
export function AddScoreBasicInfoCard({ application, onShowType }: AddScoreBasicInfoCardProps) {
  const navigation = useCreditNavigation();
  const { ruleType, organization, category } = application.submitData;
  const organizationCode = organization?.entity.organizationCode;

  // Wraps the press handler of a row. Without an organisation code, or with an empty one, the
  // press shows a warning and `open` isn't called, so neither screen is pushed without a code.
  const requireOrganization = (open: () => void) => () =>
    organizationCode ? open() : Toast.warning('请先选择所属组织');

  return (
    <View style={styles.card}>
      <SectionTitle title="加分基本信息" />
      <FormItemList
        items={[
          createSelectFormItem('所属组织', true, organization?.entity.organizationName, () =>
            navigation.push('SeacrhOrganizationScreen', {
              organizationName: '',
              callback: application.onChangeOrganization,
            }),
          ),
          createSelectFormItem('评价规则类型', true, ruleType?.label, onShowType),
          createSelectFormItem(
            '所属项目',
            application.projectMust,
            getSelectedProjectName(application.submitData),
            requireOrganization(() =>
              navigation.push('ChooseProjectScreen', {
                dataPermissionAuthKey: '',
                evaluationManageEdit: false,
                organizationCode,
                callback: application.onChangeProject,
              }),
            ),
          ),
          createSelectFormItem(
            '所属品类',
            true,
            category?.entity.categoryName,
            requireOrganization(() =>
              navigation.push('ChooseCategorySuppilerScreen', {
                organizationCode,
                callback: application.onChangeCategory,
              }),
            ),
          ),
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { borderBottomWidth: 10, borderBottomColor: Colors.PrimaryBgColor },
});
