/*
 * Walks an organization tree one level at a time and lets the user mark one row. The breadcrumbs
 * decide which level is loaded: opening a row appends it, pressing a breadcrumb cuts the path
 * after it, and both go through `openLevel`, which stores the path and refetches for its last
 * entry. The marked item is kept apart from the path, so it survives moving between levels.
 * Nothing reaches the caller before the user confirms.
 */
import { Breadcrumbs } from '@pelloq/choosers/select-tree';
import { Colors } from '@pelloq/look';
import { LeaseIcon } from '@pelloq/look/icons';
import { Button } from '@pelloq/ui-kit/button';
import { Query } from '@pelloq/ui-kit/query';
import { listScrollComponentProps } from '@pelloq/ui-kit/scroll-view';
import { Palette } from '@pelloq/ui-kit/theme';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ListItem } from './ListItem';

/** Item in the breadcrumbs. The first one is the root, which only has a `pathTitle`. */
type Crumb<Item> = Partial<Item>;

/** Items of one level of the tree, or a response that may contain an error instead. */
type Level<Item> = Item[] | { code?: number; desc?: string; data?: Item[] };

export type OrgTreeSelectProps<Item, Data> = {
  /** Query for one level of the tree. `refetch` is called with the breadcrumb whose children to load. */
  queryResult: {
    data?: Data;
    loading: boolean;
    error: Error | null;
    refetch: (crumb?: Crumb<Item>) => unknown;
  };
  /**
   * Also gets the last breadcrumb, so that a caller can pick the matching children out of `data`.
   * Called on every render, including those where `data` is still undefined.
   */
  dataExtract: (data: Data | undefined, lastCrumb: Crumb<Item>) => Level<Item> | undefined;
  /**
   * Must cope with the root breadcrumb, for which an empty result is replaced with `pathTitle`.
   * The text also decides which row is highlighted.
   */
  textExtractor: (crumb: Crumb<Item>) => string;
  hasChildExtract: (item: Item) => boolean;
  pathTitle?: string;
  /** Initial breadcrumbs and selected item. */
  selected?: { paths?: Crumb<Item>[]; item?: Item };
  /**
   * `path` holds the breadcrumbs on screen when the user confirms. `item` is undefined if nothing
   * is selected.
   */
  onSelect: (path: Crumb<Item>[], item?: Item) => void;
  allowReset?: boolean;
};

/** Screen for selecting one organization. Calls `onSelect` and goes back when the user confirms. */
export function OrgTreeSelect<Item, Data>({
  queryResult,
  dataExtract,
  textExtractor,
  hasChildExtract,
  pathTitle = '组织分布',
  selected,
  onSelect,
  allowReset = false,
}: OrgTreeSelectProps<Item, Data>) {
  const navigation = useNavigation();
  const { bottom } = useSafeAreaInsets();
  const root = { pathTitle } as object as Crumb<Item>;
  // An empty `paths` counts as missing, so the path has at least one entry and there is always a
  // last breadcrumb to load. Later changes of `selected` have no effect, because `useState` uses
  // its argument only on the first render.
  const [path, setPath] = useState(selected?.paths?.length ? selected.paths : [root]);
  const [item, setItem] = useState(selected?.item);
  const level = dataExtract(queryResult.data, path[path.length - 1]);
  const items = Array.isArray(level) ? level : level?.data;

  // Refetches with the breadcrumbs passed in, because `path` keeps its old value until the next
  // render. With the path [root, A, B], pressing A stores [root, A] and loads the children of A.
  function openLevel(crumbs: typeof path) {
    setPath(crumbs);
    queryResult.refetch(crumbs[crumbs.length - 1]);
  }

  // Unlike moving through the breadcrumbs, this clears the selection too. The caller learns of it
  // only when the user confirms.
  function reset() {
    setPath(path.slice(0, 1));
    setItem(undefined);
    queryResult.refetch(root);
  }

  // `Query` gets a `refetch` that goes through `openLevel` with the unchanged path, so that a
  // retry names the current breadcrumb and not just any level.
  return (
    <View style={styles.screen}>
      <Breadcrumbs
        data={path}
        textExtractor={crumb => textExtractor(crumb) || pathTitle}
        onItemPress={(_, index) => openLevel(path.slice(0, index + 1))}
      />
      <View style={styles.list}>
        <Query
          queryResult={{ ...queryResult, refetch: () => openLevel(path) }}
          translateBusinessError={() => getLevelError(level)}
        >
          <FlatList
            {...listScrollComponentProps}
            data={items}
            keyExtractor={(row, index) => `${index} ${textExtractor(row)}`}
            renderItem={({ item: row }) => {
              const label = textExtractor(row);
              // Comparing labels finds the selected item again when a refetch has created new
              // objects for the same rows. `textExtractor` must not be called without an item,
              // hence the first check.
              const isSelected = item !== undefined && label === textExtractor(item);
              // The icon for opening a level stands beside the `ListItem`, not inside it, so that
              // pressing it leaves the selection alone.
              return (
                <View style={styles.row}>
                  <ListItem
                    title={label}
                    numberOfLines={2}
                    titleStyle={isSelected ? styles.selected : styles.label}
                    onPress={() => setItem(row === item ? undefined : row)}
                    style={styles.item}
                  />
                  {hasChildExtract(row) && <OpenIcon onPress={() => openLevel([...path, row])} label={label} />}
                </View>
              );
            }}
          />
        </Query>
      </View>
      <View style={[styles.buttons, { marginBottom: bottom }]}>
        {allowReset && (
          <Button style={[styles.button, styles.reset]} textStyle={styles.label} onPress={reset}>
            重置
          </Button>
        )}
        <Button
          style={[styles.button, styles.confirm]}
          onPress={() => {
            onSelect(path, item);
            navigation.goBack();
          }}
        >
          确认
        </Button>
      </View>
    </View>
  );
}

/**
 * The label is part of the accessible name, so that a screen reader can tell the icons of
 * different rows apart.
 */
function OpenIcon({ label, onPress }: { label: string; onPress: () => void }) {
  return (
    <Touchable aria-label={`展开${label}`} hitSlop={10} onPress={onPress} style={styles.open}>
      <LeaseIcon name="icon-lease-organization" size={23} color={Colors.InfoColor} />
    </Touchable>
  );
}

/**
 * Gives `Query` an error if the level has nothing to show. A response with a nonzero `code` yields
 * its own `desc`; otherwise a missing or empty list yields the general message. For example, `{
 * code: 0, data: [] }` passes the first check and ends in `netError`, while an array with one item
 * gives undefined.
 */
function getLevelError<Item>(level: Level<Item> | undefined) {
  if (!Array.isArray(level) && level?.code) return new Error(level.desc);
  const items = Array.isArray(level) ? level : level?.data;
  return items?.length ? undefined : new Error(Palette.Strings.netError);
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.White },
  list: { flex: 1 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 50,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Palette.Ribs.Divider,
  },
  item: { flex: 1, height: '100%' },
  label: { color: Palette.Text.Primary },
  selected: { color: Palette.Text.Link },
  open: {
    paddingHorizontal: 12,
    borderLeftWidth: StyleSheet.hairlineWidth,
    borderLeftColor: Palette.Ribs.Divider,
  },
  buttons: { flexDirection: 'row', gap: 12, paddingHorizontal: 15, paddingVertical: 10 },
  button: { flex: 1, height: 40, borderRadius: 20 },
  reset: { borderWidth: StyleSheet.hairlineWidth, borderColor: Palette.Theme.LightGray, backgroundColor: Colors.White },
  confirm: { backgroundColor: Colors.InfoColor },
});
