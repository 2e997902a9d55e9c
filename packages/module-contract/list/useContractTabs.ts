import { useApplicationContext } from '@pelloq/application';
import { errorBySuccess, type ResponseEnvelope, useHttpQuery } from '@pelloq/http';
import { AppURL } from '../paths';
import type { ContractStatusCount } from '../records';
import { tabsOf } from './statuses';

/** The statuses that the list is divided by. They are counted once: a confirmation leaves the numbers as they are. */
export function useContractTabs({ status }: { status?: string }) {
  const { getKelbrinConfig } = useApplicationContext();
  const query = useHttpQuery<ResponseEnvelope<ContractStatusCount[]>>({
    name: 'default',
    url: AppURL.MODULE_CONTRACT.TABS_COUNT,
    method: 'POST',
    option: { data: { param: {} } },
    translateRespError: errorBySuccess,
  });
  const { labelOf, ...groups } = tabsOf(query.data?.data ?? []);
  const configured = getKelbrinConfig().moncTabOptions?.find(({ value }) => `${value}` === status)?.label;

  return { ...groups, query, firstLabel: status && labelOf(configured ?? status) };
}
