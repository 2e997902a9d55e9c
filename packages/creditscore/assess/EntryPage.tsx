import type { ReactElement } from 'react';
import { useOrgTree } from '../choosers/useOrgTree';
import type { OrganizationChoice } from '../service/masterData';
import { useDictionary } from '../service/useDictionary';
import { useUser } from '../service/useUser';

type EntryPageProps = {
  /** Receives the organisation to start with, and whether that is still being looked for. */
  children: (initialOrganization: OrganizationChoice | undefined, isSearching: boolean) => ReactElement;
};

/** Loads what every entry needs: the user and the codes as they are now, and where to begin. */
export function EntryPage({ children }: EntryPageProps) {
  useUser(true);
  useDictionary(true);
  const { orgTreeList, queryResult } = useOrgTree();
  return children(orgTreeList[0], Boolean(queryResult.loading));
}
