/*
 * Lists the current category's entries and marks the selected ones. Everything but the color comes
 * from the context, so a provider is needed above it.
 */
import { FlatList, StyleSheet } from 'react-native';
import { listScrollComponentProps } from '../scroll-view';
import { createIsSelected } from './selection';
import { useTreeSelectState } from './state';
import { TreeSelectItem } from './TreeSelectItem';

/** List of the entries in the current category. */
export function TreeSelectItemList({ activeColor }: { activeColor: string }) {
  const { type, currentKey, currentSelect, currentSelected, handleEntry } = useTreeSelectState();
  const isSelected = createIsSelected(currentSelected, type);

  // `renderItem` is a new function on each render, which makes the list update its rows after a
  // selection change without `extraData`. A disabled entry isn't marked, even if `isSelected`
  // returns true for it.
  return (
    <FlatList
      {...listScrollComponentProps}
      // Remounts the list for each category, so that it starts at the top.
      key={currentKey}
      data={currentSelect.children}
      keyExtractor={entry => entry.code}
      initialNumToRender={50}
      windowSize={7}
      renderItem={({ item: entry }) => (
        <TreeSelectItem
          entry={entry}
          isSelected={isSelected(entry) && !entry.disable}
          activeColor={activeColor}
          onPress={handleEntry}
        />
      )}
      style={styles.list}
    />
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
});
