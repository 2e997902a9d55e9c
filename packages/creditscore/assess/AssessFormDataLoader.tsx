import { withSharedData } from '@pelloq/records/with-shared-data';
import { type ReactElement, useEffect } from 'react';
import { useOrgTree } from '../choosers/useOrgTree';
import type { OrganizationChoice } from '../service/masterData';
import { useDictionary } from '../service/useDictionary';
import { evaluationServiceUserData } from '../service/useUser';

type Organizations = ReturnType<typeof useOrgTree>['queryResult'];

type EntryPageProps = {
  /** Called with the default organisation, and with the state of the query that loads it. */
  children: (initialOrganization: OrganizationChoice | undefined, organizations: Organizations) => ReactElement;
};

/** Loads the data that every assessment form needs: the current user, the code lists and the default organisation. */
export const AssessFormDataLoader = withSharedData(evaluationServiceUserData, Entry);

function Entry({ children }: EntryPageProps) {
  const reloadUser = evaluationServiceUserData.useLoad();
  useEffect(() => {
    // If the request fails, the stored user is used.
    reloadUser().catch(() => undefined);
  }, [reloadUser]);
  useDictionary(true);
  const { orgTreeList, queryResult } = useOrgTree();
  return children(orgTreeList[0], queryResult);
}
