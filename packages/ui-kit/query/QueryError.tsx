import { getUserFacingErrorMessage } from '@pelloq/http/core';
import type { ReactNode } from 'react';
import { EmptySolidButton, EmptyView } from '../empty';
import { useLocaleConsumer } from '../locale';

export type QueryErrorProps = {
  error?: { message?: string } | null;
  onRetry?: () => void;
  /** Picture above the message: an empty box ("normal") or a warning ("error"). Network errors have their own. */
  status?: 'normal' | 'error';
  /** Replaces the retry button. */
  button?: ReactNode;
  /** Replaces the picture. */
  children?: ReactNode;
};

export function QueryError({ error, onRetry, status = 'error', button, children }: QueryErrorProps) {
  const { errorMsg, networkError } = useLocaleConsumer('Paging').componentLocal;
  const title = error?.message ? getUserFacingErrorMessage(error, networkError) : networkError;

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
