/*
 * Shows the chosen roles as removable chips and opens the picker to change them. The selection
 * belongs to the parent: confirming in the picker, removing a chip and clearing each pass a
 * complete new array to `onChange`, and the parent hands it back as `selectRole`. Only the
 * visibility of the picker and the clearing dialog are handled here.
 */
import { Colors } from '@pelloq/look';
import { useDialogModal } from '@pelloq/ui-kit/dialog';
import { Icon } from '@pelloq/ui-kit/icon';
import { Text } from '@pelloq/ui-kit/text';
import { Toast } from '@pelloq/ui-kit/toast';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { RolePicker } from './RolePicker';
import type { RoleOption } from './role';

type RoleSelectionProps = {
  /**
   * Can be empty because nothing has loaded yet or because no roles exist; `choose` treats both
   * alike.
   */
  roleList: RoleOption[];
  selectRole: RoleOption[];
  onChange: (roles: RoleOption[]) => void;
  /** Called when the user wants to select roles but none have been loaded. */
  onMissing: () => void;
  /**
   * Hides the controls that choose, clear and remove roles, and leaves the chips.
   */
  readOnly: boolean;
};

export function RoleSelection({ roleList, selectRole, onChange, onMissing, readOnly }: RoleSelectionProps) {
  const [picking, setPicking] = useState(false);
  // Confirming passes an empty array, which also resets the checks in the picker through its
  // `selectRole`. The cancel action has no handler, so the selection stays.
  const clearing = useDialogModal({
    title: '提示',
    message: '确定要删除所有已选角色吗？',
    actions: [{ title: '取消' }, { title: '确定', onPress: () => onChange([]) }],
  });

  function choose() {
    // The picker opens only when there is something to choose. Otherwise the parent may reload the
    // list, but the picker doesn't open by itself afterwards; the user has to tap again.
    if (roleList.length > 0) return setPicking(true);
    Toast.fail('暂无可选角色');
    onMissing();
  }

  // A chip is removed by identity, which works because it comes from the same array: removing 5
  // from 3, 5 and 8 leaves 3 and 8. Keys use the id, since two roles can share a name. The picker
  // stays mounted while hidden, so that its search text and unconfirmed checks survive.
  return (
    <View style={styles.selection}>
      {!readOnly && (
        <>
          <Text style={styles.heading}>您也可以通过选择角色申请开通权限</Text>
          <Touchable onPress={choose} style={styles.choose}>
            <Icon name="icic_jiahao" size={16} color={Colors.PrimaryColor} />
            <Text style={styles.chooseText}>选择角色</Text>
          </Touchable>
        </>
      )}
      <View style={styles.row}>
        <Text style={styles.heading}>已选角色</Text>
        {!readOnly && selectRole.length > 0 && (
          <Touchable hitSlop={12} onPress={() => clearing.show()}>
            <Text style={styles.clear}>清空</Text>
          </Touchable>
        )}
      </View>
      {selectRole.length === 0 && <Text style={styles.none}>暂未选择</Text>}
      <View style={styles.chips}>
        {selectRole.map(role => (
          <View key={role.roleId} style={styles.chip}>
            <Text style={styles.chipText}>{role.roleName}</Text>
            {!readOnly && (
              <Touchable
                action="remove"
                aria-label={`删除${role.roleName}`}
                hitSlop={10}
                onPress={() => onChange(selectRole.filter(other => other !== role))}
              >
                <Icon name="iccancel" size={10} color={Colors.PlaceholderTextColor} />
              </Touchable>
            )}
          </View>
        ))}
      </View>
      <RolePicker
        visible={picking}
        roleList={roleList}
        selectRole={selectRole}
        onConfirm={onChange}
        onRequestClose={() => setPicking(false)}
      />
      {clearing.renderDialogModal()}
    </View>
  );
}

const styles = StyleSheet.create({
  selection: { alignSelf: 'stretch', gap: 14 },
  heading: { fontSize: 15, fontWeight: 'bold', color: Colors.PrimaryFontColor },
  choose: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    height: 44,
    marginBottom: 10,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.PrimaryColor,
    borderRadius: 6,
  },
  chooseText: { fontSize: 15, color: Colors.PrimaryColor },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  clear: { fontSize: 13, color: Colors.PlaceholderTextColor },
  none: { fontSize: 13, color: Colors.PlaceholderTextColor },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    maxWidth: '100%',
    gap: 8,
    paddingHorizontal: 12,
    paddingVertical: 7,
    borderRadius: 4,
    backgroundColor: Colors.PrimaryBgColor,
  },
  chipText: { flexShrink: 1, minWidth: 0, fontSize: 13, color: Colors.PrimaryFontColor },
});
