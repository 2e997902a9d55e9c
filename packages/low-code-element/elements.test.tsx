/*
 * Tests the page elements in two ways. Most form elements are drawn by `show` inside a real page
 * runtime, pressed like a user would, and then checked through the stored value and the raised
 * events. Date, file name, style and table helpers are called directly with small inputs. Table
 * tests share one `data` list, so several of them also check that page code and rendering leave
 * its rows unchanged.
 */
import { ApplicationContext, type ApplicationValue } from '@pelloq/application';
import { CodeConstructor, RuleCheckerCon, type SchemaNode, type Values } from '@pelloq/low-code-core';
import { OverlayHost } from '@pelloq/ui-kit/overlay';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { useReducer } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import settings from '../../settings/sandbox.json';
import { pageElements } from '.';
import { enableSelect2MinMax, formatStoredDate, toStoredDate } from './dates/dates';
import { EnableSelect } from './enums';
import { getUploadFileName } from './files/formats';
import { titleStyle } from './form/FormItem';
import { toNativeStyle } from './native-style';
import { getTableContent, type TableProps } from './table/tableContent';

/**
 * `SafeAreaProvider` holds back its children until it knows the insets. Nothing measures them in a
 * test, so they are given up front.
 */
const screenOfPhone = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
};
/**
 * Shared by all tests and not reset here, so assert on specific arguments rather than on the
 * number of calls.
 */
const cmdNavigation = jest.fn();
const application = { config: settings, cmdNavigation } as unknown as ApplicationValue;

/** Renders an element with a page's runtime, which stores its value. `raised` collects the values of its events. */
function show(component: string, props: Values) {
  const code = new CodeConstructor();
  const ruler = new RuleCheckerCon();
  const raised: unknown[] = [];
  let state = {};
  // Does nothing until `Page` has rendered and replaced it with its own dispatch function.
  let redraw = () => {};
  // `props` is spread last, so a test can replace the default `onChange`. The event name "tell"
  // matches the function exported to the runtime below, which is how `raised` gets its values.
  const node: SchemaNode = { id: 'n', component, props: { onChange: { events: [{ name: 'tell' }] }, ...props } };
  code.exports.tell = (payload: { value: unknown }) => raised.push(payload.value);
  code.setContext({
    // Merges the new values, hands them to the runtime and then redraws. The runtime must be
    // updated before the redraw, or the element would render with the old state.
    setCompState(values) {
      state = { ...state, ...values };
      code.updateState(state);
      redraw();
    },
  });

  const Element = pageElements[component];
  function Page() {
    'use no memo';
    // Takes only the dispatch function of the reducer; counting up forces a render, as the node
    // and its props stay the same objects.
    [, redraw] = useReducer((count: number) => count + 1, 0);
    return <Element {...node.props} nodeData={node} util={code.getUtils()} ruler={ruler} env={{ source: 'viewer' }} />;
  }
  const { container } = render(
    <ApplicationContext value={application}>
      <SafeAreaProvider initialMetrics={screenOfPhone}>
        <OverlayHost>
          <Page />
        </OverlayHost>
      </SafeAreaProvider>
    </ApplicationContext>,
  );
  return {
    container,
    raised,
    // Reads from the runtime rather than from the screen, so it shows what page code would get.
    value: () => code.getUtils().getValue(node, 'value'),
    /** Replaces the page's state with an equal copy, without re-rendering the element. */
    copyState() {
      state = JSON.parse(JSON.stringify(state));
      code.updateState(state);
    },
  };
}

const options = [
  { label: '钢材', value: 'steel' },
  { label: '水泥', value: 'cement' },
];
/**
 * `getByText` throws unless exactly one element has this full text. Tests in which a label appears
 * twice must pick the element themselves.
 */
const press = (text: string) => act(() => fireEvent.click(screen.getByText(text)));

// The first press opens the list through the label of the current value, the second picks another
// option. A single raised value shows that opening alone raises no event.
test('Select shows the label and stores the value of a single option', () => {
  const { raised, value } = show('Select', { options, value: 'steel', label: '材料', labelPos: 'row' });
  press('钢材');
  press('水泥');
  expect(value()).toBe('cement');
  expect(raised).toEqual(['cement']);
});

