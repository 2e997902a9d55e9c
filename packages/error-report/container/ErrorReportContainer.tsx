import { type ComponentType, type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import type { ReportOptions } from '../boundary';
import { SimpleContainer } from './SimpleContainer';

export type ErrorReportContainerProps = { initParams: ReportOptions; children?: ReactNode };

type Guard = { dsn: string; Container: ComponentType<{ children?: ReactNode }> };

/**
 * Reports what goes wrong inside, and covers it with a page that leads back. Without an address to report to it is a
 * plain frame, and the code for the rest isn't even fetched.
 */
export function ErrorReportContainer({ initParams, children }: ErrorReportContainerProps) {
  const { dsn } = initParams;
  const [guard, setGuard] = useState<Guard>();

  const loadGuard = useEffectEvent((dsn: string) => {
    import('../boundary').then(
      ({ WithErrorBoundary }) => setGuard({ dsn, Container: WithErrorBoundary({ initParams })(SimpleContainer) }),
      () => setGuard({ dsn, Container: SimpleContainer }),
    );
  });
  useEffect(() => {
    if (dsn) loadGuard(dsn);
  }, [dsn]);

  if (!dsn) return <SimpleContainer>{children}</SimpleContainer>;
  if (guard?.dsn !== dsn) return null;
  return <guard.Container>{children}</guard.Container>;
}
