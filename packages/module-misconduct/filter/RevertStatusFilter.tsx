/*
 * Offers the revert statuses as a wrapping row of buttons, one of which can be selected. The
 * selection belongs to the parent: a press reports the option, and the button is highlighted when
 * the option comes back as a prop.
 */
import { FilterOptionButton } from '@pelloq/choosers/filter-pages';
import { listBoxRoleProps } from '@pelloq/ui-kit/list-box';
import { Text } from '@pelloq/ui-kit/text';
import { StyleSheet, View } from 'react-native';
import { REVERT_STATUS_LIST, type RevertStatusOption } from '../codes';
import { Colors } from '../colors';

type RevertStatusFilterProps = {
  /**
   * Matched by `value`, so an equal option counts as selected even if it is another object.
   * Without it, no status has been chosen yet.
   */
  initRevertStatus?: RevertStatusOption;
  onRevertStatusChange: (state: RevertStatusOption) => void;
};

export const RevertStatusFilter = ({ initRevertStatus, onRevertStatusChange }: RevertStatusFilterProps) => (
  <View style={styles.page}>
    <Text style={styles.heading}>解除状态</Text>
    <View {...listBoxRoleProps} aria-label="解除状态" style={styles.options}>
      {REVERT_STATUS_LIST.map(state => (
        <FilterOptionButton
          key={state.value}
          title={state.title}
          selected={state.value === initRevertStatus?.value}
          onPress={() => onRevertStatusChange(state)}
          containerStyle={styles.option}
        />
      ))}
    </View>
  </View>
);

/**
 * The negative margin cancels 5 of the page's padding of 16, so the options' container begins 11
 * from the edge.
 */
const styles = StyleSheet.create({
  page: { paddingTop: 14, paddingHorizontal: 16 },
  heading: { marginBottom: 11, fontSize: 16, fontWeight: 'bold', color: Colors.PrimaryFontColor },
  options: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -5 },
  option: { minWidth: 104 },
});