test('Select with several values adds each option once and removes single ones', () => {
  const { raised } = show('Select', { options, value: ['steel'], isMultiple: true });
  act(() => fireEvent.click(screen.getByRole('button', { name: '请选择' })));
  // By now the label appears twice, so the index picks the second one. Pressing an option that is
  // already stored must raise nothing.
  fireEvent.click(screen.getAllByText('钢材')[1]);
  expect(raised).toEqual([]);
  act(() => fireEvent.click(screen.getByRole('button', { name: '请选择' })));
  press('水泥');
  act(() => fireEvent.click(screen.getByLabelText('移除钢材')));
  expect(raised).toEqual([['steel', 'cement'], ['cement']]);
});

// The string "steel" has to act like `['steel']`: pressing that option leaves an empty list, and
// pressing the other one then gives `['cement']`.
test('Checkbox accepts a single value instead of a list', () => {
  const { raised } = show('Checkbox', { options, value: 'steel' });
  press('钢材');
  press('水泥');
  expect(raised).toEqual([[], ['cement']]);
});

test('Radio ignores presses when it is read-only', () => {
  const { value } = show('Radio', { options, value: 'steel', status: 'readonly' });
  press('水泥');
  expect(value()).toBe('steel');
});

// Typed text is stored as a string, so "007" doesn't turn into 7. The limit is inclusive: 10
// passes with a maximum of 10, while 12 shows the rule's own message.
test('InputNumber stores the digits as typed and validates the limits', () => {
  const validate = [{ type: 'maxValue', isChecked: true, param: 10, tips: '最多 10 吨' }];
  const { value } = show('InputNumber', { label: '数量', labelPos: 'row', validate });
  fireEvent.change(screen.getByRole('textbox'), { target: { value: '007' } });
  expect(value()).toBe('007');
  fireEvent.change(screen.getByRole('textbox'), { target: { value: '10' } });
  expect(screen.queryByRole('alert')).toBeNull();
  fireEvent.change(screen.getByRole('textbox'), { target: { value: '12' } });
  expect(screen.getByRole('alert').textContent).toBe('最多 10 吨');
});

// Clearing stores an empty string, not undefined, and raises the same value as an event.
test('Input clears its value in the page state', () => {
  const { raised, value } = show('Input', { value: '钢筋', allowClear: true });
  fireEvent.click(screen.getByRole('button', { name: '清除' }));
  expect(value()).toBe('');
  expect(raised).toEqual(['']);
});

const tree = [
  { label: '湖北', value: 'hb', children: [{ label: '武汉', value: 'wh' }] },
  { label: '湖南', value: 'hn' },
];

test('Cascader stores the value of the leaf only', () => {
  const { value } = show('Cascader', { options: tree, placeholder: '请选择' });
  press('请选择');
  press('湖北');
  press('武汉');
  expect(value()).toBe('wh');
});

// The second and third options share the value "x", but just the third has children. Looking the
// pressed option up by value would find 湖南 first and never reach 广州.
test('Cascader opens the right level when several options have the same value', () => {
  const twins = [
    { label: '湖北', value: 'hb' },
    { label: '湖南', value: 'x' },
    { label: '广东', value: 'x', children: [{ label: '广州', value: 'x' }] },
  ];
  show('Cascader', { options: twins, placeholder: '请选择' });
  press('请选择');
  press('广东');
  expect(screen.getByText('广州')).toBeTruthy();
  expect(screen.queryByText('湖南')).toBeNull();
});

// The value is a comma-separated string. "gone" matches no node, so it's displayed as it is, and
// it must survive when "hb" is appended.
test('TreeSelect keeps all stored values when another one is added', () => {
  const treeData = [
    { title: '湖北', value: 'hb' },
    { title: '湖南', value: 'hn' },
  ];
  const { value } = show('TreeSelect', { treeData, multiple: true, value: 'hn,gone' });
  press('湖南,gone');
  press('湖北');
  press('确定');
  expect(value()).toBe('hn,gone,hb');
});

