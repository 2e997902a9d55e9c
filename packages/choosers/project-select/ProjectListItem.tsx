/*
 * Pressable row with a project name and, below it in smaller type, the organization name if there
 * is one.
 */
import { Colors } from '@pelloq/look';
import { Text } from '@pelloq/ui-kit/text';
import { Palette } from '@pelloq/ui-kit/theme';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { StyleSheet } from 'react-native';

export type ProjectListItemProps = {
  data: { projectName?: string; organizationName?: string };
  onPress?: () => void;
};

export function ProjectListItem({ data: { projectName, organizationName }, onPress }: ProjectListItemProps) {
  // `Boolean` keeps an empty organization name from being rendered as a bare string, which React
  // Native rejects outside a text element. The row then has one line and no gap.
  return (
    <Touchable onPress={onPress} style={styles.row}>
      <Text style={styles.project}>{projectName}</Text>
      {Boolean(organizationName) && <Text style={styles.organization}>{organizationName}</Text>}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { gap: 6, paddingHorizontal: 15, paddingVertical: 12, backgroundColor: Colors.White },
  project: { fontSize: 16, color: Palette.Text.Primary },
  organization: { fontSize: 13, color: Palette.Text.Subordinate },
});
