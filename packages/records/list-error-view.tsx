import { getUserFacingErrorMessage, isHttpRequestError } from '@pelloq/http/core';
import { QueryError } from '@pelloq/ui-kit/query';
import { Toast } from '@pelloq/ui-kit/toast';
import { useEffect } from 'react';

type RefusedPageProps = { error: Error | undefined; onRetry: () => void };

/**
 * Error view for the `renderError` of a paged list. Some services return an error to users who have no records. The
 * list then looks empty and a toast shows the reason. Other errors are displayed with a retry button.
 */
export function ListErrorView({ error, onRetry }: RefusedPageProps) {
  const serviceError = isHttpRequestError(error) ? undefined : error;
  useEffect(() => {
    if (serviceError) Toast.fail(getUserFacingErrorMessage(serviceError, ''));
  }, [serviceError]);

  return serviceError ? (
    <QueryError status="normal" onRetry={onRetry} />
  ) : (
    <QueryError error={error} onRetry={onRetry} />
  );
}
