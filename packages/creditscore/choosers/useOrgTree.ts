import { getExplicitErrorIfNoData, type ResponseEnvelope, useHttpQuery } from '@pelloq/http';
import { useState } from 'react';
import { PermissionKeys } from '../service/keys';
import type { OrganizationChoice } from '../service/masterData';

type OrgTreeQuery = {
  /**
   * Organisation whose direct sub-organisations are loaded. Omit to load the organisations that the user is responsible
   * for.
   */
  initialOrgNode?: OrganizationChoice;
  dataPermissionAuthKey?: string;
};

/** Loads the organisations that the user may access. Forms use the first one as the default. */
export function useOrgTree({ initialOrgNode, dataPermissionAuthKey = PermissionKeys.list }: OrgTreeQuery = {}) {
  const [loading, setLoading] = useState(false);
  const getRequestData = (sysNo?: string | number) =>
    sysNo ? { dataPermissionAuthKey, sysNo } : { dataPermissionAuthKey, notContainsOrgCodeList: ['0001'] };

  const queryResult = useHttpQuery<ResponseEnvelope<OrganizationChoice[]>>({
    name: 'creditscore',
    url: '/mdm/v1/organization/direct',
    method: 'POST',
    option: { data: getRequestData(initialOrgNode?.entity.sysNo) },
    translateRespError: getExplicitErrorIfNoData,
  });

  async function refetch(sysNo?: string | number) {
    setLoading(true);
    await queryResult.refetch({ data: getRequestData(sysNo) });
    setLoading(false);
  }

  const organizations = queryResult.data?.data;
  const orgTreeList = Array.isArray(organizations) ? organizations.filter(({ entity }) => entity) : [];
  return { queryResult, orgTreeList, refetch, loading };
}
