import { useState } from 'react';
import type { AssessableSupplier } from '../service/assessments';
import type { OrganizationChoice } from '../service/masterData';
import { ownStorage } from '../service/ownStorage';
import { useCreditList } from '../service/requests';
import { evaluationUser } from '../service/useUser';

/** What the list is narrowed by, with the names that its fields show. */
export type SupplierListFilter = {
  organizationCode?: string;
  organizationName?: string;
  containSub?: boolean;
  categoryCodeList?: string[];
  categoryNamelist?: string[];
  projectName?: string;
  projectSysNo?: string | number;
  projectOrgCode?: string;
  pjSupplierName?: string;
};

type SupplierPageOptions = {
  ruleType: number;
  storageKey: string;
  /** Where to start when the user never filtered the list. */
  initialOrganization?: OrganizationChoice;
};

/** The suppliers that can be assessed. The device remembers what each user filtered them by. */
export function useSupplierPage({ ruleType, storageKey, initialOrganization }: SupplierPageOptions) {
  const user = evaluationUser.useValue();
  const storage = ownStorage<SupplierListFilter>(storageKey, user);
  const [own, setOwn] = useState(() => storage.read());

  const first = initialOrganization?.entity;
  const filter: SupplierListFilter = {
    organizationCode: first?.organizationCode,
    organizationName: first?.organizationName,
    containSub: true,
    ...own,
  };
  const { organizationName: _, ...wanted } = filter;

  const { pager } = useCreditList<AssessableSupplier>({
    url: '/supplier/v1/assess/supplierPageList',
    lazy: filter.organizationCode === undefined,
    paramOf: () => ({ ruleType, ...wanted }),
  });

  return {
    pager,
    filter,
    changeOptions(changes: SupplierListFilter) {
      setOwn({ ...own, ...changes });
      storage.write({ ...filter, ...changes });
    },
  };
}
