import { FlatList, StyleSheet } from 'react-native';
import { scrolling } from '../scroll-view';
import { chosenTest } from './selection';
import { useTreeSelectState } from './state';
import { TreeSelectItem } from './TreeSelectItem';

/** The entries of the open category. */
export function TreeSelectItemList({ activeColor }: { activeColor: string }) {
  const { type, currentKey, currentSelect, currentSelected, handleEntry } = useTreeSelectState();
  const isChosen = chosenTest(currentSelected, type);

  return (
    <FlatList
      {...scrolling}
      // Each category begins at its top.
      key={currentKey}
      data={currentSelect.children}
      keyExtractor={entry => entry.code}
      initialNumToRender={50}
      windowSize={7}
      renderItem={({ item: entry }) => (
        <TreeSelectItem
          entry={entry}
          isChosen={isChosen(entry) && !entry.disable}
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
