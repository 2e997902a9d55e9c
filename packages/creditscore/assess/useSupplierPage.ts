import { useState } from 'react';
import type { AssessableSupplier } from '../service/assessments';
import { createUserStorage } from '../service/createUserStorage';
import type { OrganizationChoice } from '../service/masterData';
import { useListFromEvaluationService } from '../service/requests';
import { evaluationServiceUserData } from '../service/useUser';

/** Filters of the supplier list, with the names to display in the filter fields. */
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
  /** Default organisation, for when the user has never filtered the list. */
  initialOrganization?: OrganizationChoice;
};

/** Loads a paged list of the suppliers that can be assessed. Each user's filters are stored on the device. */
export function useSupplierPage({ ruleType, storageKey, initialOrganization }: SupplierPageOptions) {
  const user = evaluationServiceUserData.useValue();
  const storage = createUserStorage<SupplierListFilter>(storageKey, user);
  const [ownFilter, setOwnFilter] = useState(() => storage.read());

  const first = initialOrganization?.entity;
  const filter: SupplierListFilter = {
    organizationCode: first?.organizationCode,
    organizationName: first?.organizationName,
    containSub: true,
    ...ownFilter,
  };
  const { organizationName: _, ...requestFilter } = filter;

  const { pager } = useListFromEvaluationService<AssessableSupplier>({
    url: '/supplier/v1/assess/supplierPageList',
    lazy: filter.organizationCode === undefined,
    getParam: () => ({ ruleType, ...requestFilter }),
  });

  return {
    pager,
    filter,
    changeOptions(changes: SupplierListFilter) {
      setOwnFilter({ ...ownFilter, ...changes });
      storage.write({ ...filter, ...changes });
    },
  };
}
