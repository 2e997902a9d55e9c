/*
 * Drives PickerView's wheel with scroll events, presses and changed default values, and checks
 * which row it reports or scrolls to. Rows have a fixed height, so an offset divided by that
 * height gives the index, which equals the digit on the row.
 */
import { type PickerValue, PickerView } from '@pelloq/ui-kit/picker';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { ScrollView } from 'react-native';

const row = 44;
const digits = [...'0123456789'].map(label => ({ label, value: label }));

test('selects the row at which the wheel stops after the user releases it', () => {
  const onChange = jest.fn<void, [PickerValue[]]>();
  render(<PickerView data={digits} onChange={onChange} />);
  const wheel = screen.getByLabelText('第1列');
  expect(wheel.props).toMatchObject({ snapToInterval: row, decelerationRate: 'normal', nestedScrollEnabled: true });
  const move = (event: string, y: number, rest?: object) =>
    fireEvent(wheel, event, { nativeEvent: { contentOffset: { x: 0, y }, ...rest } });
  // Drops calls made while mounting, so that only those caused by the wheel count below.
  onChange.mockClear();

  move('scrollBeginDrag', 0);
  move('scroll', 1.4 * row);
  // iOS includes the position where the wheel will stop.
  move('scrollEndDrag', 1.4 * row, { targetContentOffset: { x: 0, y: 6 * row } });
  // The wheel is still moving at 5.6 rows, so nothing may be reported yet, although the target of
  // row 6 is already known.
  move('scroll', 5.6 * row);
  expect(onChange).not.toHaveBeenCalled();
  move('momentumScrollEnd', 6 * row);
  expect(onChange.mock.lastCall?.[0]).toEqual(['6']);

  move('scrollBeginDrag', 6 * row);
  move('scroll', 7 * row);
  // The wheel is already at its final position, so no momentum event follows.
  move('scrollEndDrag', 7 * row, { targetContentOffset: { x: 0, y: 7 * row } });
  expect(onChange.mock.lastCall?.[0]).toEqual(['7']);
});

test('selects a pressed row also before the wheel has come to rest', () => {
  const wheels = createRef<{ settle(): void }>();
  const onChange = jest.fn<void, [PickerValue[]]>();
  render(<PickerView ref={wheels} data={digits} onChange={onChange} />);
  fireEvent.press(screen.getByText('2'));
  // Settling at once has to report the pressed row without waiting for a scroll event.
  act(() => wheels.current?.settle());
  expect(onChange.mock.lastCall?.[0]).toEqual(['2']);
});

test('scrolls the wheel to the selected value, even if it changes from outside', () => {
  const wheel = (chosen: string) => <PickerView data={digits} defaultValues={[chosen]} />;
  render(wheel('3'));
  const { scrollTo } = screen.UNSAFE_getByType(ScrollView).instance;
  // The first pass keeps '3' and expects the initial offset of 3 * 44 = 132; the second changes
  // the value to '5', which must move the wheel to 220.
  for (const chosen of ['3', '5']) {
    screen.rerender(wheel(chosen));
    expect(scrollTo).toHaveBeenLastCalledWith({ x: 0, y: Number(chosen) * row, animated: false });
  }
});
