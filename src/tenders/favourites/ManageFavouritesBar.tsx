/*
 * Renders the select-all checkbox and the delete button for managing favourites, based on counts
 * from the caller, which owns the selection.
 */
import { AppButton } from '@pelloq/forms/app-button';
import { BottomActionBar } from '@pelloq/forms/bottom-action-bar';
import { Colors } from '@pelloq/look';
import { CheckBox } from '@pelloq/ui-kit/checkbox';
import { StyleSheet } from 'react-native';

type ManageBarProps = {
  selected: number;
  loaded: number;
  onSelectAll?: (isSelected: boolean) => void;
  onDelete: () => void;
};

/**
 * Equal counts tick the checkbox. MyCollected shows the bar only while it has tenders, so 0/0
 * doesn't occur there. It omits onSelectAll while its list is outdated.
 */
export const ManageFavouritesBar = ({ selected, loaded, onSelectAll, onDelete }: ManageBarProps) => (
  <BottomActionBar>
    <CheckBox
      hitSlop={12}
      checked={selected === loaded}
      onChange={onSelectAll}
      iconCheckedColor={Colors.PrimaryColor}
      label={`全选 ${selected}/${loaded}`}
      labelStyle={styles.label}
    />
    <AppButton text="删除 " disable={selected === 0} onPress={onDelete} style={styles.delete} />
  </BottomActionBar>
);

const styles = StyleSheet.create({
  label: { fontSize: 14, color: Colors.PrimaryFontColor },
  delete: { flexGrow: 0, flexBasis: 108, marginLeft: 'auto' },
});
