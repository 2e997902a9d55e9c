import { Toast } from '@pelloq/ui-kit/toast';
import { StyleSheet, View } from 'react-native';
import { ALL_PROJECTS } from '../assess/selection';
import { Colors } from '../look';
import { FormItemList } from '../rules/FormItemList';
import { SectionTitle, SelectValueRow } from '../rules/rows';
import { useCreditNavigation } from '../useCreditNavigation';
import type { AddScoreApplication } from './useAddScoreApplication';

type AddScoreBasicInfoCardProps = { application: AddScoreApplication; onShowType: () => void };

/** For what a bonus is applied. */
export function AddScoreBasicInfoCard({ application, onShowType }: AddScoreBasicInfoCardProps) {
  const navigation = useCreditNavigation();
  const { ruleType, organization, project, category } = application.submitData;
  const organizationCode = organization?.entity.organizationCode;

  const withOrganization = (open: () => void) => () => (organizationCode ? open() : Toast.warning('请先选择所属组织'));

  const row = (title: string, must: boolean, value: string | undefined, onPress: () => void) => ({
    title,
    must,
    value: <SelectValueRow label={title} value={value} onPress={onPress} />,
  });

  return (
    <View style={styles.card}>
      <SectionTitle title="加分基本信息" />
      <FormItemList
        items={[
          row('所属组织', true, organization?.entity.organizationName, () =>
            navigation.navigate('SeacrhOrganizationScreen', {
              organizationName: '',
              callback: application.onChangeOrganization,
            }),
          ),
          row('评价规则类型', true, ruleType?.label, onShowType),
          row(
            '所属项目',
            application.projectMust,
            project?.projectName === ALL_PROJECTS ? undefined : project?.projectName,
            withOrganization(() =>
              navigation.navigate('ChooseProjectScreen', {
                dataPermissionAuthKey: '',
                evaluationManageEdit: false,
                organizationCode,
                callback: application.onChangeProject,
              }),
            ),
          ),
          row(
            '所属品类',
            true,
            category?.entity.categoryName,
            withOrganization(() =>
              navigation.navigate('ChooseCategorySuppilerScreen', {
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
