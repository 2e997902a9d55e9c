import { ProjectListItem } from '@pelloq/business/project-select';
import { View } from 'react-native';
import { DivideBorderStyles } from '../look';
import type { CreditScreenProps } from '../routes';
import { SearchChooser } from './SearchChooser';
import { useProjectSearch } from './searches';

export function ChooseProjectScreen({ navigation, route }: CreditScreenProps<'ChooseProjectScreen'>) {
  const {
    callback,
    organizationCode,
    evaluationManageEdit = true,
    dataPermissionAuthKey = 'quessa_evaluation',
  } = route.params;
  const { pager, changeParams } = useProjectSearch({ organizationCode, evaluationManageEdit, dataPermissionAuthKey });

  return (
    <SearchChooser
      placeholder="请输入项目名字"
      onSearch={changeParams}
      pager={pager}
      keyOf={({ projectSysNo }) => String(projectSysNo)}
      renderRow={project => (
        <View style={DivideBorderStyles.bottom}>
          <ProjectListItem
            data={project}
            onPress={() => {
              callback?.(project);
              navigation.goBack();
            }}
          />
        </View>
      )}
    />
  );
}
