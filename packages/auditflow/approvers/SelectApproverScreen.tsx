/*
 * Lets the user search for people, tick several of them and hand the selection back to the screen
 * that opened this one. The selection starts from the route's `selectedApprover` and stays local
 * until `confirm` passes it to `callback`; cancelling just goes back. Searches run through
 * `useApproverPager`, and the selection is kept apart from the loaded pages, so it survives a new
 * search.
 */
import { AppButton } from '@pelloq/forms/app-button';
import { BottomActionBar } from '@pelloq/forms/bottom-action-bar';
import { QueryPagingList } from '@pelloq/records/paged-list';
import { CheckBox } from '@pelloq/ui-kit/checkbox';
import { SearchBar } from '@pelloq/ui-kit/input';
import { useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../colors';
import type { AuditFlowProps, AuditUser } from '../routes';
import { SelectableUserRow } from './SelectableUserRow';
import { useApproverPager } from './useApproverPager';
import { useIsAndroidKeyboardOpen } from './useIsAndroidKeyboardOpen';

export function SelectApproverScreen({ navigation, route }: AuditFlowProps<'SelectApproverScreen'>) {
  const { title = '选择审批人', selectedApprover = [], isCcUser = false, keyWords = '', callback } = route.params;
  const { pager, search } = useApproverPager(route.params);
  const [selected, setSelected] = useState(selectedApprover);
  const [text, setText] = useState(keyWords);
  const [lastKeyword, setLastKeyword] = useState('');
  const isKeyboardOpen = useIsAndroidKeyboardOpen();

  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);

  // Compares by `sysNo`, because a preselected user and the same person loaded by a search can be
  // different objects.
  const isSelected = ({ sysNo }: AuditUser) => selected.some(user => user.sysNo === sysNo);
  const others = pager.data.filter(user => !isSelected(user));
  const hasResults = pager.data.length > 0;
  // Covers only the pages loaded so far: with 10 loaded users and 3 of them selected, `others` has
  // 7 entries and this is false. Without `hasResults`, an empty list would count as fully
  // selected.
  const isAllSelected = hasResults && others.length === 0;
  // Takes the text as an argument, because clearing the field submits an empty keyword before the
  // new `text` state has rendered.
  const submit = (entered: string) => {
    const keyWord = entered.trim();
    setLastKeyword(keyWord);
    search(keyWord);
  };

  function confirm() {
    callback?.(selected, lastKeyword);
    navigation.goBack();
  }

  // Chosen rows get their user from `selected` itself, so comparing references is enough to remove
  // one. In the list, the first `selected.length` rows are the chosen ones.
  const renderUser = (user: AuditUser, isChosen: boolean) => (
    <SelectableUserRow
      key={user.sysNo}
      user={user}
      checked={isChosen}
      onPress={() => setSelected(isChosen ? selected.filter(other => other !== user) : [...selected, user])}
    />
  );

  return (
    <View style={styles.page}>
      <SearchBar
        placeholder={isCcUser ? '精准匹配 姓名全名/登录账号' : '请输入您要搜索的内容'}
        value={text}
        onChangeText={setText}
        onSubmitEditing={submit}
        onRequestClear={() => {
          setText('');
          submit('');
        }}
        containerStyle={styles.search}
      />
      <QueryPagingList
        {...pager}
        // Selected users are listed first. If the search finds no one, they are displayed in the header instead of the
        // "no results" message.
        data={hasResults ? [...selected, ...others] : []}
        ListHeaderComponent={hasResults ? null : <View>{selected.map(user => renderUser(user, true))}</View>}
        renderEmpty={selected.length > 0 ? () => <View /> : undefined}
        keyExtractor={({ sysNo }) => `${sysNo}`}
        renderItem={({ item, index }) => renderUser(item, index < selected.length)}
        style={styles.list}
      />
      {!isKeyboardOpen && (
        <BottomActionBar>
          <CheckBox
            checked={isAllSelected}
            label="全选"
            iconCheckedColor={Colors.PrimaryColor}
            // Selecting all users is disabled while the list still shows the results of the previous search.
            onChange={hasResults && !pager.isOutdated ? () => setSelected(isAllSelected ? [] : pager.data) : undefined}
            style={styles.all}
          />
          <AppButton text="取消" plain onPress={navigation.goBack} style={styles.button} />
          <AppButton text="确定" onPress={confirm} style={styles.button} />
        </BottomActionBar>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.White },
  search: { marginHorizontal: 16, marginVertical: 10 },
  list: { flex: 1 },
  all: { flex: 1 },
  button: { flexGrow: 0, flexBasis: 90 },
});
