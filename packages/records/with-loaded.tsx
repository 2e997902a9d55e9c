import { useToken } from '@pelloq/http/session';
import { Query } from '@pelloq/ui-kit/query';
import { type ComponentType, useState } from 'react';
import type { LoadedOnce } from './loaded-once';

/**
 * Lets a screen begin only when `needed` is there, and tells when it can't be loaded. A screen that has begun stays, with
 * what was entered in it, also when another one has lost the value since.
 */
export function withLoaded<Value, Props extends object>(needed: LoadedOnce<Value>, Screen: ComponentType<Props>) {
  return function Waiting(props: Props) {
    const query = needed.useQuery();
    const { token } = useToken();
    const [known, setKnown] = useState({ value: query.data, token });
    const isNew = query.data !== known.value || token !== known.token;
    if (query.data !== undefined && isNew) setKnown({ value: query.data, token });
    const value = query.data ?? (token === known.token ? known.value : undefined);

    return (
      <Query queryResult={value === undefined ? query : {}}>
        <needed.Loaded value={value}>
          <Screen {...props} />
        </needed.Loaded>
      </Query>
    );
  };
}
