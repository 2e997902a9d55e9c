import { type ReactNode, useState } from 'react';
import { type ErrorReportOptions, WithErrorBoundary } from '../boundary';
import { SimpleContainer } from './SimpleContainer';

export type ErrorReportContainerProps = { initParams: ErrorReportOptions; children?: ReactNode };

/** Shows an error page with a back button when its children fail. Reports the error if `initParams` has a `dsn`. */
export function ErrorReportContainer({ initParams, children }: ErrorReportContainerProps) {
  const [Container] = useState(() => WithErrorBoundary({ initParams })(SimpleContainer));
  return <Container>{children}</Container>;
}
