import { DropDownPanel } from '@pelloq/business/drop-down-panel';
import { FilterMenuTitleItem } from '@pelloq/business/filter';
import { Colors, DivideBorderStyles } from '@pelloq/business/look';
import type { SelectedEntry } from '@pelloq/ui-kit/tree-select';
import { type ReactNode, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import type { tenderKidArray } from '../codes';
import { AreaPanel } from './AreaPanel';
import { areaOf, useAreaTree } from './areas';
import { TypePanel } from './TypePanel';
import type { TenderFilter } from './useTenderSearch';

export type FilterPanel = 'area' | 'type';

type TenderFilterBarProps = {
  openPanel?: FilterPanel;
  onOpen: (panel?: FilterPanel) => void;
  onFilter: (changes: TenderFilter) => void;
  /** What the panels drop over. */
  children: ReactNode;
};

export function TenderFilterBar({ openPanel, onOpen, onFilter, children }: TenderFilterBarProps) {
  const { areas, query } = useAreaTree();
  const [area, setArea] = useState<SelectedEntry>();
  const [type, setType] = useState<(typeof tenderKidArray)[number]>();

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
        {picker('type', type?.name ?? '招标类型', type?.value !== undefined)}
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
            <TypePanel
              chosen={type}
              onChoose={chosen => {
                setType(chosen);
                onOpen(undefined);
                onFilter({ categoryTypeCode: chosen.value });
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
