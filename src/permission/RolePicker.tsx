/*
 * Lets the user search the loaded roles and check several of them. Checks go into a draft,
 * `checkedRoles`, which reaches the owner only through the confirm button, while `selectRole`
 * stays the confirmed selection. Typing changes `text` at once, but the list is filtered by
 * `query`, which follows after a pause.
 */
import { Colors } from '@pelloq/look';
import { CheckBox } from '@pelloq/ui-kit/checkbox';
import { EmptyView } from '@pelloq/ui-kit/empty';
import { SearchBar } from '@pelloq/ui-kit/input';
import { Modal } from '@pelloq/ui-kit/modal';
import { KeyboardSpacer } from '@pelloq/ui-kit/overlay';
import { ScrollView } from '@pelloq/ui-kit/scroll-view';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { includesRole, type RoleOption, toggleRole } from './role';

type RolePickerProps = {
  visible: boolean;
  roleList: RoleOption[];
  selectRole: RoleOption[];
  onConfirm: (roles: RoleOption[]) => void;
  onRequestClose: () => void;
};

/**
 * In milliseconds, counted from the last change of the text.
 */
const searchDelay = 500;

/** Dialog for selecting roles. Keeps the search text and the checked roles when it is closed and opened again. */
export function RolePicker({ visible, roleList, selectRole, onConfirm, onRequestClose }: RolePickerProps) {
  const [text, setText] = useState('');
  const [query, setQuery] = useState('');
  const [previousRoles, setPreviousRoles] = useState(selectRole);
  const [checkedRoles, setCheckedRoles] = useState(selectRole);
  // A new `selectRole` array replaces the draft during the render, before outdated checks can
  // appear. Arrays are compared by identity, and storing the new one keeps this from repeating on
  // each render. Cancelling leaves the array as it is: with A confirmed and B checked, reopening
  // shows both, whereas removing A outside the dialog resets the draft to none.
  if (previousRoles !== selectRole) {
    setPreviousRoles(selectRole);
    setCheckedRoles(selectRole);
  }

  useEffect(() => {
    // Each change cancels the timer before it, so typing "ad" and then "admin" within 500 ms
    // filters once, by "admin".
    const timer = setTimeout(() => setQuery(text.toLowerCase()), searchDelay);
    return () => clearTimeout(timer);
  }, [text]);

  // Only limits what is displayed. Checked roles that don't match the search stay in the draft and
  // are confirmed with the rest. The default keeps an undefined name from breaking `toLowerCase`.
  const shown = roleList.filter(({ roleName = '' }) => roleName.toLowerCase().includes(query));
  return (
    <Modal aria-label="选择角色" visible={visible} onRequestClose={onRequestClose} borderRadius={6}>
      <View style={styles.header}>
        <Touchable hitSlop={10} onPress={onRequestClose}>
          <Text style={styles.cancel}>取消</Text>
        </Touchable>
        <Touchable
          hitSlop={10}
          onPress={() => {
            onConfirm(checkedRoles);
            onRequestClose();
          }}
        >
          <Text style={styles.confirm}>确定</Text>
        </Touchable>
      </View>
      <SearchBar
        placeholder="请输入角色名称搜索"
        value={text}
        onChangeText={setText}
        onRequestClear={() => setText('')}
        containerStyle={styles.search}
      />
      <ScrollView style={styles.list}>
        {shown.length === 0 && <EmptyView title="暂无角色数据" />}
        {shown.map(role => (
          <CheckBox
            key={role.roleId}
            checked={includesRole(checkedRoles, role)}
            onChange={() => setCheckedRoles(toggleRole(checkedRoles, role))}
            label={role.roleName}
            shape="square"
            size={18}
            iconCheckedColor={Colors.PrimaryColor}
            hitSlop={0}
            style={styles.row}
          />
        ))}
      </ScrollView>
      <KeyboardSpacer />
    </Modal>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 40,
    marginHorizontal: 16,
  },
  search: { marginHorizontal: 16 },
  cancel: { fontSize: 15, color: Colors.PlaceholderTextColor },
  confirm: { fontSize: 15, color: Colors.PrimaryColor },
  list: { height: 200, marginHorizontal: 16, marginBottom: 12 },
  row: { minHeight: 44, paddingVertical: 4 },
});
