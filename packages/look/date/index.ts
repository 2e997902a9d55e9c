export { countDown } from './countDown';
export { dateParse, dayjsPattern, formatMoment, momentOf, readableDateString } from './date';
