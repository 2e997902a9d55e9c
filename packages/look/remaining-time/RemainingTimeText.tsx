import { Text } from '@pelloq/ui-kit/text';
import { StyleSheet } from 'react-native';
import { Colors } from '../colors';
import { countDown } from '../date';

type RemainingTimeTextProps = {
  time?: string | number | null;
  showMinutes?: boolean;
  /** Begins with "剩余". */
  showLeft?: boolean;
  /** Of the numbers. */
  color?: string;
  /** Down to the seconds. */
  needFullTime?: boolean;
};

/** The time left as of when it is drawn. */
export function RemainingTimeText({
  time,
  showMinutes = true,
  showLeft = false,
  color = Colors.PrimaryColor,
  needFullTime = false,
}: RemainingTimeTextProps) {
  if (!time) return null;

  const { days, hours, minutes, seconds } = countDown(time);
  const number = (value: number) => <Text style={{ color }}>{value}</Text>;
  if (!showMinutes && days === 0 && hours === 0) return <Text style={styles.text}>小于{number(1)} 小时</Text>;
  return (
    <Text style={styles.text}>
      {showLeft && '剩余'}
      {number(days)}天{number(hours)}时{showMinutes && <>{number(minutes)}分</>}
      {needFullTime && <>{number(seconds)}秒</>}
    </Text>
  );
}

const styles = StyleSheet.create({
  text: { fontSize: 12, color: Colors.PlaceholderTextColor },
});
