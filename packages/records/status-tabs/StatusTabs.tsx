import { Colors } from '@pelloq/look';
import { Query, type QueryProps } from '@pelloq/ui-kit/query';
import { SwipeTabs } from '@pelloq/ui-kit/swipe-tabs';
import { Fragment, type ReactElement, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DropDownPanel } from '../drop-down-panel';
import { QueryPagingList } from '../paged-list';
import { useWhenShown } from '../when-shown';
import { StatusPicker } from './StatusPicker';
import { BAR_HEIGHT, StatusTabBar } from './StatusTabBar';
import type { Status } from './status';

export type StatusTabsProps<Value extends string | number> = {
  /** What brings the statuses. */
  query: QueryProps<unknown>['queryResult'];
  /** None until they have been loaded. */
  tabs: Status<Value>[];
  /** The statuses without a tab of their own, which one of the tabs offers in a picker. */
  others: Status<Value>[];
  /** The page of a status, kept from when it is first shown. */
  renderPage: (status: Status<Value>) => ReactElement;
  /** Position of the tab with the picker; the last one unless given. */
  pickerIndex?: number;
  /** Label of the tab, or of the picker's status, to open with. One that is unknown opens the picker's tab. */
  firstLabel?: string;
  onTabPress?: (tab: Status<Value>) => void;
  /** Called with what is chosen in the picker. */
  onChoose?: (status: Status<Value>) => void;
  swipeEnabled?: boolean;
  /** Whether pressing another tab leaves the picker open. */
  staysOpen?: boolean;
  /** Whether a press beside the picker closes it though nothing has ever been chosen. */
  closesUnchosen?: boolean;
  /** Of the active tab's label. */
  activeColor?: string;
};

/** Lists of records by status, side by side. What is chosen in the picker takes the place of its tab. */
export function StatusTabs<Value extends string | number>({ query, ...props }: StatusTabsProps<Value>) {
  if (props.tabs.length > 0) return <LoadedTabs {...props} />;
  return (
    <View style={styles.fill}>
      <Query
        queryResult={query}
        translateBusinessError={() => new Error('暂无数据')}
        renderLoading={() => <TabsToCome />}
      />
    </View>
  );
}

/** Looks like tabs whose first list loads, so that the user sees a single wait. */
export const TabsToCome = () => (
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
  useWhenShown(() => setOpen(false));
  // What a later answer brings doesn't drop down by itself.
  if (isOpen && others.length === 0) setOpen(false);

  const index = tabs.findIndex(({ value }) => value === active.value);
  // New counts may leave out what nothing has any more. The user stays where he is, though no tab leads there.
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
        // For swipes alone: a phone tells of a press once more when its page is there, and the tabs may have changed.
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
  bar: { height: BAR_HEIGHT, backgroundColor: Colors.White },
  belowBar: { position: 'absolute', top: BAR_HEIGHT, right: 0, bottom: 0, left: 0, overflow: 'hidden' },
});
