/*
 * Lays out a step's name, its status tag and at most one action in a row. Both tag and action are
 * derived from the node by `nodeRules`, so this code only maps the result to views: tips become
 * plain text, while the other kinds become a button that calls the matching context action with
 * the node.
 */
import { useApplicationContext } from '@pelloq/application';
import { LightBgTag } from '@pelloq/ui-kit/tag';
import { Text } from '@pelloq/ui-kit/text';
import { Palette } from '@pelloq/ui-kit/theme';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../colors';
import { useTenderDetailContext } from '../detail/BidTrackingContent';
import type { TenderNode } from '../records';
import { getStepStatusTag, getTenderStepAction, TenderNodeCode } from './nodeRules';

/** Title row of a step, with the supplier's status and an action button. */
export function NodeTitle({ node, canParticipate }: { node: TenderNode; canParticipate: boolean }) {
  // Depends on the node alone, so a supplier who can't participate still sees the tag although the
  // action is gone.
  const tag = getStepStatusTag(node);
  return (
    <View style={styles.row}>
      <Text style={[styles.name, node.nodeCode === TenderNodeCode.moment && styles.moment]}>{node.nodeName}</Text>
      {tag?.title && <LightBgTag title={tag.title} color={tag.color} style={styles.tag} />}
      <NodeActionButton node={node} canParticipate={canParticipate} />
    </View>
  );
}

function NodeActionButton({ node, canParticipate }: { node: TenderNode; canParticipate: boolean }) {
  const { primaryColor } = useApplicationContext();
  const { actions } = useTenderDetailContext();
  const action = getTenderStepAction(node, canParticipate);
  if (!action) return null;
  // Has to precede the button code, because tips carry `text` instead of the `title` used there.
  if (action.kind === 'tips') return <Text style={styles.tips}>{action.text}</Text>;

  // Only signing can be disabled. A tender file past its deadline shows a greyed sign button if it
  // is unacknowledged, but an acknowledged one keeps a working button to open it.
  const disabled = action.kind === 'sign' && action.disabled;
  const color = disabled ? Colors.PlaceholderTextColor : primaryColor;
  return (
    <Touchable
      disabled={disabled}
      hitSlop={8}
      onPress={() => (action.kind === 'sign' ? actions.toSignOrQuery(node) : actions.open(node))}
      style={[styles.button, { borderColor: disabled ? Colors.DisabledColor : color }]}
    >
      <Text style={[styles.label, { color }]}>{action.title}</Text>
    </Touchable>
  );
}

/**
 * A long name shrinks and wraps, while the tag and the button keep their width. The automatic left
 * margin pushes the button to the right edge.
 */
const styles = StyleSheet.create({
  // Aligns the timeline's dot with the first line of the title.
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 28, marginTop: -7 },
  name: { flexShrink: 1, minWidth: 0, fontSize: 16, fontWeight: '600', color: Palette.Text.Primary },
  moment: { color: Palette.Text.Tip },
  tag: { flexShrink: 0, alignSelf: 'center' },
  tips: { flex: 1, minWidth: 96, fontSize: 13, textAlign: 'right', color: Palette.Text.Subordinate },
  button: {
    flexShrink: 0,
    justifyContent: 'center',
    height: 28,
    marginLeft: 'auto',
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 14,
  },
  label: { fontSize: 13, fontWeight: '500' },
});
