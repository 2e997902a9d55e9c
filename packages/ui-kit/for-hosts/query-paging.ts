import { useQueryPaging } from '@pelloq/http2';
import { LoadState, QueryPaging as OwnQueryPaging } from '../query';

/** Adds the load states and the paging hook as properties of the component, where other apps expect them. */
export const QueryPaging = Object.assign(OwnQueryPaging, {
  enums: { LoadState },
  hooks: { useRequest: useQueryPaging },
});
