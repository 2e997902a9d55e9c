/*
 * Shows what an approver did as a coloured tag, followed by the person or place it leads to if the
 * operation has one. Texts and colours come from `operationTags`; a type without an entry there
 * renders nothing.
 */
import { Text } from '@pelloq/ui-kit/text';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { OperationType } from '../codes';
import { Colors } from '../colors';
import { operationTags } from './operationLook';

type ApprovalOperationTagProps = {
  type?: OperationType;
  to?: string;
  /** Custom label for an approval, such as one that the flow defines. */
  operationContent?: string;
  style?: StyleProp<ViewStyle>;
};

export function ApprovalOperationTag({ type, to, operationContent, style }: ApprovalOperationTagProps) {
  // Compares with undefined so that a type of 0 would still be looked up.
  const tag = type !== undefined && operationTags[type];
  if (!tag) return null;
  const { color, leadsTo } = tag;
  // The custom label replaces the text only for `AGREE`, and only if it isn't empty.
  const text = (type === OperationType.AGREE && operationContent) || tag.text;
  const target = to || tag.otherwise;

  // Appending `1A` gives the background about 10% opacity (26 of 255), so the tag's colour has to
  // be a six-digit hex value.
  return (
    <>
      <View style={[styles.tag, { backgroundColor: `${color}1A` }, style]}>
        <Text style={[styles.text, { color }]}>{text}</Text>
      </View>
      {leadsTo && target && (
        <Text style={styles.suffix}>
          {leadsTo}
          <Text style={styles.name}>{target}</Text>
        </Text>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  tag: { paddingHorizontal: 6, paddingVertical: 2, borderRadius: 10 },
  text: { fontSize: 12, fontWeight: '600' },
  suffix: { flexShrink: 1, minWidth: 0, fontSize: 12, color: Colors.Label },
  name: { fontSize: 12, fontWeight: '600', color: Colors.Text },
});
