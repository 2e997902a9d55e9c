/*
 * Shows an approval's status as a colored pill, followed by the recipient's name if it was
 * transferred. In a list of waiting approvals, the status would be the same everywhere, so the
 * pill marks the read ones instead. Renders nothing if there is no look to show.
 */
import { Text } from '@pelloq/ui-kit/text';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ApprovalStatus } from '../codes';
import { Colors } from '../colors';

type ApprovalStatusTagProps = {
  type?: ApprovalStatus;
  /** Name of the user to whom the approval was transferred. */
  to?: string;
  isRead?: boolean;
  /**
   * Whether the list contains only approvals that are waiting for the user. The tag then shows which ones have been
   * read.
   */
  isOnlyActive?: boolean;
  style?: StyleProp<ViewStyle>;
};

type Look = { text: string; color: string; background: string };

/**
 * Appends the alpha value 1A (26 of 255, about 10%) to get a pale background, so '#112233' becomes
 * '#1122331A'. The color must therefore have the form #RRGGBB; a short or named color would become
 * invalid.
 */
const createLook = (text: string, color: string): Look => ({ text, color, background: `${color}1A` });

/**
 * A status without an entry has no tag.
 */
const looks: Partial<Record<ApprovalStatus, Look>> = {
  [ApprovalStatus.ACTIVE]: createLook('审批中', Colors.Running),
  [ApprovalStatus.PASS]: createLook('已通过', Colors.Good),
  [ApprovalStatus.REJECT]: createLook('已拒绝', Colors.Bad),
  [ApprovalStatus.CANCEL]: createLook('已撤销', Colors.Label),
  [ApprovalStatus.TRANSFER]: createLook('已转交', Colors.Label),
  [ApprovalStatus.CANCELING]: createLook('撤销中', Colors.Label),
  [ApprovalStatus.PROCESSING]: createLook('处理中', Colors.Running),
};

const read = createLook('已阅', Colors.PrimaryColor);

export function ApprovalStatusTag({ type, to, isRead, isOnlyActive, style }: ApprovalStatusTagProps) {
  const showsReadState = type === ApprovalStatus.ACTIVE && isOnlyActive;
  // For an active approval in a list of waiting ones, this is `read` or, if it is unread, a falsy
  // value that hides the tag. `isRead` has no influence in other cases.
  const look = showsReadState ? isRead && read : type !== undefined && looks[type];
  if (!look) return null;

  return (
    <View style={[styles.row, style]}>
      <View style={[styles.pill, { backgroundColor: look.background }]}>
        <Text style={[styles.text, { color: look.color }]}>{look.text}</Text>
      </View>
      {type === ApprovalStatus.TRANSFER && to && (
        <Text style={styles.to}>
          转交 <Text style={styles.name}>{to}</Text>
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  pill: { marginLeft: 8, paddingHorizontal: 6, paddingVertical: 2, borderRadius: 10 },
  text: { fontSize: 12, fontWeight: '600' },
  to: { marginLeft: 10, fontSize: 12, color: Colors.Label },
  name: { fontSize: 12, fontWeight: 'bold', color: Colors.Text },
});
