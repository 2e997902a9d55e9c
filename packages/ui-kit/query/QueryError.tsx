import { messageOf } from '@pelloq/http/core';
import type { ReactNode } from 'react';
import { EmptySolidButton, EmptyView } from '../empty';
import { useLocaleConsumer } from '../locale';

export type QueryErrorProps = {
  error?: { message?: string } | null;
  onRetry?: () => void;
  /** The picture of a failure that the network has no part in. */
  status?: 'normal' | 'error';
  /** Stands in place of the retry button. */
  button?: ReactNode;
  /** Stands in place of the picture. */
  children?: ReactNode;
};

export function QueryError({ error, onRetry, status = 'error', button, children }: QueryErrorProps) {
  const { errorMsg, networkError } = useLocaleConsumer('Paging').componentLocal;
  const title = error?.message ? messageOf(error, networkError) : networkError;

  return (
    <EmptyView
      title={title}
      status={title.includes(errorMsg) ? 'network' : status}
      button={button ?? (onRetry && <EmptySolidButton onPress={onRetry} />)}
    >
      {children}
    </EmptyView>
  );
}
