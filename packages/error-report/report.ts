export { reportError } from './boundary/errorReports';
