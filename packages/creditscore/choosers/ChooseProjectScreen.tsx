/*
 * Offers a project search and hands the tapped project to the callback before going back, without
 * a separate confirmation.
 */
import { ProjectSelectView } from '@pelloq/choosers/project-select';
import type { CreditScreenProps } from '../routes';
import { useProjectSearch } from './searches';

export function ChooseProjectScreen({ navigation, route }: CreditScreenProps<'ChooseProjectScreen'>) {
  // The defaults apply only to parameters that are undefined. An explicit false or empty string
  // reaches the search unchanged.
  const {
    callback,
    organizationCode,
    evaluationManageEdit = true,
    dataPermissionAuthKey = 'quessa_evaluation',
  } = route.params;
  const { pager, changeParams } = useProjectSearch({ organizationCode, evaluationManageEdit, dataPermissionAuthKey });

  return (
    <ProjectSelectView
      refusedTitle="暂未开通此功能"
      onSearch={changeParams}
      pager={pager}
      keyExtractor={({ projectSysNo }) => String(projectSysNo)}
      textExtractor={project => project}
      onProjectPressed={project => {
        callback?.(project);
        navigation.goBack();
      }}
    />
  );
}
