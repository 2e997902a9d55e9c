import { Colors } from '@pelloq/look';
import { TandrelIcon } from '@pelloq/look/icons';
import { RemainingTimeText, useCountdown, useIsBeforeDeadline } from '@pelloq/look/remaining-time';
import { Text } from '@pelloq/ui-kit/text';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { getNextTenderDeadline, type TenderRecord } from './tender';

type ClosingTimeProps = {
  tender: Partial<TenderRecord>;
  /** Text colour of the numbers. */
  color?: string;
  /** Whether to show a countdown that includes the seconds. */
  needFullTime?: boolean;
};

/**
 * Last row of a tender card, with the remaining time at its right end. The time wraps onto its own line if there isn't
 * enough space.
 */
export const RemainingTimeRow = ({ children, ...time }: ClosingTimeProps & { children: ReactNode }) => (
  <View style={styles.bottom}>
    {children}
    <View style={styles.closing}>
      <ClosingTime {...time} />
    </View>
  </View>
);

/** Shows the remaining time of a tender, or a message that it has closed. */
function ClosingTime({ tender, color = Colors.PrimaryColor, needFullTime = false }: ClosingTimeProps) {
  const { time, closedText } = getNextTenderDeadline(tender);
  if (!useIsBeforeDeadline(time)) return <Text style={styles.text}>{closedText}</Text>;

  return (
    <View style={styles.row}>
      <TandrelIcon name="icon-shijian" size={16} color={Colors.SecondaryFontColor} style={styles.icon} />
      <Text style={styles.text}>剩余</Text>
      {needFullTime ? <RunningTime time={time} color={color} /> : <RemainingTimeText time={time} color={color} />}
    </View>
  );
}

function RunningTime({ time, color }: { time: TenderRecord['tenderEndDate']; color: string }) {
  const left = useCountdown(time);
  const part = (value: string | number, unit: string) => (
    <>
      <Text style={[styles.number, { color }]}>{value}</Text>
      <Text style={styles.text}>{unit}</Text>
    </>
  );
  return (
    left && (
      <>
        {left.day > 0 && part(left.day, '天')}
        {part(left.hour, '时')}
        {part(left.minute, '分')}
        {part(left.second, '秒')}
      </>
    )
  );
}

const styles = StyleSheet.create({
  bottom: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: 10,
    rowGap: 6,
    width: '100%',
    minHeight: 20,
  },
  closing: { marginLeft: 'auto' },
  row: { flexDirection: 'row', alignItems: 'center' },
  icon: { marginRight: 4 },
  text: { fontSize: 12, color: Colors.PlaceholderTextColor },
  // Digits of equal width, so that the text doesn't move during the countdown.
  number: { marginHorizontal: 3, fontSize: 12, fontWeight: 'bold', fontVariant: ['tabular-nums'] },
});
