import { Button } from '@pelloq/ui-kit/button';
import { Calendar, type CalendarHandle, CalendarModal } from '@pelloq/ui-kit/calendar';
import { Text } from '@pelloq/ui-kit/text';
import { useRef, useState } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Sample, Samples } from '../Sample';

export const title = 'Calendar';

export function Page() {
  return (
    <SafeAreaProvider>
      <Page2 />
    </SafeAreaProvider>
  );
}

function Page2() {
  const calendar = useRef<CalendarHandle>(null);
  const [visible, setVisible] = useState(false);
  const [result, setResult] = useState('');
  const show = (...values: unknown[]) => setResult(JSON.stringify(values));

  return (
    <Samples>
      <Sample name={`CalendarModal: a range ${result}`}>
        <Button {...Button.styles.medium()} round="both" onPress={() => setVisible(true)}>
          选择工期
        </Button>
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
            show(...period);
            setVisible(false);
          }}
          onRequestClose={() => setVisible(false)}
        />
      </Sample>
      <Sample name="One day" style={{}}>
        <Calendar
          ref={calendar}
          current="2024-01-31"
          marks={['2024-01-08', '2024-02-14']}
          firstDay
          isWeekdayGray
          minDate="2023-12-20"
          onDayPress={day => show(day.format())}
          onShowMonthChange={month => show(new Date(month).toLocaleDateString())}
        />
      </Sample>
      <Sample name="Turning pages">
        <Button title="上一年" onPress={() => calendar.current?.pageToPreYear()} />
        <Button title="下一月" onPress={() => calendar.current?.pageToNextMonth()} />
        <Text>{result}</Text>
      </Sample>
      <Sample name="Several days, at most three; months downwards" style={{}}>
        <Calendar
          singleSelect={false}
          type="multiple"
          multipleMaxRange={3}
          horizontal={false}
          onMultiplePress={days => show(days)}
        />
      </Sample>
    </Samples>
  );
}
