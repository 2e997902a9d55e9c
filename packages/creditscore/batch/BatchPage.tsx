import { PrimaryLoading } from '@pelloq/business/loading';
import type { ReactElement } from 'react';
import { useOrgTree } from '../choosers';
import type { OrganizationChoice } from '../masterData';
import { initUserInfo, useDictionary, useUser } from '../user';

type BatchPageProps = { children: (initialOrganization?: OrganizationChoice) => ReactElement };

/** Waits for the user, whose last choices the forms begin with, and loads what else they need. */
export function BatchPage({ children }: BatchPageProps) {
  const { user, isLoading } = useUser(true);
  useDictionary(true);
  const { orgTreeList } = useOrgTree();

  if (user.sysNo === initUserInfo.sysNo && isLoading) return <PrimaryLoading />;
  return children(orgTreeList[0]);
}
