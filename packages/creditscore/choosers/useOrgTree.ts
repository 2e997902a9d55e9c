import { errorUnlessGiven, type ResponseEnvelope, useHttpQuery } from '@pelloq/http';
import { useState } from 'react';
import { FunctionKeys } from '../service/keys';
import type { OrganizationChoice } from '../service/masterData';

type OrgTreeQuery = {
  /** The organisation whose own ones are asked for, in place of those that the user answers for. */
  initialOrgNode?: OrganizationChoice;
  dataPermissionAuthKey?: string;
};

/** The organisations within the user's rights; the first is the one to start with. */
export function useOrgTree({ initialOrgNode, dataPermissionAuthKey = FunctionKeys.list }: OrgTreeQuery = {}) {
  const [loading, setLoading] = useState(false);
  const dataFor = (sysNo?: string | number) =>
    sysNo ? { dataPermissionAuthKey, sysNo } : { dataPermissionAuthKey, notContainsOrgCodeList: ['0001'] };

  const queryResult = useHttpQuery<ResponseEnvelope<OrganizationChoice[]>>({
    name: 'creditscore',
    url: '/mdm/v1/organization/direct',
    method: 'POST',
    option: { data: dataFor(initialOrgNode?.entity.sysNo) },
    translateRespError: errorUnlessGiven,
  });

  async function refetch(sysNo?: string | number) {
    setLoading(true);
    await queryResult.refetch({ data: dataFor(sysNo) });
    setLoading(false);
  }

  const answered = queryResult.data?.data;
  const orgTreeList = Array.isArray(answered) ? answered.filter(({ entity }) => entity) : [];
  return { queryResult, orgTreeList, refetch, loading };
}
