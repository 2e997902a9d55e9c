/*
 * Shows one approver in the list of people to remind, with a checkbox, a heading and the
 * organization. The parent owns the selection; the row just displays `checked` and reports
 * presses. An approver who was reminded recently can't be pressed and shows a countdown instead.
 */
import { useSecondsUntil } from '@pelloq/ui-kit/countdown';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../../colors';
import { ApprovalCheckbox } from '../../controls/ApprovalCheckbox';
import { MemberHeading } from '../../controls/MemberHeading';
import { readableTimeTillMinutesZh } from '../../texts';
import type { ApprovalRemindUser } from './useRemindUsers';

type RemindUserRowProps = { user: ApprovalRemindUser; checked: boolean; onPress: () => void };

export function RemindUserRow({ user, checked, onPress }: RemindUserRowProps) {
  // `restsUntil` is a timestamp in milliseconds. If it is defined, both the row and its checkbox
  // are disabled.
  const { remindUserName, roleName, organizationName, position, restsUntil } = user;

  return (
    <Touchable
      role="checkbox"
      aria-checked={checked}
      disabled={restsUntil !== undefined}
      onPress={onPress}
      style={styles.row}
    >
      <ApprovalCheckbox checked={checked} disable={restsUntil !== undefined} style={styles.box} />
      <View style={styles.user}>
        <MemberHeading name={remindUserName} roleName={roleName}>
          {restsUntil && <CountDownTimer until={restsUntil} />}
        </MemberHeading>
        <Text style={styles.organization}>{[organizationName, position].filter(Boolean).join('，')}</Text>
      </View>
    </Touchable>
  );
}

function CountDownTimer({ until }: { until: number }) {
  // The hook takes whole seconds, so 90,500 ms becomes 90. The seconds left are multiplied by 1000
  // again below, because the text function takes milliseconds. At zero the text disappears.
  const left = useSecondsUntil(Math.floor(until / 1000));
  return (
    left > 0 && (
      <Text numberOfLines={2} style={styles.countdown}>
        {readableTimeTillMinutesZh(left * 1000)}后可再次催办
      </Text>
    )
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12, paddingVertical: 17.5, paddingHorizontal: 16 },
  box: { marginTop: 4 },
  user: { flex: 1, gap: 4 },
  countdown: { flex: 1, fontSize: 12, textAlign: 'right', color: Colors.Running },
  organization: { fontSize: 14, color: Colors.Label },
});
