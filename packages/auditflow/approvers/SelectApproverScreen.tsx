import { AppButton } from '@pelloq/forms/app-button';
import { BottomBar } from '@pelloq/forms/bottom-bar';
import { QueryPagingList } from '@pelloq/records/paged-list';
import { CheckBox } from '@pelloq/ui-kit/checkbox';
import { SearchBar } from '@pelloq/ui-kit/input';
import { useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../colors';
import type { AuditFlowProps, AuditUser } from '../routes';
import { UserRow } from './UserRow';
import { useApproverPager } from './useApproverPager';
import { useKeyboardBelow } from './useKeyboardBelow';

export function SelectApproverScreen({ navigation, route }: AuditFlowProps<'SelectApproverScreen'>) {
  const { title = '选择审批人', selectedApprover = [], isCcUser = false, keyWords = '', callback } = route.params;
  const { pager, search } = useApproverPager(route.params);
  const [selected, setSelected] = useState(selectedApprover);
  const [text, setText] = useState(keyWords);
  const [searched, setSearched] = useState('');
  const isTyping = useKeyboardBelow();

  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);

  const isSelected = ({ sysNo }: AuditUser) => selected.some(user => user.sysNo === sysNo);
  const others = pager.data.filter(user => !isSelected(user));
  const hasFound = pager.data.length > 0;
  const hasAll = hasFound && others.length === 0;
  const submit = (entered: string) => {
    const keyWord = entered.trim();
    setSearched(keyWord);
    search(keyWord);
  };

  function confirm() {
    callback?.(selected, searched);
    navigation.goBack();
  }

  const renderUser = (user: AuditUser, isChosen: boolean) => (
    <UserRow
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
        // Whoever is chosen stands above the others, and above the reason why there are none.
        data={hasFound ? [...selected, ...others] : []}
        ListHeaderComponent={hasFound ? null : <View>{selected.map(user => renderUser(user, true))}</View>}
        renderEmpty={selected.length > 0 ? () => <View /> : undefined}
        keyExtractor={({ sysNo }) => `${sysNo}`}
        renderItem={({ item, index }) => renderUser(item, index < selected.length)}
        style={styles.list}
      />
      {!isTyping && (
        <BottomBar>
          <CheckBox
            checked={hasAll}
            label="全选"
            iconCheckedColor={Colors.PrimaryColor}
            // Not for those whom the search before has found.
            onChange={hasFound && !pager.isOutdated ? () => setSelected(hasAll ? [] : pager.data) : undefined}
            style={styles.all}
          />
          <AppButton text="取消" plain onPress={navigation.goBack} style={styles.button} />
          <AppButton text="确定" onPress={confirm} style={styles.button} />
        </BottomBar>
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
