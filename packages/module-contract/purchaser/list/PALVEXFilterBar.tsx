/*
 * Lets the user narrow a list by keyword, by status tab or by a status from a drop-down panel.
 * Tabs and panel both end in `select`, which updates the shared selection in `data` and then tells
 * the parent to filter. Only whether the panel is open is stored here; the selection belongs to
 * usePALVEXStatusTabs, which derives the active tab and the filter's text from it.
 */
import { DropDownPanel } from '@pelloq/records/drop-down-panel';
import { PageIndicator2 } from '@pelloq/records/page-indicator';
import { StatusPicker } from '@pelloq/records/status-tabs';
import { Glyph } from '@pelloq/ui-kit/icon';
import { SearchBar } from '@pelloq/ui-kit/input';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../../colors';
import { contractGlyphs } from '../../contractGlyphs';
import { PURCHASER_COLOR } from '../purchaserColor';
import type { PALVEXStatusOption } from '../records';
import type { usePALVEXStatusTabs } from './usePALVEXStatusTabs';

type PALVEXFilterBarProps = {
  /**
   * What usePALVEXStatusTabs returns, without the two members that the list handles itself.
   * Derived from the hook, so a change there shows up here as a type error.
   */
  data: Omit<ReturnType<typeof usePALVEXStatusTabs>, 'loading' | 'reloadMissing'>;
  /** Called with the selected status, or with undefined for all statuses. */
  filterByStatus: (status?: string) => void;
  /**
   * Receives the text as submitted. Trimming, and turning a blank text into no filter, is left to
   * the receiver.
   */
  filterByKeyWorld: (text: string) => void;
  /** Filtered list. The status picker slides down over it. */
  children: ReactNode;
};

export function PALVEXFilterBar({ data, filterByStatus, filterByKeyWorld, children }: PALVEXFilterBarProps) {
  const { defaultTabBars, filterTabBars, selectedTab, setSelectedTab, activeIndex, filterText } = data;
  const [isOpen, setOpen] = useState(false);
  // The panel offers only the statuses without a tab. When a tab is selected, no option has its
  // name, so the picker gets no chosen entry.
  const options = filterTabBars.map(({ statusName, statusValue = '' }) => ({ label: statusName, value: statusValue }));

  // Common path of tabs and panel. The tab "全部" has no `statusValue`, so it passes undefined and
  // lifts the status filter. A status from the panel has no tab: `activeIndex` becomes -1 and its
  // name replaces "筛选" on the filter button.
  function select(status: PALVEXStatusOption) {
    setOpen(false);
    setSelectedTab(status);
    filterByStatus(status.statusValue);
  }

  return (
    <>
      <View style={styles.search}>
        <SearchBar
          placeholder="请输入合同名称/合同编号"
          maxLength={30}
          emptySubmitEditing
          onSubmitEditing={filterByKeyWorld}
        />
      </View>
      <View style={styles.bar}>
        <PageIndicator2
          data={defaultTabBars}
          textExtractor={({ statusName }) => statusName}
          activeIndex={activeIndex}
          onItemPress={select}
          style={styles.tabs}
          activeTitleStyle={styles.active}
        />
        <Touchable
          aria-label={`筛选状态 ${filterText ?? ''}`.trim()}
          aria-expanded={isOpen}
          onPress={() => setOpen(!isOpen)}
          style={styles.filter}
        >
          <View style={styles.filterText}>
            <Text numberOfLines={1} style={[styles.label, filterText && styles.active]}>
              {filterText ?? '筛选'}
            </Text>
            {filterText && <View style={styles.marker} />}
          </View>
          <Glyph path={contractGlyphs.icon_filter} size={16} color={Colors.PrimaryFontColor} />
        </Touchable>
      </View>
      <View style={styles.content}>
        {children}
        <DropDownPanel
          isVisible={isOpen}
          hide={() => setOpen(false)}
          render={() => (
            <StatusPicker
              statuses={options}
              chosen={options.find(({ label }) => label === selectedTab?.statusName)}
              onChoose={({ label, value }) => select({ statusName: label, statusValue: value })}
            />
          )}
        />
      </View>
    </>
  );
}

/**
 * `content` clips the panel while it slides over the list. `filterText` is as high as the button,
 * 40, so that the marker, placed at its bottom, sits on the lower edge of the bar. Its `maxWidth`
 * keeps a long status name from squeezing the tabs.
 */
const styles = StyleSheet.create({
  search: { paddingVertical: 8, paddingHorizontal: 16, backgroundColor: Colors.White },
  bar: { flexDirection: 'row', backgroundColor: Colors.White },
  tabs: { flex: 1 },
  filter: { flexDirection: 'row', alignItems: 'center', gap: 6, height: 40, paddingHorizontal: 16 },
  filterText: { height: 40, maxWidth: 110, alignItems: 'center', justifyContent: 'center' },
  label: { fontSize: 13 },
  active: { fontWeight: 'bold', color: PURCHASER_COLOR },
  marker: { position: 'absolute', bottom: 0, width: 20, height: 2, borderRadius: 2, backgroundColor: PURCHASER_COLOR },
  content: { flex: 1, overflow: 'hidden' },
});
