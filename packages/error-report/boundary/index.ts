export { ErrorBoundary, type ErrorBoundaryProps } from './ErrorBoundary';
export type { ReportOptions } from './errorReports';
export { WithErrorBoundary } from './WithErrorBoundary';
