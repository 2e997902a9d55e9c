import { isRequestFailure, messageOf } from '@pelloq/http/core';
import { QueryError } from '@pelloq/ui-kit/query';
import { Toast } from '@pelloq/ui-kit/toast';
import { useEffect } from 'react';

type RefusedPageProps = { error: Error | undefined; onRetry: () => void };

/** As `renderError` of a paged list that shows as empty when its service refuses it, and tells the refusal in passing. */
export function RefusedPage({ error, onRetry }: RefusedPageProps) {
  const refusal = isRequestFailure(error) ? undefined : error;
  useEffect(() => {
    if (refusal) Toast.fail(messageOf(refusal, ''));
  }, [refusal]);

  return refusal ? <QueryError status="normal" onRetry={onRetry} /> : <QueryError error={error} onRetry={onRetry} />;
}
