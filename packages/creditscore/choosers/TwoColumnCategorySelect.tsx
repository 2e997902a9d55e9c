/*
 * Shows a two-column category picker and hands the result to a callback from the route parameters.
 * The component holds two pieces of state: the index of the open top-level category, which decides
 * what the right column lists, and the chosen second-level items. Presses in the right column
 * change only the local choice; nothing reaches the caller until the button confirms it and the
 * screen goes back. Single and multiple selection share this path but differ in when the choice is
 * reset, which tabs are marked and which callback receives the result.
 */
import { BottomActionBar } from '@pelloq/forms/bottom-action-bar';
import { listBoxRoleProps } from '@pelloq/ui-kit/list-box';
import { Query, type QueryProps } from '@pelloq/ui-kit/query';
import { listScrollComponentProps } from '@pelloq/ui-kit/scroll-view';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { Colors, CommonStyles, DivideBorderStyles } from '../look';
import { SingleBottomActionBtn } from '../look/bottom-buttons';
import type { CategoryChooserParams } from '../routes';
import { useCreditNavigation } from '../useCreditNavigation';

type Category = { code: string; name: string };

type TwoColumnChooserProps<Item> = {
  /**
   * Only handed to Query. The columns themselves read categories.
   */
  queryResult: QueryProps<unknown>['queryResult'];
  categories: Item[];
  getChildren: (category: Item) => Item[];
  /**
   * The code identifies an item in the whole selection, so children of different top-level
   * categories must not share one.
   */
  describe: (category: Item) => Category;
  /** Route parameters of the screen that renders this component. */
  params: CategoryChooserParams<Item>;
};

/**
 * Selects second-level categories. The left column lists the top-level categories. The right column lists the children
 * of the top-level category that is open.
 */
export function TwoColumnCategorySelect<Item>({
  queryResult,
  categories,
  getChildren,
  describe,
  params: { isMultiSelect: multiple = false, multiDefaultData = [], multiCallBack, callback },
}: TwoColumnChooserProps<Item>) {
  const navigation = useCreditNavigation();
  const [openIndex, setOpenIndex] = useState(0);
  // The defaults are read on the first render only. Later changes to the route parameter don't
  // alter the choice.
  const [chosen, setChosen] = useState(multiDefaultData);
  // Items are matched by code and not by identity, so default items from the route match the
  // separately loaded ones in the list.
  const codes = new Set(chosen.map(item => describe(item).code));
  const isChosen = (item: Item) => codes.has(describe(item).code);
  // Undefined while categories is empty, which is why the right column checks it before reading
  // its name and children.
  const openCategory = categories[openIndex];

  function open(index: number) {
    setOpenIndex(index);
    // A single choice has to be visible in the open column. Without this reset, the button could
    // confirm an item from a category that is no longer shown. Multiple selection may span
    // categories and is kept.
    if (!multiple) setChosen([]);
  }

  // Single selection replaces the choice. Multiple selection toggles it: with [A, B] chosen,
  // pressing A leaves [B], and pressing C gives [A, B, C].
  function press(item: Item) {
    if (!multiple) setChosen([item]);
    else if (isChosen(item)) setChosen(chosen.filter(other => describe(other).code !== describe(item).code));
    else setChosen([...chosen, item]);
  }

  // An empty array is a valid result of multiple selection, so users can clear their earlier
  // choice. In single mode the button is disabled until something is chosen, so chosen[0] exists
  // here.
  function confirm() {
    if (multiple) multiCallBack?.(chosen);
    else callback?.(chosen[0]);
    navigation.goBack();
  }

  // With multiple selection, the left column marks each category that has a chosen child, so
  // several tabs or none can be marked, whichever is open. With single selection it marks the open
  // one. The rows depend on state outside data, which extraData passes to the lists so that they
  // render again.
  return (
    <View style={CommonStyles.container}>
      <Query queryResult={queryResult}>
        <View style={styles.columns}>
          <FlatList
            {...listScrollComponentProps}
            role="tablist"
            data={categories}
            extraData={[openIndex, chosen]}
            keyExtractor={item => describe(item).code}
            renderItem={({ item, index }) => (
              <FirstCategoryItem
                name={describe(item).name}
                selected={multiple ? getChildren(item).some(isChosen) : index === openIndex}
                onPress={() => open(index)}
              />
            )}
            style={styles.first}
          />
          <FlatList
            {...listScrollComponentProps}
            // Resets the scroll position when another top-level category is opened.
            key={openIndex}
            {...listBoxRoleProps}
            aria-label={openCategory && describe(openCategory).name}
            data={openCategory && getChildren(openCategory)}
            extraData={chosen}
            keyExtractor={item => describe(item).code}
            renderItem={({ item }) => (
              <SecondCategoryItem name={describe(item).name} selected={isChosen(item)} onPress={() => press(item)} />
            )}
            style={styles.second}
          />
        </View>
        <BottomActionBar>
          <SingleBottomActionBtn title="确认" disabled={!multiple && chosen.length === 0} onPress={confirm} />
        </BottomActionBar>
      </Query>
    </View>
  );
}

type ItemProps = { name: string; selected: boolean; onPress: () => void };

const FirstCategoryItem = ({ name, selected, onPress }: ItemProps) => (
  <Touchable role="tab" aria-selected={selected} onPress={onPress} style={[styles.firstItem, selected && styles.open]}>
    {selected && <View style={styles.mark} />}
    <Text numberOfLines={1} style={[styles.name, selected && styles.bold]}>
      {name}
    </Text>
  </Touchable>
);

const SecondCategoryItem = ({ name, selected, onPress }: ItemProps) => (
  <Touchable
    role="option"
    aria-selected={selected}
    onPress={onPress}
    style={[styles.secondItem, DivideBorderStyles.bottom]}
  >
    <Text numberOfLines={1} style={[styles.name, selected && styles.chosen]}>
      {name}
    </Text>
  </Touchable>
);

/**
 * A FlatList grows and shrinks by default. Setting both to 0 holds the left column at a width of
 * 100, and the right column takes the rest.
 */
const styles = StyleSheet.create({
  columns: { flex: 1, flexDirection: 'row' },
  first: { flexGrow: 0, flexShrink: 0, width: 100, backgroundColor: Colors.PrimaryBgColor },
  firstItem: { alignItems: 'center', justifyContent: 'center', height: 52, paddingHorizontal: 8 },
  open: { backgroundColor: Colors.White },
  mark: { position: 'absolute', left: 0, width: 3, height: 20, borderRadius: 2, backgroundColor: Colors.PrimaryColor },
  second: { flex: 1 },
  secondItem: { justifyContent: 'center', height: 52, marginLeft: 16, paddingRight: 16 },
  name: { fontSize: 14, color: Colors.PrimaryFontColor },
  bold: { fontWeight: 'bold' },
  chosen: { fontWeight: 'bold', color: Colors.PrimaryColor },
});
