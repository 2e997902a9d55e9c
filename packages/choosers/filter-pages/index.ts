export { type DateRange, DateRangeInput } from './DateRangeInput';
export { FilterOptionButton } from './FilterOptionButton';
export { TabbedFilterPages } from './TabbedFilterPages';
