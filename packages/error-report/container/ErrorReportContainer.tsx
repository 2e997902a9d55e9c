import { type ReactNode, useState } from 'react';
import { type ReportOptions, WithErrorBoundary } from '../boundary';
import { SimpleContainer } from './SimpleContainer';

export type ErrorReportContainerProps = { initParams: ReportOptions; children?: ReactNode };

/** Covers what goes wrong inside with a page that leads back, and reports it if there is an address to report to. */
export function ErrorReportContainer({ initParams, children }: ErrorReportContainerProps) {
  const [Container] = useState(() => WithErrorBoundary({ initParams })(SimpleContainer));
  return <Container>{children}</Container>;
}
