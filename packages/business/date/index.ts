export { countDown } from './countDown';
export { dateParse, formatMoment, momentOf, readableDateString } from './date';
