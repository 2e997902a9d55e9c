import { isRequestFailure, messageOf } from '@pelloq/http/core';
import { QueryError } from '@pelloq/ui-kit/query';
import { Toast } from '@pelloq/ui-kit/toast';
import { useEffect } from 'react';

type RefusedPageProps = { error: Error | undefined; onRetry: () => void };

/**
 * As `renderError` of a paged list. Services also refuse who has no such records: the list is empty then, and the reason
 * told in passing. Only a request that failed can be tried again.
 */
export function RefusedPage({ error, onRetry }: RefusedPageProps) {
  const refusal = isRequestFailure(error) ? undefined : error;
  useEffect(() => {
    if (refusal) Toast.fail(messageOf(refusal, ''));
  }, [refusal]);

  return refusal ? <QueryError status="normal" onRetry={onRetry} /> : <QueryError error={error} onRetry={onRetry} />;
}
