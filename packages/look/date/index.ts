export { dateParse, formatServerDate, parseServerDate, readableDateString, toDayjsPattern } from './date';
