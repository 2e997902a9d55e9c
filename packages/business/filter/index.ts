import { DropContainer } from './DropContainer';
import { FilterGroupPanel } from './FilterGroupPanel';
import { FilterLine } from './FilterLine';

/** Ready-made content for the panels of a `FilterView`. */
export const Filter = { Line: FilterLine, Group: FilterGroupPanel, DropContainer };

export type { FilterGroupPanelProps } from './FilterGroupPanel';
export type { FilterLineProps } from './FilterLine';
export { FilterMenuTitleItem, type FilterMenuTitleItemProps } from './FilterMenuTitleItem';
export { FilterTag, type FilterTagProps, TagModel } from './FilterTag';
export { FilterView, type FilterViewProps } from './FilterView';
export type { FilterGroup, FilterHeaderItem, FilterItem } from './types';
