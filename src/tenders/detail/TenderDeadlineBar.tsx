/*
 * Shows the time left until a tender's next deadline, or a closing text when no time is left. The
 * record yields the label, the time and the closing text; the countdown hook turns the time into
 * parts, and whether it returns any decides what is drawn.
 */
import { Colors, DivideBorderStyles } from '@pelloq/look';
import { useCountdown } from '@pelloq/look/remaining-time';
import { colorToRGBA } from '@pelloq/ui-kit/tag';
import { Text } from '@pelloq/ui-kit/text';
import { Fragment } from 'react';
import { StyleSheet, type TextStyle, View } from 'react-native';
import { getNextTenderDeadline, type TenderRecord } from '../tender';

export function TenderDeadlineBar({ tender }: { tender: TenderRecord }) {
  const { label, time, closedText } = getNextTenderDeadline(tender);
  const left = useCountdown(time);

  // Days are drawn even when they are 0. The other three values get a colon before each except the
  // first, so '02', '05' and '09' appear as 02:05:09 in three boxes.
  return (
    <View style={[styles.bar, DivideBorderStyles.top]}>
      {left ? (
        <>
          <Text style={styles.text}>{label}剩</Text>
          <Text style={styles.days}>{left.day}</Text>
          <Text style={[styles.text, styles.dayUnit]}>天</Text>
          {[left.hour, left.minute, left.second].map((value, index) => (
            <Fragment key={['时', '分', '秒'][index]}>
              {index > 0 && <Text style={styles.colon}>:</Text>}
              <View style={styles.box}>
                <Text style={styles.number}>{value}</Text>
              </View>
            </Fragment>
          ))}
        </>
      ) : (
        <Text style={styles.text}>{closedText}</Text>
      )}
    </View>
  );
}

/**
 * Spread into the styles of the days, the boxed values and the colons, so a change here affects
 * all three. Digits of equal width keep the text from shifting as the seconds change.
 */
const number: TextStyle = { fontWeight: 'bold', fontVariant: ['tabular-nums'], color: Colors.PrimaryColor };

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 52,
    paddingHorizontal: 16,
    backgroundColor: Colors.White,
  },
  text: { fontSize: 14, color: Colors.PrimaryFontColor },
  days: { ...number, marginHorizontal: 8, fontSize: 18 },
  dayUnit: { marginRight: 12 },
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 28,
    height: 28,
    borderRadius: 4,
    backgroundColor: colorToRGBA(Colors.PrimaryColor, 0.08),
  },
  number: { ...number, fontSize: 14 },
  colon: { ...number, width: 14, textAlign: 'center' },
});
