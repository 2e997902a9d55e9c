import { FilterLine } from '@pelloq/records/filter-line';
import { DropContainer } from './DropContainer';
import { FilterGroupPanel } from './FilterGroupPanel';

/** Predefined content for the panels of a `FilterView`. */
export const Filter = { Line: FilterLine, Group: FilterGroupPanel, DropContainer };

export type { FilterGroup, FilterHeaderItem, FilterItem } from '@pelloq/records/filter-items';
export type { FilterLineProps } from '@pelloq/records/filter-line';
export type { FilterGroupPanelProps } from './FilterGroupPanel';
export { FilterMenuTitleItem, type FilterMenuTitleItemProps } from './FilterMenuTitleItem';
export { FilterTag, type FilterTagProps, TagModel } from './FilterTag';
export { FilterView, type FilterViewProps } from './FilterView';
