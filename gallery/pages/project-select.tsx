import { type ProjectRecord, ProjectSelect } from '@pelloq/business/for-hosts';
import { getMasterDataPagingOptions, useQueryPagingWrap } from '@pelloq/choosers/master-data';
import { ProjectSelectView } from '@pelloq/choosers/project-select';
import { OverlayHost } from '@pelloq/ui-kit/overlay';
import { Toast } from '@pelloq/ui-kit/toast';
import { useState } from 'react';
import { Variants } from '../Variants';
import { WithSandbox } from '../WithSandbox';

export const title = 'Projects';

const tell = (project: ProjectRecord) => Toast.info(project.name);

export function Page() {
  return (
    <OverlayHost>
      <Variants
        variants={{
          全部项目: () => (
            <WithSandbox>
              <ProjectSelect onProjectPressed={tell} />
            </WithSandbox>
          ),
          有权限的项目: () => (
            <WithSandbox>
              <ProjectSelect permissionParam={{}} excludeProjectStatus={[10]} onProjectPressed={tell} />
            </WithSandbox>
          ),
          没有权限: () => (
            <WithSandbox user="supplier2">
              <ProjectSelect permissionParam={{}} />
            </WithSandbox>
          ),
          自带查询: () => (
            <WithSandbox user="supplier2">
              <OwnQuery />
            </WithSandbox>
          ),
        }}
      />
    </OverlayHost>
  );
}

function OwnQuery() {
  const [name, setName] = useState('');
  const pager = useQueryPagingWrap(
    {
      name: 'agw',
      method: 'POST',
      // The service returns an error for this user if the request contains no project name.
      url: `/ifs/mdm/api/new/open/project/${name ? 'pageWithoutAuth' : 'pageWithAuth'}`,
      option: { data: { name } },
    },
    getMasterDataPagingOptions<ProjectRecord>(),
  );
  return (
    <ProjectSelectView
      pager={pager}
      onSearch={setName}
      onProjectPressed={tell}
      textExtractor={project => ({ projectName: project.name, organizationName: project.orgName })}
    />
  );
}
