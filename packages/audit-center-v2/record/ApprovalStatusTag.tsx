import { Text } from '@pelloq/ui-kit/text';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ApprovalStatus } from '../codes';
import { Colors } from '../colors';

type ApprovalStatusTagProps = {
  type?: ApprovalStatus;
  /** Whom an instance was handed to. */
  to?: string;
  isRead?: boolean;
  /** Among instances that all wait for the user, the tag tells which have been read. */
  isOnlyActive?: boolean;
  style?: StyleProp<ViewStyle>;
};

type Look = { text: string; color: string; ground: string };

const inColor = (text: string, color: string): Look => ({ text, color, ground: `${color}1A` });

const looks: Partial<Record<ApprovalStatus, Look>> = {
  [ApprovalStatus.ACTIVE]: inColor('审批中', Colors.Running),
  [ApprovalStatus.PASS]: inColor('已通过', Colors.Good),
  [ApprovalStatus.REJECT]: inColor('已拒绝', Colors.Bad),
  [ApprovalStatus.CANCEL]: inColor('已撤销', Colors.Label),
  [ApprovalStatus.TRANSFER]: inColor('已转交', Colors.Label),
  [ApprovalStatus.CANCELING]: inColor('撤销中', Colors.Label),
  [ApprovalStatus.PROCESSING]: inColor('处理中', Colors.Running),
};

const read = inColor('已阅', Colors.PrimaryColor);

export function ApprovalStatusTag({ type, to, isRead, isOnlyActive, style }: ApprovalStatusTagProps) {
  const tellsReading = type === ApprovalStatus.ACTIVE && isOnlyActive;
  const look = tellsReading ? isRead && read : type !== undefined && looks[type];
  if (!look) return null;

  return (
    <View style={[styles.row, style]}>
      <View style={[styles.pill, { backgroundColor: look.ground }]}>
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