// `chosen.month` counts from 1, whereas the `Date` constructor counts from 0, so 9 and 8 both mean
// September. Strings are stored and shown without padding; a stored number is a local timestamp
// that is shown with padding.
test.each([
  ['YYYY-MM', 'string', '2022-9', '2022-9'],
  ['YYYY-MM-DD', 'string', '2022-9-1', '2022-9-1'],
  ['YYYY-MM-DD HH:mm', 'string', '2022-9-1 8:05', '2022-9-1 8:05'],
  ['YYYY-MM-DD HH:mm', 'number', new Date(2022, 8, 1, 8, 5).getTime(), '2022-09-01 08:05'],
])('stores a date with the format %s as a %s: %s', (dateFormat, returnType, stored, shown) => {
  const chosen = { year: 2022, month: 9, day: 1, hour: 8, minute: 5 };
  expect(toStoredDate(chosen, { dateFormat, returnType })).toBe(stored);
  expect(formatStoredDate(stored, { dateFormat, returnType })).toBe(shown);
});

// Text that can't be a timestamp is shown unchanged, even though the element stores numbers. An
// invalid date must give an empty text; converting it to JSON would give "null".
test.each([
  ['2022年9月', '2022年9月'],
  [' ', ' '],
  [new Date(Number.NaN), ''],
])('shows the stored value %j, which is not a number, as "%s"', (stored, shown) => {
  expect(formatStoredDate(stored, { dateFormat: 'YYYY-MM', returnType: 'number' })).toBe(shown);
});

// All three files have one storage key, so neither the key nor the name of the pressed button
// tells them apart, just their position. Deleting place 1 and then place 0 leaves 丙.pdf.
test('FileUpload deletes only the pressed one of several files with the same key, even after page code copied them', () => {
  const key = 'https://files.example/a.pdf';
  const files = ['甲.pdf', '乙.pdf', '丙.pdf'].map(filename => ({ key, filename }));
  const { value, copyState } = show('FileUpload', { value: files });
  for (const [place, left] of [
    [1, ['甲.pdf', '丙.pdf']],
    [0, ['丙.pdf']],
  ] as const) {
    const pressed = screen.getAllByRole('button', { name: '删除' })[place];
    act(() => fireEvent.click(pressed));
    expect(value()).toEqual(left.map(filename => ({ key, filename })));
    // The pressed tile must be unmounted instead of being reused for the file that moves into its
    // place.
    expect(pressed.isConnected).toBe(false);
    // Swaps the stored file objects for equal ones behind the element's back, so the next deletion
    // fails if it compares objects by identity.
    copyState();
  }
});

test('ProcedureFlow shows no empty lines for missing texts', () => {
  const { container } = show('ProcedureFlow', {
    value: [{ title: '提交', desc: '' }, { desc: '王工' }, { title: '审批' }],
  });
  // React Native's web version gives its texts a `dir` attribute, which makes them easy to
  // collect. An empty title or description would add an empty string to this list.
  const texts = [...container.querySelectorAll('[dir]')].map(({ textContent }) => textContent);
  expect(texts).toEqual(['1', '提交', '2', '王工', '3', '审批']);
});

test('DateRangePicker changes one date and keeps the other', () => {
  const { value } = show('DateRangePicker', { value: ['2020-1-1', '2020-12-31'] });
  // Accepts any string that doesn't start with 2020, so the test doesn't depend on the exact day
  // on which it runs.
  const today = expect.stringMatching(/^(?!2020)/);
  press('2020-12-31');
  press('确定');
  expect(value()).toEqual(['2020-1-1', today]);
  press('2020-1-1');
  press('确定');
  expect(value()).toEqual([today, today]);
});

test('limits the selectable dates to those before or after today', () => {
  const now = Date.now();
  // The bound is a little less than a day (86,400,000 ms), which leaves room for the time that
  // passes between the two clock readings.
  expect(enableSelect2MinMax(EnableSelect.BeforeToday).max).toBeLessThan(now - 86_000_000);
  expect(enableSelect2MinMax(EnableSelect.AfterTodayInclude).min).toBeGreaterThanOrEqual(now);
  expect(enableSelect2MinMax()).toEqual({});
});

