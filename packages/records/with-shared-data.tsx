import { useToken } from '@pelloq/http/session';
import { Query } from '@pelloq/ui-kit/query';
import { type ComponentType, useState } from 'react';
import type { SharedData } from './shared-data';

/**
 * Wraps a screen that needs a value of `createSharedDataHooks`. Until the value has loaded, a spinner or an error is
 * shown instead of the screen. If the value is removed from the storage later, the screen stays mounted, so that the
 * user's input isn't lost.
 */
export function withSharedData<Value, Props extends object>(source: SharedData<Value>, Screen: ComponentType<Props>) {
  return function ScreenWithValue(props: Props) {
    const query = source.useQuery();
    const { token } = useToken();
    const [last, setLast] = useState({ value: query.data, token });
    const isNew = query.data !== last.value || token !== last.token;
    if (query.data !== undefined && isNew) setLast({ value: query.data, token });
    const value = query.data ?? (token === last.token ? last.value : undefined);

    return (
      <Query queryResult={value === undefined ? query : {}}>
        <source.Loaded value={value}>
          <Screen {...props} />
        </source.Loaded>
      </Query>
    );
  };
}
