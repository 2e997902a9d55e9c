/*
 * Shows the message centre: summary cards at the top, and below them a row of application tabs
 * with a list of notices in each. The selected card decides which statistics are used, and these
 * supply the tabs, the counts and the signal for lists to reload. Cards can be selected by a
 * press, by route parameters or by the action that marks messages as read, and all three go
 * through `changeCard`. Counts held by `MessageProvider` take precedence over those in the loaded
 * statistics.
 */
import { reloadRecords } from '@pelloq/http';
import { Colors } from '@pelloq/look';
import { StatusTabsPlaceholder } from '@pelloq/records/status-tabs';
import { useDialogModal } from '@pelloq/ui-kit/dialog';
import { useEmitter } from '@pelloq/ui-kit/emitter';
import { EmptyView } from '@pelloq/ui-kit/empty';
import { useBlockScreenWhile } from '@pelloq/ui-kit/loading';
import { Query } from '@pelloq/ui-kit/query';
import { SwipeTabs } from '@pelloq/ui-kit/swipe-tabs';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { RootRoutes } from '../routes';
import { CATEGORY_ALL, getMessageTabs, type MessageCardKey, type MessageSubTab } from './counts';
import { EMITTER_REFRESH_PAGE } from './events';
import { getMessageSummaryCards } from './getMessageSummaryCards';
import { MessageProvider } from './MessageContext';
import { MessageSummaryCard } from './MessageSummaryCard';
import { MessageTabLabel, useTabsWithCounts } from './MessageTabLabel';
import { useMessageRead } from './messageLists';
import { MessageList, TodoList } from './NoticeLists';
import { useAutoRefreshMessageCounts, useTodoMessageStatistics } from './statistics';

/**
 * The provider has to be outside `MessageCentre`, because hooks called there already read its
 * context.
 */
export const MessageScreen = () => (
  <MessageProvider>
    <MessageCentre />
  </MessageProvider>
);

