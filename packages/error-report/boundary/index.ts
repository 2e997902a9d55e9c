export { ErrorBoundary, type ErrorBoundaryProps } from './ErrorBoundary';
export type { ErrorReportOptions } from './errorReports';
export { WithErrorBoundary } from './WithErrorBoundary';