// The formats are split without trimming, so " .JPG" keeps its space. The name comes from the
// original file and the extension from the accepted format: 现场.HEIC, compressed to 1.jpg, is sent
// as 现场.jpeg. Undefined means that the file is refused.
test.each([
  ['.jpg,.pdf', '合同.jpeg', undefined, '合同.jpg'],
  ['.jpeg', '现场.HEIC', '1.jpg', '现场.jpeg'],
  ['.png, .JPG', '现场.JPG', '1.jpg', '现场.JPG'],
  ['.pdf', '合同.jpeg', undefined, undefined],
])('accepts only the extensions %s when uploading %s', (formats, chosen, compressed, sent) =>
  expect(getUploadFileName(formats.split(','), { filename: compressed ?? chosen, originFileName: chosen })).toBe(sent),
);

// Pixel lengths become numbers and "4px 8px" is split into vertical and horizontal padding. The
// color is dropped for a view but kept for a text, and values that can't be converted are left out
// instead of being passed on.
test('converts CSS styles and ignores those that React Native does not support', () => {
  const css = {
    'margin-top': '8px',
    width: '100%',
    padding: '4px 8px',
    height: '10vh',
    position: 'fixed',
    color: 'red',
  };
  const box = { marginTop: 8, width: '100%', paddingTop: 4, paddingBottom: 4, paddingLeft: 8, paddingRight: 8 };
  expect(toNativeStyle(css)).toEqual(box);
  expect(toNativeStyle({ color: 'red', 'font-size': '14px' }, 'text')).toEqual({ color: 'red', fontSize: 14 });
  expect(toNativeStyle({ 'font-size': 0, 'line-height': Number.NaN }, 'text')).toEqual({});
  expect(toNativeStyle({ background: 'url(x)', border: 'nonsense', flex: 1 })).toEqual({ flex: 1 });
  // Without a check, React Native would use an object as the name of a color resource.
  const record = { resource_paths: ['@none'] } as never;
  const title = titleStyle({ titleColor: record, titleFontWeight: record });
  expect([title.color, title.fontWeight]).toEqual([expect.any(String), expect.any(String)]);
});

