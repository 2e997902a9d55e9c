import { Colors } from '@pelloq/look';
import { Query, type QueryProps } from '@pelloq/ui-kit/query';
import { SwipeTabs } from '@pelloq/ui-kit/swipe-tabs';
import { Fragment, type ReactElement, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DropDownPanel } from '../drop-down-panel';
import { useOnScreenFocus } from '../on-screen-focus';
import { QueryPagingList } from '../paged-list';
import { StatusPicker } from './StatusPicker';
import { StatusTabBar, TAB_BAR_HEIGHT } from './StatusTabBar';
import type { Status } from './status';

export type StatusTabsProps<Value extends string | number> = {
  /** Query that loads the statuses. */
  query: QueryProps<unknown>['queryResult'];
  /** Statuses with a tab of their own. Empty until the statuses have loaded. */
  tabs: Status<Value>[];
  /** Statuses without a tab of their own. The user selects them in a picker, which opens from one of the tabs. */
  others: Status<Value>[];
  /** Renders the page of a status. After a page has been displayed once, it stays mounted. */
  renderPage: (status: Status<Value>) => ReactElement;
  /** Index of the tab with the picker. Defaults to the last one. */
  pickerIndex?: number;
  /** Label of the status to open first. An unknown label opens the tab with the picker. */
  firstLabel?: string;
  onTabPress?: (tab: Status<Value>) => void;
  /** Called with the status selected in the picker. */
  onChoose?: (status: Status<Value>) => void;
  swipeEnabled?: boolean;
  /** Whether the picker stays open when the user presses another tab. */
  staysOpen?: boolean;
  /** Whether a press outside closes the picker even if no status has been selected yet. */
  closesUnchosen?: boolean;
  /** Colour of the active tab's label. */
  activeColor?: string;
};

/**
 * Tabs with one list of records per status. One tab opens a picker with the remaining statuses and then displays the
 * selected one.
 */
export function StatusTabs<Value extends string | number>({ query, ...props }: StatusTabsProps<Value>) {
  if (props.tabs.length > 0) return <LoadedTabs {...props} />;
  return (
    <View style={styles.fill}>
      <Query
        queryResult={query}
        translateBusinessError={() => new Error('暂无数据')}
        renderLoading={() => <StatusTabsPlaceholder />}
      />
    </View>
  );
}

/** Placeholder while the statuses are loading. Looks like the tabs with a loading list, which are displayed next. */
export const StatusTabsPlaceholder = () => (
  <>
    <View style={styles.bar} />
    <QueryPagingList data={[]} refreshing isRefreshError={null} isLoadError={null} renderItem={() => null} />
  </>
);

function LoadedTabs<Value extends string | number>({
  tabs,
  others,
  renderPage,
  pickerIndex = tabs.length - 1,
  firstLabel,
  onTabPress,
  onChoose,
  swipeEnabled = true,
  staysOpen = false,
  closesUnchosen = false,
  activeColor,
}: Omit<StatusTabsProps<Value>, 'query'>) {
  const pickerTab = tabs[Math.min(pickerIndex, tabs.length - 1)];
  const [active, setActive] = useState(() => {
    const named = tabs.find(({ label }) => label === firstLabel);
    return named ?? (firstLabel ? pickerTab : tabs[0]);
  });
  const [choice, setChoice] = useState(() => {
    const status = others.find(({ label }) => label === firstLabel);
    return status && { status, tab: pickerTab.value };
  });
  const [isOpen, setOpen] = useState(false);
  useOnScreenFocus(() => setOpen(false));
  // Closes the picker when it has no statuses left. Otherwise, it would open by itself when a later response contains
  // some again.
  if (isOpen && others.length === 0) setOpen(false);

  const index = tabs.findIndex(({ value }) => value === active.value);
  // A later response may omit the active status if it has no records. Its page then stays open, although there is no
  // tab for it.
  const pages = index < 0 ? [...tabs, active] : tabs;
  const chosen =
    choice && (others.find(({ value }) => value === choice.status.value) ?? { ...choice.status, count: 0 });
  const shown = pages.map(tab => (chosen && tab.value === choice?.tab ? chosen : tab));

  function press(position: number) {
    if (position === pickerIndex) setOpen(!isOpen);
    else if (!staysOpen) setOpen(false);
    setActive(tabs[position]);
    onTabPress?.(tabs[position]);
  }

  function choose(status: Status<Value>) {
    setChoice({ status, tab: pickerTab.value });
    setOpen(false);
    onChoose?.(status);
  }

  return (
    <View style={styles.fill}>
      <SwipeTabs
        tabs={pages.map(({ value, label }) => ({ key: `${value}`, title: label }))}
        index={index < 0 ? tabs.length : index}
        // Only handles swipes. Phones also call this after a tab was pressed, when the tabs may already have changed.
        onIndexChange={position => {
          if (!swipeEnabled) return;
          setActive(pages[position]);
          setOpen(position === pickerIndex);
        }}
        swipeEnabled={swipeEnabled}
        renderBar={position => (
          <StatusTabBar
            tabs={shown.slice(0, tabs.length)}
            index={index}
            position={position}
            picker={{ index: pickerIndex, isOpen }}
            onPress={press}
            activeColor={activeColor}
          />
        )}
        renderScene={({ key }) => {
          const status = shown[pages.findIndex(({ value }) => `${value}` === key)];
          return <Fragment key={status.value}>{renderPage(status)}</Fragment>;
        }}
      />
      {isOpen && (
        <View style={styles.belowBar}>
          <DropDownPanel
            isVisible
            render={() => <StatusPicker statuses={others} chosen={chosen} onChoose={choose} />}
            hide={() => setOpen(false)}
            closesOutside={closesUnchosen || chosen !== undefined}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  bar: { height: TAB_BAR_HEIGHT, backgroundColor: Colors.White },
  belowBar: { position: 'absolute', top: TAB_BAR_HEIGHT, right: 0, bottom: 0, left: 0, overflow: 'hidden' },
});
