/*
 * Renders the pickers in jsdom and operates them as a user would, by scrolling wheels and pressing
 * labels. jsdom has no layout, so `scroll` sets the position itself, and `pass` then moves the
 * fake clock until a wheel counts as stopped. The results are read from the accessibility values
 * of the wheels and from the callbacks.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { DatePickerModal, PickerModal, type PickerModalProps, type PickerValue, PickerView } from '.';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const wheels = () => screen.getAllByRole('spinbutton');
/**
 * This is the centered row, which changes while a wheel is still moving, before its value is
 * chosen.
 */
const chosen = () => wheels().map(wheel => wheel.getAttribute('aria-valuetext'));
const press = (label: string) => fireEvent.click(screen.getByText(label));
/**
 * Wrapped in `act`, so that state set by the timers is rendered before the next assertion.
 */
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

/**
 * 44 is the row height in pixels, so row 2 is at 88.
 */
function scroll(column: number, row: number) {
  wheels()[column].scrollTop = row * 44;
  fireEvent.scroll(wheels()[column]);
}

const list = (...labels: string[]) => labels.map(label => ({ label, value: label }));
const places = [
  {
    label: '湖北',
    value: 1,
    children: [
      { label: '武汉', value: 11, children: list('江岸', '洪山') },
      { label: '黄石', value: 12, children: list('下陆') },
    ],
  },
  { label: '江苏', value: 2, children: [{ label: '南京', value: 21, children: list('玄武', '秦淮') }] },
];

/**
 * Passes each reported selection back in as `defaultValues`, as a parent that stores the values
 * does.
 */
function Places({ onChange }: { onChange: (values: PickerValue[]) => void }) {
  const [values, setValues] = useState<PickerValue[]>([1, 12]);
  return (
    <PickerView
      cascade
      data={places}
      defaultValues={values}
      onChange={next => {
        onChange(next);
        setValues(next);
      }}
    />
  );
}

// The third level has no initial value, so it starts at its first row, and the completed selection
// is reported on mount.
test('selects a row when the wheel has stopped, and updates the levels below', () => {
  const onChange = jest.fn();
  render(<Places onChange={onChange} />);
  expect(onChange.mock.lastCall).toEqual([[1, 12, '下陆']]);

  // Forgets the report from mounting, so that the check below covers the scrolling alone.
  onChange.mockClear();
  scroll(0, 1);
  // 200 ms pass in total, but 100 ms since the latest scroll event, so the wheel still counts as
  // moving. The 20 ms below complete the wait.
  pass(100);
  scroll(0, 1);
  pass(100);
  expect(chosen()).toEqual(['江苏', '黄石', '下陆']);
  expect(onChange).not.toHaveBeenCalled();
  pass(20);
  expect(chosen()).toEqual(['江苏', '南京', '玄武']);
  expect(onChange.mock.lastCall).toEqual([[2, 21, '玄武']]);
});

test('continues a released drag and always stops at a row', () => {
  render(<PickerView data={list(...'0123456789')} />);
  const [wheel] = wheels();
  // jsdom supports neither this method nor pointer events.
  wheel.setPointerCapture = () => {};
  // Moves the pointer up in four equal steps. The time stamps are set by hand, since they
  // determine the speed of the drag.
  const drag = (distance: number, milliseconds: number) => {
    const point = (type: string, share: number) => {
      const event = new MouseEvent(type, { bubbles: true, clientY: 300 - share * distance });
      Object.defineProperties(event, { pointerType: { value: 'mouse' }, timeStamp: { value: share * milliseconds } });
      fireEvent(wheel, event);
    };
    point('pointerdown', 0);
    for (const share of [0.25, 0.5, 0.75, 1]) point('pointermove', share);
    point('pointerup', 1);
    pass(1000);
    return wheel.scrollTop / 44;
  };
  // 60 pixels are 1.36 rows, so the slow drag settles on row 1. The fast one starts there, covers
  // the same distance and runs on to row 6.
  expect(drag(60, 4000)).toBe(1);
  expect(drag(60, 100)).toBe(6);
});

function Modal<Item extends object>(props: PickerModalProps<Item>) {
  return (
    <SafeAreaInsetsContext value={{ top: 0, bottom: 0, left: 0, right: 0 }}>
      <PickerModal visible {...props} />
    </SafeAreaInsetsContext>
  );
}

// Both wheels come to rest within one `pass`, so the second choice must not be based on values
// from before the first.
test('reports both of two wheels that stop at the same time', () => {
  const onConfirm = jest.fn();
  render(<Modal data={[list('上午', '下午'), list('1时', '2时', '3时')]} cols={2} onConfirm={onConfirm} />);
  scroll(0, 1);
  scroll(1, 2);
  pass(120);
  press('确定');
  expect(onConfirm.mock.lastCall[0]).toEqual(['下午', '3时']);
});

test('confirms the centered row of a wheel that is still moving', () => {
  const onConfirm = jest.fn();
  render(<Modal data={list('上午', '下午')} onConfirm={onConfirm} />);
  scroll(0, 1);
  // `fireEvent.click` sends no `mousedown`, so it is sent separately. No time passes after the
  // scroll, which leaves the wheel unsettled when the button is pressed.
  fireEvent.mouseDown(screen.getByText('确定'));
  press('确定');
  expect(onConfirm.mock.lastCall[0]).toEqual(['下午']);
});

// The value '11' belongs to the second row, so falling back to the first row would be noticed.
test('closes before it confirms the initial value', () => {
  const calls: unknown[] = [];
  const data = [
    { label: '履约', value: '12' },
    { label: '信用', value: '11' },
  ];
  render(
    <Modal
      data={data}
      values={['11']}
      onRequestClose={() => calls.push('close')}
      onConfirm={(values, { items }) => calls.push(values, items)}
    />,
  );
  press('确定');
  expect(calls).toEqual(['close', ['11'], [data[1]]]);
});

// While there are no rows, the index is -1. The value has to be looked up again once they arrive,
// or the wheel would start at 甲.
test('selects the initial value when the rows arrive later', () => {
  const { rerender } = render(<Modal data={[]} values={['丙']} />);
  rerender(<Modal data={list('甲', '乙', '丙')} values={['丙']} />);
  expect(chosen()).toEqual(['丙']);
});

test('adjusts the day to a shorter month, and keeps the selection when the range changes', () => {
  const onConfirm = jest.fn();
  const picker = (maxDatetime: number) => (
    <SafeAreaInsetsContext value={{ top: 0, bottom: 0, left: 0, right: 0 }}>
      <DatePickerModal
        visible
        model="date"
        datetime={{ year: 2024, month: 1, day: 31, hour: 0, minute: 0 }}
        maxDatetime={maxDatetime}
        onConfirm={onConfirm}
      />
    </SafeAreaInsetsContext>
  );
  const { rerender } = render(picker(Date.now()));
  // Row 1 of the second wheel is February. It has 29 days in 2024, so the 31st moves to the last
  // row.
  scroll(1, 1);
  pass(120);
  expect(chosen()).toEqual(['2024年', '2月', '29日']);

  // A later maximum changes the range but not the chosen date, which must not return to the 31
  // January passed as `datetime`.
  rerender(picker(Date.now() + 3_600_000));
  press('确定');
  expect(onConfirm).toHaveBeenCalledWith({ year: 2024, month: 2, day: 29, hour: 0, minute: 0 });
});
