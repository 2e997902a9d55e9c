import { isRequestFailure, messageOf } from '@pelloq/http/core';
import { QueryError } from '@pelloq/ui-kit/query';
import { Toast } from '@pelloq/ui-kit/toast';
import { useEffect } from 'react';

type RefusedPageProps = { error: Error | undefined; onRetry: () => void };

/**
 * Error view of a paged list, for its `renderError`. Some services return an error to users without any records: then the
 * list looks empty, and the reason is a toast. Other errors are shown with a retry button.
 */
export function RefusedPage({ error, onRetry }: RefusedPageProps) {
  const serviceError = isRequestFailure(error) ? undefined : error;
  useEffect(() => {
    if (serviceError) Toast.fail(messageOf(serviceError, ''));
  }, [serviceError]);

  return serviceError ? (
    <QueryError status="normal" onRetry={onRetry} />
  ) : (
    <QueryError error={error} onRetry={onRetry} />
  );
}
