import { errorUnlessGiven, type ResponseEnvelope, recordPages, useQueryPaging } from '@pelloq/http';
import { useState } from 'react';
import type { OrganizationEntity } from '../service/masterData';

/** What the search finds; some records name a project too. */
type FoundOrganization = OrganizationEntity & { projectName?: string };

/** Purchasing organisations by name, all of them at once. */
export function useOrganizationSearch(firstName: string) {
  const [organizationName, setOrganizationName] = useState(firstName);
  const pager = useQueryPaging<FoundOrganization, ResponseEnvelope<FoundOrganization[]>>(
    {
      name: 'creditscore',
      url: '/supplier/wb/mdm/organization',
      method: 'POST',
      option: { data: { organizationName } },
    },
    {
      onRequestInterceptor: recordPages().onRequestInterceptor,
      mapPagingResult: ({ data }) => ({ list: data, isLastPage: true }),
      translateRespError: errorUnlessGiven,
    },
  );

  function changeParams(text: string) {
    setOrganizationName(text);
    // The list follows another query by itself.
    if (text === organizationName) pager.refresh();
  }

  return { pager, changeParams };
}
