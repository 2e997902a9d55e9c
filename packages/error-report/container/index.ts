export { ErrorReportContainer, type ErrorReportContainerProps } from './ErrorReportContainer';
export { SimpleContainer } from './SimpleContainer';
