import { useApplicationContext } from '@pelloq/application';
import { getErrorUnlessSuccess, type ResponseEnvelope, useHttpQuery } from '@pelloq/http';
import { AppURL } from '../paths';
import type { ContractStatusCount } from '../records';
import { getContractStatusTabs } from './statuses';

/**
 * Loads the status tabs of the contract list. The counts are loaded only once and don't change after a confirmation.
 */
export function useContractTabs({ status }: { status?: string }) {
  const { getKelbrinConfig } = useApplicationContext();
  const query = useHttpQuery<ResponseEnvelope<ContractStatusCount[]>>({
    name: 'default',
    url: AppURL.MODULE_CONTRACT.TABS_COUNT,
    method: 'POST',
    option: { data: { param: {} } },
    translateRespError: getErrorUnlessSuccess,
  });
  const { getLabel, ...groups } = getContractStatusTabs(query.data?.data ?? []);
  const configured = getKelbrinConfig().moncTabOptions?.find(({ value }) => `${value}` === status)?.label;

  return { ...groups, query, firstLabel: status && getLabel(configured ?? status) };
}