function MessageCentre() {
  const { top } = useSafeAreaInsets();
  const { params } = useRoute<RouteProp<RootRoutes, 'MessageScreen'>>();
  const [activeCard, setActiveCard] = useState<MessageCardKey>(params?.key ?? 'pending');
  const statistics = useTodoMessageStatistics(false);
  const { appStatisticsData, messageStatisticsData, refreshAppStatistics, refreshMessageStatistics } = statistics;
  const { requestReadAll } = useMessageRead();
  const dialog = useDialogModal();
  useAutoRefreshMessageCounts();
  const [isMarkingRead, setMarkingRead] = useState(false);
  useBlockScreenWhile(isMarkingRead);

  const tabs = useTabsWithCounts(activeCard, getMessageTabs(activeCard, appStatisticsData, messageStatisticsData));
  const [activeTab, setActiveTab] = useState(0);
  // Returns to the first tab when the user selects another card, or when the selected card's counts have been reloaded.
  const statisticsQuery = activeCard === 'message' ? statistics.messageStatisticsQuery : statistics.appStatisticsQuery;
  const { data: counts, loading, error } = statisticsQuery;
  // Setting state during rendering makes React render again before it shows anything, so the new
  // card never appears with the old tab index. `shownState` must be updated too: on the second
  // pass both comparisons are equal, which ends the loop.
  const [shownState, setShownState] = useState({ activeCard, counts });
  if (shownState.activeCard !== activeCard || shownState.counts !== counts) {
    setShownState({ activeCard, counts });
    setActiveTab(0);
  }

  // Pressing the selected card again reloads nothing. The pending and done cards share the
  // application statistics, and the warning card has none to load.
  function changeCard(card: MessageCardKey) {
    setActiveCard(card);
    if (card === activeCard) return;
    if (card === 'message') refreshMessageStatistics();
    else if (card !== 'warning') refreshAppStatistics();
  }

  // Reads the current `activeCard` without making the effect depend on it. Otherwise each press on
  // a card would run the effect and switch back to the route's card.
  const followRoute = useEffectEvent((card?: MessageCardKey) => card && changeCard(card));
  // Depends on the `params` object rather than its key, so navigating here again with the same key
  // still selects that card after the user has moved to another.
  useEffect(() => {
    followRoute(params?.key);
  }, [params]);

  useEmitter(EMITTER_REFRESH_PAGE, statistics.refreshBoth);

  async function readAll() {
    // The dialog keeps the `readAll` of the render in which the user pressed the button, so
    // `activeCard` is the card from before `changeCard('message')`. Pressed on the pending card,
    // it covers all applications; pressed on the message card with one application's tab open, it
    // covers that one. A request for all passes `null`.
    const appCode = activeCard === 'message' ? tabs[activeTab]?.key : CATEGORY_ALL;
    setMarkingRead(true);
    // Both outcomes are handled inside `then`, so a rejected request still reaches the line that
    // unblocks the screen.
    await requestReadAll(!appCode || appCode === CATEGORY_ALL ? null : appCode).then(
      () => {
        // Also reloads lists that were already loading. Their pending responses would still show the messages as
        // unread.
        reloadRecords();
        refreshMessageStatistics();
      },
      // Needs no error message: the unchanged counts show that nothing has been marked as read.
      () => {},
    );
    setMarkingRead(false);
  }

  function askToReadAll() {
    changeCard('message');
    dialog.show({
      title: '清除未读',
      message: '确定一键清除未读消息?',
      actions: [{ title: '取消' }, { title: '确定', onPress: readAll }],
    });
  }

  // `key` remounts the tabs for each card, so no page or scroll position carries over. Only the
  // open tab's scene receives `counts`, which keeps hidden lists from reloading. Without tabs,
  // `Query` covers loading and failure, and the empty view is for a response that lists no
  // applications.
  return (
    <View style={styles.page}>
      <View style={[styles.top, { paddingTop: top }]}>
        <View style={styles.header}>
          <Text role="heading" style={styles.title}>
            消息
          </Text>
          <Touchable hitSlop={12} onPress={askToReadAll} style={styles.readAll}>
            <Text style={styles.readAllText}>清除未读</Text>
          </Touchable>
        </View>
        <View style={styles.cards}>
          {getMessageSummaryCards(appStatisticsData?.todoCount, messageStatisticsData?.allUnReadCount).map(item => (
            <MessageSummaryCard key={item.key} item={item} activeKey={activeCard} onTabChange={changeCard} />
          ))}
        </View>
      </View>
      {tabs.length > 0 ? (
        <SwipeTabs
          key={activeCard}
          tabs={tabs}
          index={activeTab}
          onIndexChange={setActiveTab}
          color={Colors.PrimaryColor}
          scrollable
          renderLabel={({ title, count }, focused) => <MessageTabLabel title={title} count={count} focused={focused} />}
          spokenLabel={({ title, count }) => (count > 0 ? `${title} ${count}` : title)}
          renderScene={tab => (
            <Scene card={activeCard} tab={tab} counts={tab.key === tabs[activeTab]?.key ? counts : undefined} />
          )}
        />
      ) : (
        <Query
          queryResult={{ loading, error, refetch: statistics.refreshBoth }}
          renderLoading={() => <StatusTabsPlaceholder />}
        >
          <EmptyView title="暂无数据" />
        </Query>
      )}
      {dialog.renderDialogModal()}
    </View>
  );
}

/**
 * The tab for all notices has a key of its own, which the lists don't know as an application; they
 * expect `undefined` instead.
 */
function Scene({ card, tab, counts }: { card: MessageCardKey; tab: MessageSubTab; counts?: object }) {
  const appCode = tab.key === CATEGORY_ALL ? undefined : tab.key;
  if (card === 'warning') return <EmptyView title="暂无预警" />;
  if (card === 'message') return <MessageList appCode={appCode} counts={counts} />;
  return <TodoList appCode={appCode} counts={counts} status={card === 'done' ? 'DONE' : 'TODO'} />;
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.PrimaryBgColor },
  top: { backgroundColor: Colors.White },
  header: { height: 48, alignItems: 'center', justifyContent: 'center' },
  title: { fontSize: 17, fontWeight: 'bold', color: Colors.PrimaryFontColor },
  readAll: { position: 'absolute', right: 12 },
  readAllText: { fontSize: 14, color: Colors.PrimaryColor },
  cards: { flexDirection: 'row', gap: 8, paddingHorizontal: 12, paddingVertical: 10 },
});
