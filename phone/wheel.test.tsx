/*
 * Drags a wheel of ten digits by firing scroll events, and checks when `onChange` is told and with
 * which row. The offset divided by the row height gives the row, so 6 * 44 = 264 stands for "6".
 */
import { type PickerValue, PickerView } from '@pelloq/ui-kit/picker';
import { fireEvent, render, screen } from '@testing-library/react-native';

const row = 44;

test('a wheel runs on to a row when the finger leaves it, and is chosen from there', () => {
  const onChange = jest.fn<void, [PickerValue[]]>();
  render(<PickerView data={[...'0123456789'].map(label => ({ label, value: label }))} onChange={onChange} />);
  const wheel = screen.getByLabelText('第1列');
  expect(wheel.props).toMatchObject({ snapToInterval: row, decelerationRate: 'normal' });
  const move = (event: string, y: number, rest?: object) =>
    fireEvent(wheel, event, { nativeEvent: { contentOffset: { x: 0, y }, ...rest } });
  // Drops whatever was reported while rendering, so that only the drags count.
  onChange.mockClear();

  move('scrollBeginDrag', 0);
  move('scroll', 1.4 * row);
  // iOS tells where it is going.
  move('scrollEndDrag', 1.4 * row, { targetContentOffset: { x: 0, y: 6 * row } });
  // Nearest to row 6 already, but the wheel still runs, so nothing may be chosen yet.
  move('scroll', 5.6 * row);
  expect(onChange).not.toHaveBeenCalled();
  move('momentumScrollEnd', 6 * row);
  expect(onChange.mock.lastCall?.[0]).toEqual(['6']);

  move('scrollBeginDrag', 6 * row);
  move('scroll', 7 * row);
  // There is nowhere to run on to.
  move('scrollEndDrag', 7 * row, { targetContentOffset: { x: 0, y: 7 * row } });
  // No `momentumScrollEnd` is sent this time, so the end of the drag has to choose.
  expect(onChange.mock.lastCall?.[0]).toEqual(['7']);
});
