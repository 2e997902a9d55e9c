export type FilterItem = { key: string | number; label: string; value?: unknown };

export type FilterHeaderItem = {
  key: string | number;
  label: string;
  /** Colour of the filter's label while its panel is closed. */
  headerTitleColor?: string;
};

export type FilterGroup = { groupLabel?: string; data: FilterItem[] };

/** Props that the filter bar passes to its open panel. */
export type FilterPanelProps = {
  dataSource?: unknown;
  selectColor?: string;
  /** Closes the panel. */
  hide?: () => void;
};

export const isFilterItemSelected = (selectedItems: FilterItem[] | undefined, { label, value }: FilterItem) =>
  selectedItems?.some(selected => selected.label === label && selected.value === value) ?? false;
