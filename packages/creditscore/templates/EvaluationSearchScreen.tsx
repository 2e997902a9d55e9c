/*
 * Takes a search text, either typed or picked from the history, and returns it to the opener
 * through `callBack`. Both ways go through `search`, which also records new texts and closes the
 * screen. The history is kept in key-value storage as a JSON array, separately for companies and
 * projects.
 */
import { KEYS_COMPANY_SEARCH_VALUE, KEYS_PROJECT_SEARCH_VALUE } from '@pelloq/application/user';
import { createTypeCheckingJsonParser, useKeyValue } from '@pelloq/platform/storage';
import { SearchBar } from '@pelloq/ui-kit/input';
import { ScrollView } from '@pelloq/ui-kit/scroll-view';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Colors, CommonStyles } from '../look';
import type { CreditScreenProps } from '../routes';
import { SearchHistoryList } from './tasks/SearchHistoryList';

export function EvaluationSearchScreen({ navigation, route }: CreditScreenProps<'EvaluationSearchScreen'>) {
  const { searchType, callBack } = route.params;
  // The inset is added to both height and padding, which leaves 54 for the bar itself: with an
  // inset of 44, the height is 98.
  const { top } = useSafeAreaInsets();
  const [text, setText] = useState('');
  const [stored = [], store] = useKeyValue(
    searchType === 'company' ? KEYS_COMPANY_SEARCH_VALUE : KEYS_PROJECT_SEARCH_VALUE,
    '[]',
    createTypeCheckingJsonParser(['']),
  );

  // An empty text isn't recorded but is still passed on. A text that is already stored keeps its
  // place: after "a" and "b", searching for "b" changes nothing, while "c" is appended.
  function search(wanted: string) {
    if (wanted && !stored.includes(wanted)) store(JSON.stringify([...stored, wanted]));
    callBack?.(wanted);
    navigation.goBack();
  }

  return (
    <View style={CommonStyles.container}>
      <View style={[styles.bar, { height: 54 + top, paddingTop: top }]}>
        <SearchBar
          autoFocus
          placeholder="请输入任务名称/分供方进行搜索"
          backgroundColor={Colors.PrimaryBgColor}
          value={text}
          onChangeText={setText}
          onRequestClear={() => setText('')}
          containerStyle={CommonStyles.flex1}
        />
        <Touchable hitSlop={12} onPress={() => search(text)}>
          <Text style={styles.search}>搜索</Text>
        </Touchable>
      </View>
      <ScrollView>
        <SearchHistoryList canDelete data={stored} onDeleteClick={() => store('[]')} onClick={search} />
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    paddingHorizontal: 15,
  },
  search: { fontSize: 16, color: Colors.PrimaryFontColor },
});
