import { withLoaded } from '@pelloq/records/with-loaded';
import { type ReactElement, useEffect } from 'react';
import { useOrgTree } from '../choosers/useOrgTree';
import type { OrganizationChoice } from '../service/masterData';
import { useDictionary } from '../service/useDictionary';
import { evaluationUser } from '../service/useUser';

type Organizations = ReturnType<typeof useOrgTree>['queryResult'];

type EntryPageProps = {
  /** Receives the organisation to start with, and the query that looks for it. */
  children: (initialOrganization: OrganizationChoice | undefined, organizations: Organizations) => ReactElement;
};

/** Loads what every entry needs: the user and the codes as they are now, and where to begin. */
export const EntryPage = withLoaded(evaluationUser, Entry);

function Entry({ children }: EntryPageProps) {
  const reloadUser = evaluationUser.useLoad();
  useEffect(() => {
    // The one who is known does, too.
    reloadUser().catch(() => undefined);
  }, [reloadUser]);
  useDictionary(true);
  const { orgTreeList, queryResult } = useOrgTree();
  return children(orgTreeList[0], queryResult);
}
