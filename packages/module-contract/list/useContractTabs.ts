import { useApplicationContext } from '@pelloq/application';
import { getErrorUnlessSuccess, type ResponseEnvelope, useHttpQuery } from '@pelloq/http';
import { AppURL } from '../paths';
import type { ContractStatusCount } from '../records';
import { getContractStatusTabs } from './statuses';

/**
 * Loads the status tabs of the contract list. The number of contracts in each tab is loaded only once, so it doesn't
 * change when the user confirms a contract.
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
