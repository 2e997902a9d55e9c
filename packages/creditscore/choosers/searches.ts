/*
 * Provides hooks that load paged lists of projects, suppliers and contracts for a search. Each
 * takes its fixed limits from route parameters and returns a pager with a changeParams function
 * that accepts the search text, so callers can treat them alike. The project hook keeps the text
 * in its own state and builds the query itself, while the other two leave that to
 * useListFromEvaluationService and supply the URL, the error translation and the request body.
 */
import { getExplicitErrorIfNoData, getRecordPagingOptions, type ResponseEnvelope, useQueryPaging } from '@pelloq/http';
import { useState } from 'react';
import type { CreditRoutes } from '../routes';
import { PermissionKeys } from '../service/keys';
import type { ContractRow, ProjectRow, SupplierRow } from '../service/masterData';
import { useListFromEvaluationService } from '../service/requests';

/**
 * Route parameters can be undefined, hence NonNullable. The callback is for returning a choice and
 * plays no part in a request.
 */
type RouteQuery<Name extends keyof CreditRoutes> = Omit<NonNullable<CreditRoutes[Name]>, 'callback'>;

type ProjectPage = { data?: ProjectRow[]; recordsTotal?: number };

/** Searches projects by name. Call `changeParams` with the text to search for. */
export function useProjectSearch({
  organizationCode,
  evaluationManageEdit,
  dataPermissionAuthKey,
}: RouteQuery<'ChooseProjectScreen'>) {
  const [projectName, setProjectName] = useState('');
  // The same organisation code is sent under a different field name in each case, and only the
  // first also sends the permission key.
  const organizationFilter = evaluationManageEdit
    ? { dataPermissionAuthKey, useDataPermission: true, selfAndChildOrganizationCode: organizationCode }
    : { organizationCode };
  const fixed = { ignoreProjectStatusList: [], isShowCompletedProject: true };

  const pager = useQueryPaging<ProjectRow, ResponseEnvelope<ProjectPage>>(
    {
      name: 'creditscore',
      url: '/mdm/v1/project/search',
      method: 'POST',
      option: { data: { ...fixed, projectName, ...organizationFilter } },
    },
    {
      onRequestInterceptor: getRecordPagingOptions().onRequestInterceptor,
      // The response envelope wraps a page that has a data field of its own, so the rows are two
      // levels down.
      mapPagingResult: ({ data }) => ({ list: data?.data, total: data?.recordsTotal }),
      translateRespError: getExplicitErrorIfNoData,
    },
  );

  function changeParams(text: string) {
    // The setter takes effect on the next render, so projectName below still holds the previous
    // text.
    setProjectName(text);
    // Searching for a new text reloads the list automatically. Searching for the same text again needs an explicit
    // refresh.
    if (text === projectName) pager.refresh();
  }

  return { pager, changeParams };
}

export function useSupplierSearch({
  categoryCode,
  organizationCode,
  projectCode,
  includeChildrenOrg,
}: RouteQuery<'ChooseSupplierScreen'>) {
  const organizationFilter = includeChildrenOrg
    ? { selfAndChildOrganizationCode: organizationCode }
    : { organizationCode };
  const { pager, search } = useListFromEvaluationService<SupplierRow, { keyWords?: string }>({
    url: '/mdm/v1/supplier/pageList',
    translateRespError: getExplicitErrorIfNoData,
    // The fixed limits are spread after the filter, so a search can't replace the category,
    // project or organisation.
    getParam: filter => ({
      dataPermissionAuthKey: PermissionKeys.list,
      ...filter,
      categoryCode,
      projectCode,
      ...organizationFilter,
    }),
  });
  return { pager, changeParams: (keyWords: string) => search({ keyWords }) };
}

export function useContractSearch({ organizationCode }: Pick<RouteQuery<'ChooseContractScreen'>, 'organizationCode'>) {
  const { pager, search } = useListFromEvaluationService<ContractRow, { keyword: string }>({
    url: '/mdm/v1/contract/search',
    translateRespError: getExplicitErrorIfNoData,
    filter: { keyword: '' },
    getParam: filter => ({ organizationCode, ...filter }),
  });
  return { pager, changeParams: (keyword: string) => search({ keyword }) };
}
