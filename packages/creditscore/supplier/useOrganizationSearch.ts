import { getExplicitErrorIfNoData, getRecordPagingOptions, type ResponseEnvelope, useQueryPaging } from '@pelloq/http';
import { useState } from 'react';
import type { OrganizationEntity } from '../service/masterData';

/** Organisation in the search results. Some results also contain a project. */
type FoundOrganization = OrganizationEntity & { projectName?: string };

/** Searches for purchasing organisations by name. All results are loaded at once. */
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
      onRequestInterceptor: getRecordPagingOptions().onRequestInterceptor,
      mapPagingResult: ({ data }) => ({ list: data, isLastPage: true }),
      translateRespError: getExplicitErrorIfNoData,
    },
  );

  function changeParams(text: string) {
    setOrganizationName(text);
    // Searching for a new text reloads the list automatically. Searching for the same text again needs an explicit
    // refresh.
    if (text === organizationName) pager.refresh();
  }

  return { pager, changeParams };
}
