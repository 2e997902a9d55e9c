import { FlatList, type FlatListProps, ScrollView, type ScrollViewProps } from 'react-native';
import { ApplicationType } from '../application';
import { RefreshControl, type RefreshControlProps } from './RefreshControl';

type ListScrollerProps = ScrollViewProps & Pick<FlatListProps<unknown>, 'refreshing' | 'onRefresh'>;

/** In a web build, gives every list of the app a pull-to-refresh that works there. */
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
  Object.assign(FlatList, { defaultProps: { renderScrollComponent } });
}
