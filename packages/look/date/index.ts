export { dateParse, dayjsPattern, formatMoment, momentOf, readableDateString } from './date';
