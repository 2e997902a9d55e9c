/*
 * Lists the partner apps with their binding state and reacts to a press on one of them. A bound
 * app opens the unbind dialog, while an unbound one is handed to `jumpThirdBind`. The same
 * `reload` serves the first load and the refresh after a successful unbinding, so the rows show
 * the new state.
 */
import { useReloadAfterWrites } from '@pelloq/http';
import { Colors } from '@pelloq/look';
import { signedInUser } from '@pelloq/records/signed-in-user';
import { withSharedData } from '@pelloq/records/with-shared-data';
import { EmptyView } from '@pelloq/ui-kit/empty';
import { Query } from '@pelloq/ui-kit/query';
import { ScrollView } from '@pelloq/ui-kit/scroll-view';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { useThirdBind, useThirdJump } from '../../partner-apps';
import { RowCard } from '../RowCard';
import { useUnbindModal } from './useUnbindModal';

/** Lists the partner apps that the user's account can be bound to. */
export const BindAccountScreen = withSharedData(signedInUser, BindAccount);

function BindAccount() {
  const { aPPBindInfos, thirdAPPBindQuery } = useThirdBind();
  const { jumpThirdBind } = useThirdJump();
  const reload = useReloadAfterWrites(thirdAPPBindQuery.refetch);
  const { show, renderModal } = useUnbindModal({ onBindCallback: reload });

  // The effect event lets the effect run once on mount with an empty dependency list and still
  // call the current `reload`.
  const load = useEffectEvent(reload);
  useEffect(() => void load(), []);

  // Apps not marked for display are dropped first, so a list made up only of those counts as
  // empty.
  const apps = aPPBindInfos.filter(app => app.isShowBound);
  // Without apps, `loading` is overridden to stay true until the query has been called. Otherwise
  // the empty view could appear before the first request has started.
  const hasApps = apps.length > 0;

  return (
    <View style={styles.page}>
      {/* Keeps showing the stored apps during a reload, and after a reload has failed. */}
      <Query queryResult={hasApps ? {} : { ...thirdAPPBindQuery, loading: !thirdAPPBindQuery.called }}>
        {hasApps ? (
          <ScrollView contentContainerStyle={styles.content}>
            <RowCard
              rows={apps.map(app => ({
                title: app.appName,
                value: app.isBind ? '已绑定' : '待绑定',
                // The closure holds the app as it was in this render, so the press acts on the
                // state that the row displayed.
                onPress: () => (app.isBind ? show(app) : jumpThirdBind(app)),
              }))}
            />
          </ScrollView>
        ) : (
          <EmptyView title="暂无可绑定的应用" />
        )}
      </Query>
      {renderModal()}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.PrimaryBgColor },
  content: { padding: 12 },
});
