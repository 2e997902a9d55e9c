export { ErrorBoundary, type ErrorBoundaryProps, WithErrorBoundary } from './boundary';
export { ErrorReportContainer, ErrorReportContainer as default, SimpleContainer } from './container';
