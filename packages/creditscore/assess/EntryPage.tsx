import { PrimaryLoading } from '@pelloq/business/loading';
import type { ReactElement } from 'react';
import { useOrgTree } from '../choosers/useOrgTree';
import type { OrganizationChoice } from '../service/masterData';
import { useDictionary } from '../service/useDictionary';
import { initUserInfo, useUser } from '../service/useUser';

type EntryPageProps = {
  /** Receives the organisation to start with, and whether that is still being looked for. */
  children: (initialOrganization: OrganizationChoice | undefined, isSearching: boolean) => ReactElement;
};

/** Waits for the user, whose last choices the page begins with, and loads what else it needs. */
export function EntryPage({ children }: EntryPageProps) {
  const { user, isLoading } = useUser(true);
  useDictionary(true);
  const { orgTreeList, queryResult } = useOrgTree();

  if (user.sysNo === initUserInfo.sysNo && isLoading) return <PrimaryLoading />;
  return children(orgTreeList[0], Boolean(queryResult.loading));
}
