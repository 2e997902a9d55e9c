import { Query } from '@pelloq/ui-kit/query';
import type { ComponentType } from 'react';
import type { LoadedOnce } from './loaded-once';

/** Lets a screen begin only when `needed` is there, and tells when it can't be loaded. */
export function withLoaded<Value, Props extends object>(needed: LoadedOnce<Value>, Screen: ComponentType<Props>) {
  return function Waiting(props: Props) {
    const query = needed.useQuery();
    return (
      <Query queryResult={query}>
        <needed.Loaded value={query.data}>
          <Screen {...props} />
        </needed.Loaded>
      </Query>
    );
  };
}
