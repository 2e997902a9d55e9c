import type { ReactNode } from 'react';
import { QueryError } from './QueryError';
import { QueryLoading } from './QueryLoading';

type Refetch = () => unknown;

export type QueryProps<Data> = {
  /** What a request function gives, or a record of the same form. */
  queryResult: { loading?: boolean; called?: boolean; error?: Error | null; data?: Data; refetch?: Refetch };
  /** Gives the failure that an answer stands for. */
  translateBusinessError?: (data: Data | undefined) => Error | null | undefined;
  renderError?: (error: Error, refetch?: Refetch) => ReactNode;
  renderLoading?: () => ReactNode;
  /** Stands in place of the retry button. */
  buttonView?: ReactNode;
  /** Stands in place of the failure's picture. */
  tipView?: ReactNode;
  children?: ReactNode;
};

/** A single request on a screen: its waiting sign, its failure with a way to try again, or the content. */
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