describe('a table', () => {
  // The second row has no `n`, for cells and sums with a missing value. The zeros check that 0 is
  // displayed and not taken for empty.
  const data = [
    { name: '钢筋', n: 2, zero: 0 },
    { name: '水泥', zero: 0 },
  ];
  const describeWith = (props: TableProps) => getTableContent({ data, state: { data }, ...props });
  const columnsOf = (...widths: string[]) => widths.map(width => ({ dataIndex: 'name', width }));

  // The serial column gets what the percentages leave over: 100 - 30 - 50 = 20%. With a pixel
  // width in the mix, or with 60% + 40% and nothing left, it falls back to 48.
  test.each([
    [['30%', '50%'], '20%'],
    [['30%', '100px'], 48],
    [['60%', '40%'], 48],
  ])('sets the width of the serial-number column beside %j to %s', (widths, width) => {
    const { columns, rows, summary } = describeWith({
      columns: columnsOf(...widths),
      showSerial: true,
      showSummary: true,
    });
    expect(columns[0].width).toBe(width);
    expect(rows.map(([serial]) => serial.content)).toEqual([1, 2]);
    expect(summary?.[0]).toBe('总计');
    // Serial numbers must not be written into the page's own rows.
    expect(data[0]).not.toHaveProperty('__serial__');
  });

  // The number is the count of columns left. The list has 2 rows, so `length > 5` is false and the
  // column stays; code that can't be parsed or that throws hides it.
  test.each([
    ['() => true', 0],
    ['state => state.data.length > 5', 1],
    ['nonsense', 0],
    ['() => nowhere', 0],
  ])('evaluates %s to hide a column', (isHidden, shown) => {
    expect(describeWith({ columns: [{ dataIndex: 'name', isHidden }] }).columns).toHaveLength(shown);
  });

  const drawn = (compiled: string) => describeWith({ columns: [{ dataIndex: 'zero', customRender: { compiled } }] });
  // The cell's value is 0, so the first case joins 钢筋, index 0 and text 0. Code that throws falls
  // back to the value, and an element comes back as a plain description of type, props and
  // children.
  test.each([
    ['(text, row, index) => row.name + index + text', '钢筋00'],
    ['text => text ?? "无"', 0],
    ['() => { throw 1 }', 0],
    [
      '() => React.createElement("span", { style: { color: "red" } }, "a")',
      { type: 'span', props: { style: { color: 'red' } }, children: ['a'] },
    ],
    ['(text, row) => { row.name = "改"; return 1 }', 1],
  ])('renders a cell with %s', (compiled, content) => {
    expect(drawn(compiled).rows[0][0].content).toEqual(content);
    expect(data[0].name).toBe('钢筋');
  });

  // Each plain object inherits `constructor`, so reading that field carelessly would pass the
  // `Object` function to the page's code and display its name.
  test.each([
    [{ dataIndex: 'none', formatType: 'link', linkUrl: '() => "https://a.example"' }, { content: '--' }],
    [{ dataIndex: 'constructor', customRender: { compiled: 'text => text.name' } }, { content: undefined }],
  ])('shows no link and no inherited value in a cell without content: %j', (column, cell) => {
    expect(describeWith({ columns: [column] }).rows[0][0]).toEqual(cell);
  });

  test.each([
    ['text => text'],
    [{ type: 'text' }],
    [[1]],
    [
      () => {
        throw new Error('no');
      },
    ],
    [(text: unknown) => text],
  ])('shows the value if the column setting `render` is %p', render => {
    expect(describeWith({ columns: [{ dataIndex: 'name', render }] }).rows[0]).toEqual([{ content: '钢筋' }]);
  });

  test('shows an object with a `type` field as text', () => {
    show('Table', { data: [{ kind: { type: 'steel' } }], columns: [{ titleText: '类别', dataIndex: 'kind' }] });
    expect(screen.getByText('{"type":"steel"}')).toBeTruthy();
  });

  // Both expressions evaluate to the string "2". Page 2 with 2 rows per page skips rows 1 and 2
  // and shows 3 and 4.
  test('paginates with page numbers given as strings', () => {
    const rows = [1, 2, 3, 4, 5].map(n => ({ n: `第${n}行` }));
    const pagination = {
      show: true,
      current: { type: 'Expression', value: '"2"' },
      pageSize: { type: 'Expression', value: '"2"' },
    };
    show('Table', { data: rows, columns: [{ titleText: '行', dataIndex: 'n' }], pagination });
    expect(screen.getAllByText(/^第/).map(({ textContent }) => textContent)).toEqual(['第3行', '第4行']);
  });

  // `_ds` names a state entry whose `dataSourceId` names the entry with the rows. While that one
  // is missing, the table is empty despite its own `data`, which is used again once the id is
  // null.
  test('shows the rows of a data set once they have loaded', () => {
    const state: Values = { set: { dataSourceId: 'd1' } };
    const props = { columns: [{ dataIndex: 'name' }], _ds: 'set', state };
    expect(describeWith(props).rows).toEqual([]);
    state.d1 = [{ name: '砂石' }];
    expect(describeWith(props).rows).toEqual([[{ content: '砂石' }]]);
    state.set = { dataSourceId: null };
    expect(describeWith(props).rows).toHaveLength(data.length);
  });

  test('calculates column summaries and opens links in cells', () => {
    const { summary } = describeWith({
      showSummary: true,
      columns: [
        { dataIndex: 'n', summaryText: 'state => state.data.reduce((sum, row) => sum + (row.n || 0), 0)' },
        { dataIndex: 'n', summaryText: 'state => state.none.n' },
      ],
    });
    // The sum is 2 + 0, as the second row has no `n`. A summary that throws gives undefined
    // without affecting the other column.
    expect(summary).toEqual([2, undefined]);

    const linkUrl = 'row => "https://a.example/报告" + row.n';
    show('Table', { data, columns: [{ titleText: '数量', dataIndex: 'n', formatType: 'link', linkUrl }] });
    press('2');
    expect(cmdNavigation).toHaveBeenCalledWith({
      action: 'OPEN_URL',
      data: { url: 'https://a.example/%E6%8A%A5%E5%91%8A2' },
    });
  });
});
