/*
 * Shows the workbench as a scrolling list of cards, the user's own apps first and then one card
 * per category, and lets the user edit the first card. useWorkbenchApps holds the lists and the
 * edit state, and this code turns them into per-app flags and handlers. Adding or removing changes
 * only a working copy, which the header button saves.
 */
import { HeaderConfirmButton } from '@pelloq/forms/header-confirm-button';
import { Colors } from '@pelloq/look';
import { PrimaryLoading } from '@pelloq/look/loading';
import { QueryError } from '@pelloq/ui-kit/query';
import { ScrollView } from '@pelloq/ui-kit/scroll-view';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useAutoRefreshMessageCounts } from '../messages/statistics';
import { isMyAppsCard } from './shortcuts';
import { useWorkbenchApps } from './useWorkbenchApps';
import { WorkbenchAppItem } from './WorkbenchAppItem';

/**
 * Must equal the icon width in WorkbenchAppItem's styles, or the overhang no longer lines the
 * icons up.
 */
const iconWidth = 44;
/** Total horizontal padding of the page and the card. */
const paddings = 56;

export function WorkBenchScreen() {
  const navigation = useNavigation();
  // Follows window size changes. At a width of 375, overhang is (375 - 56 - 220) / 8 = 12.375. The
  // row is then 343.75 wide and each fifth 68.75, which leaves 12.375 beside a 44-wide icon and
  // cancels the overhang.
  const { width } = useWindowDimensions();
  useAutoRefreshMessageCounts();
  const { appList, edit, loading, error, fetchAllAppList, changeToEdit, saveEdit, addMyApp, removeMyApp, onJumpApp } =
    useWorkbenchApps();
  // Widens the row beyond the card's padding, so that the outer two of its five icons line up with the card's text.
  const overhang = (width - paddings - 5 * iconWidth) / 8;

  // saveEdit is a new function on each render and captures the current edited apps, so it must
  // stay in the dependencies. Otherwise the header button would save an outdated list.
  useLayoutEffect(() => {
    navigation.setOptions({ title: '工作台', headerRight: () => edit && <HeaderConfirmButton onPress={saveEdit} /> });
  }, [navigation, edit, saveEdit]);

  // The hook sets error only when no categories are stored and nothing is loading, so a failed
  // refresh leaves existing cards visible. This return must stay below the hooks to keep their
  // order.
  if (error) return <QueryError error={error} onRetry={fetchAllAppList} />;
  return (
    <View style={styles.page}>
      <ScrollView contentContainerStyle={styles.content}>
        {appList.map(card => {
          // Decides the direction of editing: own apps can be removed, those in other cards added.
          const isOwn = isMyAppsCard(card);
          return (
            <View key={card.shortcutCatCode} style={styles.card}>
              <View style={styles.header}>
                <Text style={styles.title}>{card.shortcutCatName}</Text>
                {isOwn && !edit && (
                  <Touchable hitSlop={12} onPress={changeToEdit}>
                    <Text style={styles.edit}>设置</Text>
                  </Touchable>
                )}
              </View>
              <View style={[styles.apps, { marginHorizontal: -overhang }]}>
                {card.shortcuts?.map(app => (
                  <WorkbenchAppItem
                    key={app.id}
                    data={app}
                    canAdd={edit && !isOwn && app.enable}
                    canRemove={edit && isOwn && app.enable}
                    onAdd={addMyApp}
                    onRemove={removeMyApp}
                    onPress={onJumpApp}
                  />
                ))}
              </View>
            </View>
          );
        })}
      </ScrollView>
      {loading && (
        // Blocks presses while the edited apps are being saved, because further changes would be lost.
        <View collapsable={false} style={styles.loading} pointerEvents={edit ? 'auto' : 'none'}>
          <PrimaryLoading />
        </View>
      )}
    </View>
  );
}

/**
 * The padding of content and card, 2 * 12 + 2 * 16, makes up the 56 in paddings, so change them
 * together.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.PrimaryBgColor },
  content: { padding: 12, gap: 12 },
  card: { padding: 16, borderRadius: 8, backgroundColor: Colors.White },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12, marginBottom: 16 },
  title: { flexShrink: 1, fontSize: 16, fontWeight: 'bold', color: Colors.PrimaryFontColor },
  edit: { fontSize: 14, color: Colors.PrimaryColor },
  apps: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 18 },
  loading: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' },
});
