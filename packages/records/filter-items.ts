export type FilterItem = { key: string | number; label: string; value?: unknown };

export type FilterHeaderItem = {
  key: string | number;
  label: string;
  /** Colour of the label while its panel is closed. */
  headerTitleColor?: string;
};

export type FilterGroup = { groupLabel?: string; data: FilterItem[] };

/** What the open panel is given by the bar. */
export type FilterPanelProps = {
  dataSource?: unknown;
  selectColor?: string;
  /** Closes the panel. */
  hide?: () => void;
};

export const isSelected = (selectedItems: FilterItem[] | undefined, { label, value }: FilterItem) =>
  selectedItems?.some(selected => selected.label === label && selected.value === value) ?? false;
