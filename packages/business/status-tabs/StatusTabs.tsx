import { Query, type QueryProps } from '@pelloq/ui-kit/query';
import { SwipeTabs } from '@pelloq/ui-kit/swipe-tabs';
import { Fragment, type ReactElement, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DropDownPanel } from '../drop-down-panel';
import { Colors } from '../look';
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
  swipeEnabled,
  staysOpen = false,
  closesUnchosen = false,
  activeColor,
}: Omit<StatusTabsProps<Value>, 'query'>) {
  const [index, setIndex] = useState(() => {
    const named = tabs.findIndex(({ label }) => label === firstLabel);
    return firstLabel && named < 0 ? Math.min(pickerIndex, tabs.length - 1) : Math.max(named, 0);
  });
  const [choice, setChoice] = useState(() => others.find(({ label }) => label === firstLabel));
  const [isOpen, setOpen] = useState(false);
  useWhenShown(() => setOpen(false));

  // New counts bring new records, and may leave out what nothing has any more.
  const chosen = others.find(({ value }) => value === choice?.value) ?? (choice && { ...choice, count: 0 });
  const shownTabs = tabs.map((tab, position) => (position === pickerIndex && chosen) || tab);

  function press(position: number) {
    if (position === pickerIndex) setOpen(!isOpen);
    else if (!staysOpen) setOpen(false);
    setIndex(position);
    onTabPress?.(tabs[position]);
  }

  function choose(status: Status<Value>) {
    setChoice(status);
    setOpen(false);
    onChoose?.(status);
  }

  return (
    <View style={styles.fill}>
      <SwipeTabs
        tabs={tabs.map(({ value, label }) => ({ key: `${value}`, title: label }))}
        index={index}
        // Only after a swipe: a press has set it before.
        onIndexChange={position => {
          setIndex(position);
          setOpen(position === pickerIndex);
        }}
        swipeEnabled={swipeEnabled}
        renderBar={position => (
          <StatusTabBar
            tabs={shownTabs}
            index={index}
            position={position}
            picker={{ index: pickerIndex, isOpen }}
            onPress={press}
            activeColor={activeColor}
          />
        )}
        renderScene={({ key }) => {
          const status = shownTabs[tabs.findIndex(({ value }) => `${value}` === key)];
          return <Fragment key={status.value}>{renderPage(status)}</Fragment>;
        }}
      />
      {isOpen && others.length > 0 && (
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
