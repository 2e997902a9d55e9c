import { DropDownPanel } from '@pelloq/business/drop-down-panel';
import { FilterMenuTitleItem } from '@pelloq/business/filter';
import { Colors, DivideBorderStyles } from '@pelloq/business/look';
import { StatusPicker } from '@pelloq/business/status-tabs';
import type { SelectedEntry } from '@pelloq/ui-kit/tree-select';
import { type ReactNode, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { tenderKidArray } from '../codes';
import { AreaPanel } from './AreaPanel';
import { areaOf, useAreaTree } from './areas';
import type { TenderFilter } from './useTenderSearch';

export type FilterPanel = 'area' | 'type';

type TenderFilterBarProps = {
  openPanel?: FilterPanel;
  onOpen: (panel?: FilterPanel) => void;
  onFilter: (changes: TenderFilter) => void;
  /** What the panels drop over. */
  children: ReactNode;
};

const ANY_TYPE = -1;
const types = tenderKidArray.map(({ name, value = ANY_TYPE }) => ({ label: name, value }));
const codeOf = (type?: (typeof types)[number]) => (type?.value === ANY_TYPE ? undefined : type?.value);

export function TenderFilterBar({ openPanel, onOpen, onFilter, children }: TenderFilterBarProps) {
  const { areas, query } = useAreaTree();
  const [area, setArea] = useState<SelectedEntry>();
  const [type, setType] = useState<(typeof types)[number]>();

  const picker = (panel: FilterPanel, label: string, narrows: boolean) => (
    <FilterMenuTitleItem
      label={label}
      headerTitleColor={narrows ? Colors.PrimaryColor : undefined}
      selected={openPanel === panel}
      selectColor={Colors.PrimaryColor}
      onPress={() => {
        Keyboard.dismiss();
        onOpen(openPanel === panel ? undefined : panel);
      }}
    />
  );

  function filterByArea(entry?: SelectedEntry) {
    setArea(entry);
    onOpen(undefined);
    onFilter({ areaCode: entry && areaOf(areas, entry).code });
  }

  return (
    <View style={styles.fill}>
      <View style={[styles.bar, DivideBorderStyles.bottom]}>
        {picker('area', area ? areaOf(areas, area).name : '地区', area !== undefined)}
        {picker('type', type?.label ?? '招标类型', codeOf(type) !== undefined)}
      </View>
      <View style={styles.fill}>
        {children}
        <DropDownPanel
          isVisible={openPanel === 'area'}
          hide={() => onOpen(undefined)}
          render={() => (
            <AreaPanel
              areas={areas}
              query={query}
              chosen={area}
              onConfirm={filterByArea}
              onReset={() => filterByArea()}
            />
          )}
        />
        <DropDownPanel
          isVisible={openPanel === 'type'}
          hide={() => onOpen(undefined)}
          render={() => (
            <StatusPicker
              title="招标类型"
              statuses={types}
              chosen={type}
              onChoose={chosen => {
                setType(chosen);
                onOpen(undefined);
                onFilter({ categoryTypeCode: codeOf(chosen) });
              }}
            />
          )}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1, overflow: 'hidden' },
  bar: { flexDirection: 'row', backgroundColor: Colors.White },
});
