import type { ReactNode } from 'react';
import { QueryError } from './QueryError';
import { QueryLoading } from './QueryLoading';

type Refetch = () => unknown;

export type QueryProps<Data> = {
  /** Result of a request hook, or an object with the same fields. */
  queryResult: { loading?: boolean; called?: boolean; error?: Error | null; data?: Data; refetch?: Refetch };
  /** Returns an error if the response reports a failure. */
  translateBusinessError?: (data: Data | undefined) => Error | null | undefined;
  renderError?: (error: Error, refetch?: Refetch) => ReactNode;
  renderLoading?: () => ReactNode;
  /** Replaces the retry button. */
  buttonView?: ReactNode;
  /** Replaces the picture of the error view. */
  tipView?: ReactNode;
  children?: ReactNode;
};

/** Shows the state of a request: a loading indicator, an error with a retry button, or the children. */
export function Query<Data>({
  queryResult: { loading, error, data, refetch },
  translateBusinessError,
  renderError,
  renderLoading,
  buttonView,
  tipView,
  children,
}: QueryProps<Data>) {
  if (loading) return renderLoading ? renderLoading() : <QueryLoading />;

  const failure = error ?? translateBusinessError?.(data);
  if (!failure) return children;
  if (renderError) return renderError(failure, refetch);
  return (
    <QueryError error={failure} status="normal" button={buttonView} onRetry={refetch}>
      {tipView}
    </QueryError>
  );
}
