/*
 * On web, gives `FlatList` a default scroll component whose refresh control is fed from the list's
 * own `refreshing` and `onRefresh`, unless the list brings its own control.
 */
import { FlatList, type FlatListProps, ScrollView, type ScrollViewProps } from 'react-native';
import { ApplicationType } from '../application';
import { RefreshControl, type RefreshControlProps } from './RefreshControl';

type ListScrollerProps = ScrollViewProps & Pick<FlatListProps<unknown>, 'refreshing' | 'onRefresh'>;

/** Adds a working pull-to-refresh to every `FlatList` of the app in web builds. */
export function patchFlatListProps(props: Partial<RefreshControlProps> = {}) {
  if (!ApplicationType.isWeb) return;
  const renderScrollComponent = (list: ListScrollerProps) => (
    <ScrollView
      {...list}
      refreshControl={
        list.refreshControl ?? (
          <RefreshControl {...props} refreshing={!!list.refreshing} onRefresh={list.onRefresh ?? undefined} />
        )
      }
    />
  );
  // React applies defaults only to undefined props, so a list that passes `renderScrollComponent`
  // itself, as `QueryPaging` does, bypasses this one.
  Object.assign(FlatList, { defaultProps: { renderScrollComponent } });
}
