/*
 * Shows the area tree of the search filter with buttons to reset and confirm. While the user is
 * choosing, the selection stays inside the tree select; it reaches the caller through onConfirm.
 * The caller keeps the confirmed entry and passes it back as the initial selection.
 */
import { AppButton } from '@pelloq/forms/app-button';
import { Colors } from '@pelloq/look';
import { Query, type QueryProps } from '@pelloq/ui-kit/query';
import { Toast } from '@pelloq/ui-kit/toast';
import { type SelectedEntry, type TreeNode, TreeSelect } from '@pelloq/ui-kit/tree-select';
import { StyleSheet, View } from 'react-native';

type AreaPanelProps = {
  areas: TreeNode[];
  /** State of the request that loads the areas. */
  query: QueryProps<unknown>['queryResult'];
  /** Area selected when the panel was last confirmed. */
  chosen?: SelectedEntry;
  onConfirm: (entry: SelectedEntry) => void;
  /**
   * Called without touching the tree's selection here; the caller clears its area and closes the
   * panel.
   */
  onReset: () => void;
};

export function AreaPanel({ areas, query, chosen, onConfirm, onReset }: AreaPanelProps) {
  // Takes the first selected entry, as the tree allows a single choice. With an empty selection,
  // the user gets a message and the panel stays open.
  function confirm([entry]: SelectedEntry[]) {
    if (entry) onConfirm(entry);
    else Toast.fail('请选择城市');
  }

  // The tree is empty while the areas load and after a failed request, so the state of the request
  // is shown instead. The tree select is thus first mounted with its areas present.
  if (areas.length === 0) {
    return (
      <View style={styles.panel}>
        <Query queryResult={query} />
      </View>
    );
  }
  return (
    <View style={styles.panel}>
      <TreeSelect
        data={areas}
        defaultValue={chosen && [chosen]}
        followDefaultValue={false}
        type="single"
        clean
        showCount
        activeColor={Colors.PrimaryColor}
        activeBadgeColor={Colors.PrimaryColor}
        renderFooter={selected => (
          <View style={styles.footer}>
            <AppButton
              text="重置"
              plain
              themeColor={Colors.DisabledColor}
              textStyle={styles.resetText}
              onPress={onReset}
            />
            <AppButton text="确定" onPress={() => confirm(selected)} />
          </View>
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    height: 500,
    maxHeight: '80%',
    borderBottomLeftRadius: 10,
    borderBottomRightRadius: 10,
    backgroundColor: Colors.White,
  },
  footer: { flexDirection: 'row', gap: 12, paddingHorizontal: 14, paddingVertical: 10 },
  resetText: { color: Colors.PrimaryFontColor },
});
