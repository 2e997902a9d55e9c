/*
 * Offers the area and type filters above the search results. Which panel is open is decided by the
 * parent, while the chosen area and type are kept here for the labels and the panels. A choice is
 * stored, closes its panel and is then reported as a change of one filter field.
 */
import { FilterDropDownBar } from '@pelloq/choosers/filter-drop-down-bar';
import { StatusPicker } from '@pelloq/records/status-tabs';
import type { SelectedEntry } from '@pelloq/ui-kit/tree-select';
import { type ReactNode, useState } from 'react';
import { tenderKidArray } from '../codes';
import { AreaPanel } from './AreaPanel';
import { getSearchArea, useAreaTree } from './areas';
import type { TenderFilter } from './useTenderSearch';

export type FilterPanelKey = 'area' | 'type';

type TenderFilterBarProps = {
  openPanel?: FilterPanelKey;
  onOpen: (panel?: FilterPanelKey) => void;
  onFilter: (changes: TenderFilter) => void;
  /** Content below the filter bar, such as a list. Open filter panels cover it. */
  children: ReactNode;
};

/**
 * Stands in for the missing value of an entry that doesn't restrict the type. It must not reach
 * the search, so getTypeCode turns it back into undefined.
 */
const ANY_TYPE = -1;
const types = tenderKidArray.map(({ name, value = ANY_TYPE }) => ({ label: name, value }));
const getTypeCode = (type?: (typeof types)[number]) => (type?.value === ANY_TYPE ? undefined : type?.value);

export function TenderFilterBar({ openPanel, onOpen, onFilter, children }: TenderFilterBarProps) {
  const { areas, query } = useAreaTree();
  // The entry as selected in the tree, not the area searched in. The panel needs the original to
  // preselect it.
  const [area, setArea] = useState<SelectedEntry>();
  // Choosing the unrestricted entry stores it as well: the label then shows its name, but the
  // filter doesn't count as narrowing.
  const [type, setType] = useState<(typeof types)[number]>();

  // Without an entry, this resets the filter: the area code becomes undefined.
  function filterByArea(entry?: SelectedEntry) {
    setArea(entry);
    onOpen(undefined);
    // An "all" entry with parent code 42 is searched as 42, because its own code doesn't denote an
    // area.
    onFilter({ areaCode: entry && getSearchArea(areas, entry).code });
  }

  return (
    <FilterDropDownBar
      open={openPanel}
      onOpen={onOpen}
      panels={[
        {
          key: 'area',
          label: area ? getSearchArea(areas, area).name : '地区',
          isNarrowing: area !== undefined,
          render: () => (
            <AreaPanel
              areas={areas}
              query={query}
              chosen={area}
              onConfirm={filterByArea}
              onReset={() => filterByArea()}
            />
          ),
        },
        {
          key: 'type',
          label: type?.label ?? '招标类型',
          isNarrowing: getTypeCode(type) !== undefined,
          render: () => (
            <StatusPicker
              title="招标类型"
              statuses={types}
              chosen={type}
              onChoose={chosen => {
                setType(chosen);
                onOpen(undefined);
                onFilter({ categoryTypeCode: getTypeCode(chosen) });
              }}
            />
          ),
        },
      ]}
    >
      {children}
    </FilterDropDownBar>
  );
}
