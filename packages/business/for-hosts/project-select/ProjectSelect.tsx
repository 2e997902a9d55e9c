/*
 * Builds one request from the project conditions and pages through its results in a list with a
 * search field. Typed text is stored in `text` at once but copied to `name` only after a pause,
 * and only `name` is part of the request, so typing doesn't change the query with each letter.
 */
import { getMasterDataPagingOptions, useQueryPagingWrap } from '@pelloq/choosers/master-data';
import { ProjectList, type ProjectListProps } from '@pelloq/choosers/project-select';
import { useEffect, useState } from 'react';
import { getProjectListRequest, type ProjectConditions } from './getProjectListRequest';

export type ProjectRecord = { name?: string; orgName?: string } & Record<string, unknown>;

export type ProjectSelectProps = ProjectConditions &
  Pick<ProjectListProps<ProjectRecord>, 'onProjectPressed' | 'keyExtractor' | 'style'>;

/** Searchable list for selecting a project from the master data. Reads its conditions only on mount. */
export function ProjectSelect({ onProjectPressed, keyExtractor, style, ...conditions }: ProjectSelectProps) {
  const [{ url, data }] = useState(() => getProjectListRequest(conditions));
  const [text, setText] = useState('');
  const [name, setName] = useState('');

  // Each change cancels the timer of the one before, so `name` changes only once the text has
  // stayed the same for 500 ms.
  useEffect(() => {
    const timer = setTimeout(() => setName(text), 500);
    return () => clearTimeout(timer);
  }, [text]);

  const pager = useQueryPagingWrap(
    { name: 'agw', method: 'POST', url, option: { data: { ...data, name: name || undefined } } },
    getMasterDataPagingOptions<ProjectRecord>(),
  );

  return (
    <ProjectList
      pager={pager}
      textExtractor={project => ({ projectName: project.name, organizationName: project.orgName })}
      onProjectPressed={onProjectPressed}
      keyExtractor={keyExtractor}
      style={style}
      searchBar={{
        onChangeText: setText,
        // Sets `name` directly as well, so that clearing skips the delay.
        onRequestClear: () => {
          setText('');
          setName('');
        },
      }}
      refusal={{ error: ' 没有权限访问此资源', title: '未查询到数据' }}
    />
  );
}
