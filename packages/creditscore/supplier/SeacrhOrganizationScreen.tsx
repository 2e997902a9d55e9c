/*
 * Searches organisations by name and returns the pressed one through the route's callback.
 */
import { ProjectSelectView } from '@pelloq/choosers/project-select';
import type { CreditScreenProps } from '../routes';
import { useOrganizationSearch } from './useOrganizationSearch';

/** Screen to search for a purchasing organisation by name and select it. */
export function SeacrhOrganizationScreen({ navigation, route }: CreditScreenProps<'SeacrhOrganizationScreen'>) {
  // The route may come without parameters. The search then starts with an empty name.
  const { organizationName = '', callback } = route.params ?? {};
  const { pager, changeParams } = useOrganizationSearch(organizationName);

  // A row without a project name shows the organisation name in its place.
  return (
    <ProjectSelectView
      placeholder="请输入组织名字"
      refusedTitle="暂未开通此功能"
      onSearch={changeParams}
      pager={pager}
      keyExtractor={({ organizationCode }) => organizationCode}
      textExtractor={({ projectName, organizationName: name }) =>
        projectName ? { projectName, organizationName: name } : { projectName: name }
      }
      onProjectPressed={organization => {
        // Hands over the choice before the screen closes.
        callback?.(organization);
        navigation.goBack();
      }}
    />
  );
}
