/*
 * Tries the calendar as a dialog for a period and in place for one or several days. Results are
 * reported as toasts, and two buttons turn the pages of the single-day calendar through its ref.
 */
import { Calendar, type CalendarHandle, CalendarModal } from '@pelloq/ui-kit/for-hosts';
import { Toast } from '@pelloq/ui-kit/toast';
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Sample, SampleButton, Samples } from '../Sample';

export const title = 'Calendar';

/**
 * Joins the arguments with spaces: the two ends of a period give "2024-12-28 2025-01-05". An array
 * passed as one argument is joined with commas instead.
 */
const tell = (...results: unknown[]) => Toast.info(results.join(' '));

export function Page() {
  // Null until the calendar is mounted, hence the optional calls in the buttons that turn its
  // pages.
  const calendar = useRef<CalendarHandle>(null);
  const [visible, setVisible] = useState(false);

  // The dates are edge cases. The period crosses the end of a year, and the single-day calendar
  // starts on January 31, a day that the next month, with 29 days in 2024, doesn't have.
  return (
    <Samples>
      <Sample name="CalendarModal">
        <SampleButton name="选择工期" onPress={() => setVisible(true)} />
        <CalendarModal
          visible={visible}
          title="选择工期"
          singleSelect={false}
          type="range"
          periodDay={['2024-12-28', '2025-01-05']}
          current="2024-12-28"
          startDateBottomTip="开始"
          endDateBottomTip="结束"
          onPeriodPress={(...period) => {
            // The dialog's visibility comes from this page's state, so it has to be reset here as
            // well as on a close request.
            tell(...period);
            setVisible(false);
          }}
          onRequestClose={() => setVisible(false)}
        />
      </Sample>
      <Sample name="One day" style={styles.calendar}>
        <Calendar
          ref={calendar}
          current="2024-01-31"
          marks={['2024-01-08', '2024-02-14']}
          firstDay
          isWeekdayGray
          minDate="2023-12-20"
          onDayPress={day => tell(day.format('YYYY-MM-DD'))}
          onShowMonthChange={month => tell(new Date(month).toLocaleDateString())}
        />
      </Sample>
      <Sample name="Turning pages">
        <SampleButton name="上一年" onPress={() => calendar.current?.pageToPreYear()} />
        <SampleButton name="下一月" onPress={() => calendar.current?.pageToNextMonth()} />
      </Sample>
      <Sample name="Several days, at most three; months downwards" style={styles.calendar}>
        <Calendar singleSelect={false} type="multiple" multipleMaxRange={3} horizontal={false} onMultiplePress={tell} />
      </Sample>
    </Samples>
  );
}

const styles = StyleSheet.create({
  calendar: { paddingBottom: 16 },
});
