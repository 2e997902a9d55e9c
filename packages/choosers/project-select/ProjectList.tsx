/*
 * Renders a search bar above a paged list and swaps the list's error display for a notice when the
 * user lacks permission. The caller owns loading and searching: `pager` brings the projects and
 * their loading state, and `textExtractor` turns a project into the texts of its row. A refresh
 * error counts as missing permission if it was already shown or if its message contains
 * `refusal.error`.
 */
import type { QueryPagingResult } from '@pelloq/http';
import { wasErrorShown } from '@pelloq/http/core';
import { Colors } from '@pelloq/look';
import { QueryPagingList } from '@pelloq/records/paged-list';
import { Divider } from '@pelloq/ui-kit/divider';
import { EmptyView } from '@pelloq/ui-kit/empty';
import { SearchBar, type SearchBarProps } from '@pelloq/ui-kit/input';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ProjectListItem, type ProjectListItemProps } from './ProjectListItem';

export type ProjectListProps<Project> = {
  pager: QueryPagingResult<Project>;
  textExtractor: (project: Project) => ProjectListItemProps['data'];
  onProjectPressed?: (project: Project) => void;
  keyExtractor?: (project: Project, index: number) => string;
  style?: StyleProp<ViewStyle>;
};

type Props<Project> = ProjectListProps<Project> & {
  /**
   * Spread after the defaults, so it can replace the placeholder and the limit of 50 characters. A
   * key that is present but `undefined` removes the default as well.
   */
  searchBar: SearchBarProps;
  /** Notice for users without permission. Shows `title` instead of an error whose message contains `error`. */
  refusal: { error: string; title: string };
};

/** Paged list of projects with a search bar on top. */
export function ProjectList<Project>({
  pager,
  textExtractor,
  onProjectPressed,
  keyExtractor,
  style,
  searchBar,
  refusal,
}: Props<Project>) {
  // Some permission errors have no message, because the app's "no permission" page has already been shown.
  const lacksPermission = wasErrorShown(pager.isRefreshError) || pager.isRefreshError?.message.includes(refusal.error);

  // Without a permission error, `renderError` is `undefined`, which leaves other errors to
  // `QueryPagingList`.
  return (
    <View style={[styles.fill, style]}>
      <View style={styles.search}>
        <SearchBar placeholder="请输入项目名字" maxLength={50} {...searchBar} />
      </View>
      <QueryPagingList
        {...pager}
        keyExtractor={keyExtractor}
        ItemSeparatorComponent={() => <Divider style={styles.divider} />}
        renderError={lacksPermission ? () => <EmptyView status="normal" title={refusal.title} /> : undefined}
        renderItem={({ item }) => (
          <ProjectListItem data={textExtractor(item)} onPress={() => onProjectPressed?.(item)} />
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1, backgroundColor: Colors.White },
  search: { paddingHorizontal: 15, paddingVertical: 10 },
  divider: { marginLeft: 15 },
});
