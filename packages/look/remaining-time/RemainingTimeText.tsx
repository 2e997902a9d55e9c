import { splitSeconds } from '@pelloq/ui-kit/countdown';
import { Text } from '@pelloq/ui-kit/text';
import { StyleSheet } from 'react-native';
import { Colors } from '../colors';
import { type Deadline, useValueFromTimeLeft } from './useCountdown';

type RemainingTimeTextProps = {
  time?: Deadline;
  showMinutes?: boolean;
  /** Adds the prefix "剩余" (remaining). */
  showLeft?: boolean;
  /** Color of the numbers. */
  color?: string;
  /** Also shows the seconds. */
  needFullTime?: boolean;
};

/** Shows the time left until a deadline. Re-renders only when the smallest displayed unit changes. */
export function RemainingTimeText({
  time,
  showMinutes = true,
  showLeft = false,
  color = Colors.PrimaryColor,
  needFullTime = false,
}: RemainingTimeTextProps) {
  const smallestUnit = needFullTime ? 1 : showMinutes ? 60 : 3600;
  const left = useValueFromTimeLeft(time, seconds => seconds - (seconds % smallestUnit));
  if (!time) return null;

  const { day, hour, minute, second } = splitSeconds(left);
  const number = (value: string | number) => <Text style={{ color }}>{Number(value)}</Text>;
  if (!showMinutes && left < 3600) return <Text style={styles.text}>小于{number(1)} 小时</Text>;
  return (
    <Text style={styles.text}>
      {showLeft && '剩余'}
      {number(day)}天{number(hour)}时{showMinutes && <>{number(minute)}分</>}
      {needFullTime && <>{number(second)}秒</>}
    </Text>
  );
}

const styles = StyleSheet.create({
  text: { fontSize: 12, color: Colors.PlaceholderTextColor },
});
