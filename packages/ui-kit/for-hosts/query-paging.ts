import { useQueryPaging } from '@pelloq/http2';
import { LoadState, QueryPaging as OwnQueryPaging } from '../query';

/** Other apps find its states and the hook that loads its pages on the component itself. */
export const QueryPaging = Object.assign(OwnQueryPaging, {
  enums: { LoadState },
  hooks: { useRequest: useQueryPaging },
});
