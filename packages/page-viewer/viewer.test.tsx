/*
 * Renders whole pages through Viewer and checks what a user sees, with toasts, the HTTP client and
 * navigation mocked. The tests build a schema with node, page and bound, pass it to show, which
 * waits for the elements to load, and then fire events or call the viewer's handle. Page code is
 * given as text in the init action, and its effects become visible as rendered text, toasts or
 * requests. The tests share the mocks, the id counter and the element registry, so an element that
 * is registered here stays registered for the tests after it.
 */
import { ApplicationContext, type ApplicationValue } from '@pelloq/application';
import type { PageSchema, SchemaNode } from '@pelloq/low-code-core';
import { type ElementProps, pageElements } from '@pelloq/low-code-element';
import { wrapElement } from '@pelloq/low-code-element/wrapElement';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { type ComponentProps, createRef, useState } from 'react';
import settings from '../../settings/sandbox.json';
import { Viewer, type ViewerHandle } from '.';

// Page code reports through this.custom: its warn calls arrive in Toast.info and its ok calls in
// Toast.success, so these mocks record what page code did and with which text.
jest.mock('@pelloq/ui-kit/toast', () => ({ Toast: { success: jest.fn(), info: jest.fn(), fail: jest.fn() } }));
const { Toast } = jest.requireMock('@pelloq/ui-kit/toast');

// Requests from page code and from data sources both end in this one function. Tests that depend
// on a response set it themselves.
jest.mock('@pelloq/low-code-core/runtime/client', () => ({ pageHttpClient: { request: jest.fn() } }));
const { request } = jest.requireMock('@pelloq/low-code-core/runtime/client').pageHttpClient;

const cmdNavigation = jest.fn();
const application = { config: { ...settings, pageTracking: {} }, cmdNavigation } as unknown as ApplicationValue;

/**
 * Counts on through the whole file, including nodes built at module level such as kind and rows.
 * The page state is stored by node id, so two nodes with the same id would share their values.
 */
let ids = 0;
const node = (component: string, props: SchemaNode['props'] = {}, rest: Partial<SchemaNode> = {}): SchemaNode => ({
  id: `n${++ids}`,
  component,
  props,
  ...rest,
});
/**
 * The fixed id lets page code reach the page node with this.$('Page').
 */
const page = (children: SchemaNode[], rest: Partial<PageSchema> = {}): PageSchema => ({
  id: 'Page',
  component: 'Page',
  children,
  ...rest,
});
/**
 * Marks a value as code to evaluate instead of literal text: bound('"备注"') gives the label 备注, and
 * bound('state.n') reads n from the page state.
 */
const bound = (value: string) => ({ type: 'Expression' as const, value });

/**
 * Runs the validation inside act, so that the error messages it causes are rendered when the
 * caller looks for them. The result leaves the callback through an outer variable.
 */
function checkForm({ checker }: ViewerHandle) {
  let passes: boolean | undefined;
  act(() => {
    passes = checker.fetchAllCheck();
  });
  return passes;
}

/** Renders a page and waits until all elements have loaded. Child elements only load after their parents. */
async function show(schema: PageSchema | undefined, props: Partial<ComponentProps<typeof Viewer>> = {}) {
  const ref = createRef<ViewerHandle>();
  const view = render(
    <ApplicationContext value={application}>
      <Viewer ref={ref} schema={schema} {...props} />
    </ApplicationContext>,
  );
  // Each pass lets pending promises settle and renders their results, which mounts the next level.
  // A page nested deeper than these six passes reach would be returned with elements missing.
  for (let level = 0; level < 6; level++) await act(async () => {});
  // The ref is read when the test calls the function, so it gets the current handle even after
  // further renders.
  return { ...view, handle: () => ref.current as ViewerHandle };
}

test('shows the state of a page, stores user input and runs actions', async () => {
  const name = node('Input', {
    label: '名称',
    labelPos: 'row',
    fieldName: 'name',
    value: bound('state.bill.name'),
    validate: [{ type: 'notNull', isChecked: true }],
    onChange: { events: [{ name: 'count' }] },
  });
  // The second text counts the runs of the count action and also shows a property from the host.
  // The hidden text depends on bill.hidden, which is undefined and so not strictly equal to true.
  const { handle, unmount } = await show(
    page(
      [
        name,
        node('Text', { value: bound('state.bill.name + "（" + (state.typed || 0) + "次，" + props.user + "）"') }),
        node('Text', { value: '说明文字' }),
        node('Text', { value: '看不见' }, { render: bound('state.bill.hidden === true') }),
        node('Button', { value: '提交', onClick: { events: [{ name: 'submit' }] } }),
        node('Unknown', {}, { children: [node('Text', { value: '没有' })] }),
      ],
      {
        dataSource: { list: [{ type: 'variable', name: 'bill', value: '{ name: "桥梁合同" }' }] },
        actions: {
          init: `exports.didMount = function() { this.custom.warn('开始') };
            exports.unMount = function() { this.custom.warn('结束') };
            exports.count = function() { this.setState(old => ({ typed: (old.typed || 0) + 1 })) };
            exports.submit = function() { this.custom.ok(this.state.bill.name) };`,
        },
      },
    ),
    { customPropsData: { user: '王工' } },
  );
  expect(Toast.info).toHaveBeenCalledWith('开始');
  expect(screen.queryByText('看不见')).toBeNull();
  // A component name that isn't registered leaves out the node together with its children, while
  // its siblings are still shown.
  expect(screen.queryByText('没有')).toBeNull();
  expect(screen.getByText('说明文字')).toBeTruthy();

  const field = screen.getByRole('textbox', { name: '名称' });
  fireEvent.change(field, { target: { value: '' } });
  expect(screen.getByText('名称是必填的')).toBeTruthy();
  expect(checkForm(handle())).toBe(false);
  fireEvent.change(field, { target: { value: '隧道合同' } });
  expect(screen.queryByText('名称是必填的')).toBeNull();
  // Both changes ran count, including the one that cleared the field, so typed went from undefined
  // to 1 and then to 2. The name 王工 comes from customPropsData.
  expect(screen.getByText('隧道合同（2次，王工）')).toBeTruthy();
  expect(checkForm(handle())).toBe(true);

  fireEvent.click(screen.getByText('提交'));
  expect(Toast.success).toHaveBeenCalledWith('隧道合同');
  // The result is keyed by fieldName, not by node id, and the second argument selects the
  // properties to return.
  expect(handle().getFormData('name', ['value', 'label'])).toEqual({ name: { value: '隧道合同', label: '名称' } });
  // No field is called "nobody", so its entry is dropped: it appears neither in the complete form
  // data nor when it is asked for by name.
  act(() => handle().setFormData({ name: { value: '道路合同' }, nobody: { value: 1 } }));
  expect(handle().getFormData()).toEqual({ name: { value: '道路合同' } });
  expect(handle().getFormData('nobody')).toEqual({});

  unmount();
  // Unmounting the viewer runs the page's unMount action, which has to happen while page code can
  // still show a toast.
  expect(Toast.info).toHaveBeenLastCalledWith('结束');
});

test('renders the other elements of a page that contains elements with null properties', async () => {
  // Null differs from a missing property here: default values in destructuring, such as props =
  // {}, apply to undefined but not to null.
  const empty = { props: null, children: null, render: null, loop: null, loopKey: null } as never;
  // Makes one node for each registered element, including the Upload component below, which is
  // registered before the first test runs. The null properties are spread last, so they replace
  // the props object that node has created.
  const bare = Object.keys(pageElements).map(name => ({ ...node(name), ...(empty as object) }));
  const nothing = { dataSource: null, actions: null, props: null } as never;
  const unbound = node('Input', { value: { type: 'Expression', value: null } });
  await show(page([...bare, unbound, node('Text', { value: '其他内容' })], nothing));
  expect(screen.getByText('其他内容')).toBeTruthy();
  expect(screen.queryByText(/显示失败/)).toBeNull();
  // Without a usable binding or a field name, a field still has to keep what the user types.
  for (const field of screen.getAllByRole<HTMLInputElement>('textbox')) {
    fireEvent.change(field, { target: { value: '12' } });
    expect(field.value).toBe('12');
  }
});

test('shows no error for an empty required field until the form is validated', async () => {
  // The label is itself an expression, so the message 备注是必填的 also shows that validation uses the
  // evaluated label.
  const props = { label: bound('"备注"'), labelPos: 'row', validate: [{ type: 'notNull', isChecked: true }] };
  const { handle } = await show(page([node('Input', props)]));
  expect(screen.queryByRole('alert')).toBeNull();
  // Called for its side effect: validating the form is what brings up the error of a field that
  // nobody has touched.
  checkForm(handle());
  expect(screen.getByText('备注是必填的')).toBeTruthy();
});

test('repeats nodes for the items of a loop and writes input to these items', async () => {
  // The loop renames its variables, so page code reads the item as this.row and the index as
  // this.at instead of this.item and this.index. The input has no value binding: inside a loop,
  // its field name "price" refers to that property of the current item.
  const row = node(
    'Div',
    {},
    {
      loop: bound('state.goods'),
      loopKey: 'row',
      loopIdx: 'at',
      children: [
        node('Text', { value: bound('this.at + 1 + "." + this.row.name') }),
        node('Input', { fieldName: 'price', labelPos: 'row', label: bound('this.row.name') }),
      ],
    },
  );
  const list = '[{ name: "钢筋", price: 4100 }, { name: "水泥", price: 380 }]';
  await show(
    page([row, node('Text', { value: bound('state.goods.map(x => x.price).join("/")') })], {
      dataSource: { list: [{ type: 'variable', name: 'goods', value: list }] },
    }),
  );
  // The index of 水泥 is 1, and 1 + 1 is added as numbers before the text is appended, which gives
  // "2.".
  expect(screen.getByText('2.水泥')).toBeTruthy();
  const [, cement] = screen.getAllByRole<HTMLInputElement>('textbox');
  expect(cement.value).toBe('380');
  fireEvent.change(cement, { target: { value: '400' } });
  // This text reads the list from the page state, so it proves that the input changed the item
  // there and not just the field's own display.
  expect(screen.getByText('4100/400')).toBeTruthy();
});

// Keeps its progress in React state, which is lost when the element is unmounted or gets another
// key. The text 上传中 therefore tells the tests below whether an element has survived a change of
// the page.
pageElements.Upload = function Upload() {
  const [isRunning, setRunning] = useState(false);
  return (
    <button type="button" onClick={() => setRunning(true)}>
      {isRunning ? '上传中' : '上传'}
    </button>
  );
};

test('continues an upload in a tab while another tab is active', async () => {
  const tab = (tabName: string) => node('Div', { tabName }, { children: [node('Upload')] });
  await show(page([node('TabsContainer', {}, { children: [tab('一'), tab('二')] })]));
  fireEvent.click(screen.getByText('上传'));
  fireEvent.click(screen.getByText('二'));
  // If leaving a tab unmounted its content, coming back would show a fresh button with 上传.
  fireEvent.click(screen.getByText('一'));
  expect(screen.getByText('上传中')).toBeTruthy();
});

// The first case keeps the item objects, so the rows are recognized by reference. The second
// creates new objects with equal content, so the reference fails and the displayed text has to
// identify them. In both, the parameter called "row" is a position, which is compared with the
// index of the clicked row.
test.each([
  ['the filtered list', 'this.state.rows.filter((_, row) => row !== this.index)'],
  ['a filtered copy of the list', 'JSON.parse(JSON.stringify(this.state.rows)).filter((_, row) => row !== this.index)'],
])('keeps the state of a row when another row is removed with %s', async (_, rows) => {
  const cells = [
    node('Text', { value: bound('this.item.name') }),
    node('Upload'),
    node('Button', { value: '删除', onClick: { events: [{ name: 'remove' }] } }),
  ];
  const { container } = await show(
    page([node('Div', {}, { loop: bound('state.rows'), children: cells })], {
      dataSource: {
        list: [{ type: 'variable', name: 'rows', value: '[{ name: "甲" }, { name: "乙" }, { name: "丙" }]' }],
      },
      actions: {
        init: `exports.remove = function() {
          this.setState({ rows: ${rows} });
        }`,
      },
    }),
  );
  fireEvent.click(screen.getAllByText('上传')[1]);
  fireEvent.click(screen.getAllByText('删除')[0]);
  // The upload was started in 乙 at index 1, and removing 甲 moves it to index 0. With positions as
  // keys, the running upload would now appear in 丙, which has taken over index 1.
  expect(container.textContent).toBe('乙上传中删除丙上传删除');
});

test('keeps the state of equal items when the list grows', async () => {
  const add = node('Button', { value: '添加', onClick: { events: [{ name: 'add' }] } });
  const { container } = await show(
    page([node('Upload', {}, { loop: bound('state.rows') }), add], {
      dataSource: { list: [{ type: 'variable', name: 'rows', value: '["", "", "", ""]' }] },
      actions: { init: `exports.add = function() { this.setState({ rows: ['', ...this.state.rows] }) }` },
    }),
  );
  fireEvent.click(screen.getAllByText('上传')[2]);
  fireEvent.click(screen.getByText('添加'));
  fireEvent.click(screen.getByText('添加'));
  // Equal strings can't be told apart, so a new one at the front looks like one at the end. The
  // first four places keep their keys and the fifth and sixth get new ones, so the running upload
  // stays third.
  expect(container.textContent).toBe('上传上传上传中上传上传上传添加');
});

test('keeps input in a loop over a literal list when the host passes an equal schema again', async () => {
  const row = node('Input', { fieldName: 'price', labelPos: 'row' }, { loop: [{ price: 380 }] });
  // Parsing this text twice gives two schemas with equal content but no object in common. A viewer
  // that compared them by reference would take the second for a new page and could bring back the
  // price 380.
  const text = JSON.stringify(page([row]));
  const { rerender } = await show(JSON.parse(text));
  const field = screen.getByRole<HTMLInputElement>('textbox');
  fireEvent.change(field, { target: { value: '400' } });
  rerender(
    <ApplicationContext value={application}>
      <Viewer schema={JSON.parse(text)} />
    </ApplicationContext>,
  );
  expect(field.value).toBe('400');
});

test('supports fields named like inherited members, such as "constructor"', async () => {
  await show(
    page([node('Input', { fieldName: 'constructor', value: bound('state.bill.constructor') })], {
      dataSource: { list: [{ type: 'variable', name: 'bill', value: '{ name: "桥梁" }' }] },
    }),
  );
  // The bill has no property "constructor" of its own, but reading it gives an inherited function.
  // The field must treat that as empty instead of showing the function.
  const field = screen.getByRole<HTMLInputElement>('textbox');
  expect(field.value).toBe('');
  fireEvent.change(field, { target: { value: '三局' } });
  expect(field.value).toBe('三局');
});

test('accepts input in a field whose data source has failed, without errors in the app', async () => {
  // Catches errors that are thrown in event handlers and reported on the window, where they would
  // not fail the test by themselves.
  const uncaught = jest.fn((event: ErrorEvent) => event.preventDefault());
  window.addEventListener('error', uncaught);
  // The name "nowhere" isn't defined anywhere, so bill holds no object with a name when the user
  // starts typing. The other record is frozen, so its name can't be overwritten.
  await show(
    page([node('Input', { value: bound('state.bill.name') }), node('Input', { value: bound('state.fixed.name') })], {
      dataSource: { list: [{ type: 'variable', name: 'bill', value: '() => nowhere' }] },
      actions: {
        init: `exports.didMount = function() {
          this.setState({ bill: 'answer => nowhere', fixed: Object.freeze({ name: '不变' }) });
        }`,
      },
    }),
  );
  const [field, fixed] = screen.getAllByRole<HTMLInputElement>('textbox');
  fireEvent.change(field, { target: { value: '桥' } });
  expect(field.value).toBe('桥');
  // The frozen object can't take the input, so the field goes on showing the stored value, and the
  // attempt must not end in an uncaught error.
  fireEvent.change(fixed, { target: { value: '改' } });
  expect(fixed.value).toBe('不变');
  expect(uncaught).not.toHaveBeenCalled();
  window.removeEventListener('error', uncaught);
});

test('renders no React elements from page data, and passes none to page code', async () => {
  // The host passes a React element as a property, and page code can put it wherever an element
  // expects text. Rendered as it is, it would show 假的.
  const forged = bound('props.forged');
  const list = bound('state.list');
  const item = { label: forged, labelPos: 'row', placeholder: forged };
  // Poses as the replace method of a date format. The date picker would run this function if it
  // treated the object as a string.
  const replace = jest.fn();
  await show(
    page(
      [
        ...['Input', 'TextArea', 'DatePicker', 'Select', 'Cascader'].map(name => node(name, item)),
        node('DatePicker', { value: 1, returnType: 'number', dateFormat: { replace } }),
        node('Cascader', { options: list, value: 1 }),
        node('Checkbox', { options: list, value: list }),
        node('Select', { options: list, value: list, isMultiple: true }),
        node('ProcedureFlow', { value: list }),
        node('FileAttachment', { dataSource: list }),
        node('FileUpload', { value: list, label: forged }),
        node('Text', { value: forged }, { loop: list }),
      ],
      {
        actions: {
          init: `exports.didMount = function() {
            const { forged } = this.props;
            const list = [{ label: forged, value: 1, title: forged, desc: forged, key: forged, filename: forged }];
            list.map = draw => { this.custom.warn('拿到'); return Array.from(list, draw) };
            this.setState({ list });
          }`,
        },
      },
    ),
    { customPropsData: { forged: <b>假的</b> } },
  );
  // The list has one entry, and its own map method has been replaced. One checkbox shows that the
  // options were still drawn, without that method.
  expect(screen.getAllByRole('checkbox')).toHaveLength(1);
  expect(screen.queryByText('假的')).toBeNull();
  // The replaced map method shows this toast when it is called. It would then hold the app's
  // render function, with which page code could create elements.
  expect(Toast.info).not.toHaveBeenCalledWith('拿到');
  expect(replace).not.toHaveBeenCalled();
});

test('re-renders an element only when its values change, and once per event', async () => {
  const drawn: string[] = [];
  // Registers an element that records the labels it gets on each render, joined by commas. The
  // tests below can thus count renders as well as see their content.
  pageElements.Options = wrapElement(['options'], ({ options }: ElementProps & { options?: { label: string }[] }) => {
    drawn.push((options ?? []).map(({ label }) => label).join());
    return null;
  });
  const button = (name: string) => node('Button', { value: name, onClick: { events: [{ name }] } });
  await show(
    page(
      [
        node('Input', { labelPos: 'row', label: '名称', value: bound('state.name') }),
        node('Options', { options: bound('state.kinds') }),
        node('Options', { options: bound('state.kinds.filter(kind => kind.label !== "钢筋")') }),
        button('rename'),
        button('write'),
      ],
      {
        dataSource: { list: [{ type: 'variable', name: 'kinds', value: '[{ label: "钢筋" }, { label: "水泥" }]' }] },
        actions: {
          init: `exports.rename = function() { this.state.kinds[1].label += '石'; this.setState({ seen: true }) };
            exports.write = function() { for (const label of ['甲', '乙']) this.setState({ kinds: [{ label }] }) };`,
        },
      },
    ),
  );
  // Taking the entries out with splice empties the record, so the next check sees just the renders
  // caused by the next event.
  expect(drawn.splice(0)).toEqual(['钢筋,水泥', '水泥']);
  fireEvent.change(screen.getByRole('textbox', { name: '名称' }), { target: { value: '桥梁' } });
  expect(drawn.splice(0)).toEqual([]);
  // The action changes a label inside the existing list, so the reference to the list stays the
  // same. The elements can notice it only by comparing content, once the write to "seen" has
  // notified them.
  fireEvent.click(screen.getByText('rename'));
  expect(drawn.splice(0)).toEqual(['钢筋,水泥石', '水泥石']);
  // This time "seen" is already true. The nodes are notified nevertheless, since the store skips
  // equal values only while state is being read or updates are throttled.
  fireEvent.click(screen.getByText('rename'));
  expect(drawn.splice(0)).toEqual(['钢筋,水泥石石', '水泥石石']);
  fireEvent.click(screen.getByText('write'));
  // The action writes 甲 and then 乙 in a single event. Each of the two elements renders once, with
  // the last value, and 甲 never appears.
  expect(drawn).toEqual(['乙', '乙']);
});

test('shows the new content of objects and dates that page code mutates', async () => {
  const dates = { returnType: 'number' };
  const options = bound('state.people');
  const { container } = await show(
    page(
      [
        node('Text', { value: bound('state.bill') }),
        node('DatePicker', { ...dates, value: bound('state.day') }),
        node('DateRangePicker', { ...dates, value: bound('state.days') }),
        node('ProcedureFlow', { value: bound('state.steps') }),
        node('Select', { options, value: bound('state.person') }),
        node('Button', { value: '更改', onClick: { events: [{ name: 'change' }] } }),
      ],
      {
        actions: {
          init: `exports.didMount = function() {
              const person = { id: 7 };
              const [day, first, last] = [1, 2, 3].map(date => new Date(2026, 0, date));
              this.setState({ bill: { name: '甲' }, day, days: [first, last], steps: [{ title: '提交', extra: ['无'] }] });
              this.setState({ person, people: [{ label: '王工', value: person }] });
            };
            exports.change = function() {
              const { bill, day, days, steps, people } = this.state;
              bill.name = '乙';
              for (const date of [day, ...days]) date.setMonth(8);
              steps[0].extra[0] = '同意';
              people[0].label = '李工';
              this.setState({ isChanged: true });
            };`,
        },
      },
    ),
  );
  // The quotation marks in the first pattern come from the bill being shown as JSON, since the
  // text is bound to an object. Months count from 0 in a Date, so month 0 is shown as 01, and
  // setMonth(8) below leads to 09.
  const texts = [/"甲"/, '2026-01-01', '2026-01-02', '2026-01-03', '无', '王工'];
  for (const text of texts) expect(container.textContent).toMatch(text);
  // The action keeps every object and changes its content: a name, three dates, a nested array
  // entry and an option's label. Its only write to the state is the unrelated isChanged.
  fireEvent.click(screen.getByText('更改'));
  const changed = [/"乙"/, '2026-09-01', '2026-09-02', '2026-09-03', '同意', '李工'];
  for (const text of changed) expect(container.textContent).toMatch(text);
});

// Evaluating these expressions writes to the state, and the write asks for another evaluation.
// With n = 3, the first two settle at 5, as the repeated write is skipped: the number is
// identical, and the new record has the same JSON text. The third writes 4, 5 and so on, until the
// store ignores writes during reading above its limit of updates per task. By then n is greater
// than 3, which gives 多.
test.each([
  ['the same sum', '(this.setState({ sum: state.n + 2 }), state.n + 2)', '5'],
  ['the same record', '(this.setState({ total: { sum: state.n + 2 } }), state.total?.sum)', '5'],
  ['more each time', '(this.setState({ n: state.n + 1 }), state.n > 3 ? "多" : "少")', '多'],
])('stops re-rendering for an expression that writes %s when it is evaluated', async (_, value, text) => {
  const name = node('Input', { labelPos: 'row', label: '名称', value: bound('state.name') });
  await show(
    page([node('Text', { value: bound(value) }), name], {
      dataSource: { list: [{ type: 'variable', name: 'n', value: '3' }] },
    }),
  );
  expect(screen.getByText(text)).toBeTruthy();
  // The page must still take input after the loop has been stopped.
  fireEvent.change(screen.getByRole('textbox', { name: '名称' }), { target: { value: '桥梁' } });
  expect(screen.getByRole<HTMLInputElement>('textbox', { name: '名称' }).value).toBe('桥梁');
});

// The write comes after an await, so it no longer happens while the expression is read, and equal
// values aren't skipped at first. Above the limit of updates, the store drops the write of an
// identical value and delays the rendering of a changing one.
test.each([
  ['the same', '{ ready: true }'],
  ['more each time', '{ n: state.n + 1 }'],
])('keeps the app responsive when an expression asynchronously writes %s', async (_, written) => {
  await show(
    page([node('Text', { value: bound('(this.that.refresh(), "文字")') })], {
      dataSource: { list: [{ type: 'variable', name: 'n', value: '1' }] },
      actions: {
        init: `exports.refresh = async function() { await null; const { state } = this; this.setState(${written}) }`,
      },
    }),
  );
  // A timer can fire only when the queue of microtasks has run empty. If the writes kept
  // triggering each other there, this line would never finish.
  await new Promise(resolve => setTimeout(resolve));
  expect(screen.getByText('文字')).toBeTruthy();
});

test('allows a table column to change the state while it renders', async () => {
  // The column's render function stores a higher count on each call, so drawing a cell changes the
  // state in the middle of React's rendering. The cell has to show the function's result
  // regardless, here 第 followed by the value 17.
  const init = `exports.didMount = function() {
    const count = n => (this.setState(state => ({ count: (state.count || 0) + 1 })), '第' + n);
    this.setState({ columns: [{ titleText: '数量', dataIndex: 'n', render: count }] });
  }`;
  await show(page([node('Table', { data: [{ n: 17 }], columns: bound('state.columns') })], { actions: { init } }));
  expect(screen.getByText('第17')).toBeTruthy();
});

test('skips null entries in a schema, and stores input of fields without a valid id', async () => {
  const tab = (text: string) =>
    node('Div', { tabName: text }, { children: [null as never, node('Text', { value: `${text}内容` })] });
  const rules = [null as never, { type: 'notNull', isChecked: true }];
  await show(
    page(
      [
        null as never,
        node('Text', { value: bound('state.a') }),
        { ...node('Input', { label: '甲', labelPos: 'row', validate: rules }), id: '__proto__' },
        { ...node('Input', { label: '乙', labelPos: 'row', status: null }), id: undefined as never },
        node('Table', {
          data: [null, { a: 1, b: 2 }],
          columns: [
            null,
            { titleText: bound('"左"'), dataIndex: 'a' },
            null,
            { titleText: bound('"右"'), dataIndex: 'b' },
          ],
        }),
        node('TabsContainer', {}, { children: [tab('一'), tab('二')] }),
      ],
      { dataSource: { list: [null as never, { type: 'variable', name: 'a', value: '"来源"' }] } },
    ),
  );
  expect(screen.getByText('来源')).toBeTruthy();
  // Assigning to "__proto__" on a plain object sets its prototype instead of adding an entry, and
  // setGlobleState ignores a target without an id. Both fields still have to show what was typed.
  for (const name of ['甲', '乙']) {
    const field = screen.getByRole<HTMLInputElement>('textbox', { name });
    fireEvent.change(field, { target: { value: `${name}方` } });
    expect(field.value).toBe(`${name}方`);
  }
  const texts = ['左', '右', '1', '2'].map(text => screen.getByText(text));
  // Compares each text with the one before it, since the slice starts one position later. The
  // order 左, 右, 1, 2 shows that headers and cells still match after the null columns and the null
  // row have been skipped.
  for (const [index, text] of texts.slice(1).entries()) {
    expect(texts[index].compareDocumentPosition(text)).toBe(Node.DOCUMENT_POSITION_FOLLOWING);
  }
  expect(screen.getByText('一内容')).toBeTruthy();
  fireEvent.click(screen.getByText('二'));
  expect(screen.getByText('二内容')).toBeTruthy();
});

test('ignores a circular style object', async () => {
  // The assignment returns the object, which then contains itself, so JSON.stringify throws for
  // this style. The text inside the element must appear all the same.
  const style = bound('(style => (style.self = style))({ color: "red" })');
  await show(page([node('Div', { _bindStyle: style }, { children: [node('Text', { value: '内容' })] })]));
  expect(screen.getByText('内容')).toBeTruthy();
});

test('keeps other elements usable when one fails', async () => {
  // React logs errors that a component throws while rendering, which would clutter the test
  // output.
  jest.spyOn(console, 'error').mockImplementation(() => {});
  let fails = true;
  pageElements.Broken = () => {
    if (fails) throw new Error('no');
    return null;
  };
  await show(page([node('Broken'), node('Text', { value: '其他内容' })]));
  expect(screen.getByText('其他内容')).toBeTruthy();
  // The component reads this flag on each render, so the retry after the click succeeds and the
  // message disappears.
  fails = false;
  fireEvent.click(screen.getByText('此处内容显示失败，点击重试'));
  expect(screen.queryByText('此处内容显示失败，点击重试')).toBeNull();
});

test('shows an error inside the page when reading a list throws', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  // The list's first entry throws as soon as it is read. The page opens normally, since rows is
  // still undefined then, and the error first occurs when the nodes are notified after the click.
  // It has to reach React's rendering to be shown in place of the node.
  const spoil = `exports.spoil = function() {
    this.setState({ rows: Object.defineProperty([1], 0, { get() { throw new Error('no') } }) });
  }`;
  const button = node('Button', { value: '更改', onClick: { events: [{ name: 'spoil' }] } });
  await show(page([node('Text', {}, { loop: bound('state.rows') }), button], { actions: { init: spoil } }));
  fireEvent.click(screen.getByText('更改'));
  expect(screen.getByText('此处内容显示失败，点击重试')).toBeTruthy();
});

// Page code can access and change the original properties of its elements.
test.each([
  ['the page node', "this.$('Page').getValue('style')"],
  ['a field', "this.$('field').getValue('.')"],
])('shows an error inside the page when reading the properties of %s throws on opening', async (_, properties) => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  // The getter is enumerable, so copying or serializing the properties runs it too, not just
  // reading "value" by name.
  const spoil = `Object.defineProperty(${properties}, 'value', { enumerable: true, get() { throw new Error('no') } })`;
  // The address of a data source is evaluated while the page opens, so this expression spoils the
  // properties without any action by the user.
  const source = { type: 'http', name: 'rows', options: { method: 'get', url: bound(spoil) } };
  const schema = page([{ ...node('Input'), id: 'field' }], { props: { style: {} }, dataSource: { list: [source] } });
  await show(schema);
  expect(screen.getByText('此处内容显示失败，点击重试')).toBeTruthy();
});

// A missing or empty schema leaves the page blank. JSON text that breaks off and an object without
// a component are reported as unreadable instead.
test.each([
  [undefined, ''],
  [{}, ''],
  ['{"component"', '页面内容无法识别'],
  [{ schema: {} }, '页面内容无法识别'],
])('shows the schema %j as "%s"', async (schema, text) => {
  const { container } = await show(schema as unknown as PageSchema);
  expect(container.textContent).toBe(text);
});

/**
 * Without a second argument the field has no binding, which makes its content the user's own and
 * not something that a request should have filled.
 */
const input = (label: string, value?: string) =>
  node('Input', { label, labelPos: 'row', value: value && bound(value) });
const name = () => input('名称', 'state.bill.name');
const title = () => node('Text', { value: bound('state.bill.name') });
/**
 * The field is tied to state.more through its loop, while its own value refers to the current
 * item.
 */
const rows = { ...input('数量', 'this.item.count'), loop: bound('state.more') };
const opinion = () => input('意见');
const kind = node('Select', { value: bound('state.bill.kind'), options: bound('state.kinds') });
const load = "this.setState({ bill: await get('bill') });";
const loadMore = `${load} this.setState({ more: await get('more') });`;
const loadKinds = `this.setState({ kinds: [await get('kinds')] }); ${load}`;
/**
 * Spreading undefined adds nothing, so without data the record becomes { name: '' }. It has no
 * content, so replacing the old record with it doesn't count as an update.
 */
const makeBlank = "this.setState({ bill: { name: '', ...(await get('bill')) } });";
/**
 * Fills the existing record in place and then writes something unrelated, so the new data can be
 * found only by its content.
 */
const fillIn = "Object.assign(this.state.bill, await get('bill')); this.setState({ ready: true });";
/**
 * The first request isn't awaited and its result isn't used, so its failure leaves no gap in the
 * record.
 */
const markRead = `get('read'); ${load}`;
const fillField = `${load} const { name } = await get('more'); this.$('field').setValue({ value: name });`;

const failure = '暂无权限';
const incomplete = `内容不完整，暂不能提交：${failure}`;
const saved = '已保存';

// The message tells how the page reacts: failure replaces the form with an error, incomplete keeps
// it open but stops the save, and saved lets it through. The form is replaced if nothing has
// arrived or if a blank field shows part of an object. For the read mark, an unbound comment field
// alone counts as possibly missing data, but beside a filled name it is left to the user.
test.each<[request: string, path: string, didMount: string, fields: SchemaNode[], message: string]>([
  ['the only record', 'bill', load, [name()], failure],
  ['the record, but not the options', 'bill', loadKinds, [name(), kind], failure],
  ['the record, which is replaced with a blank one', 'bill', makeBlank, [name()], failure],
  ['the record shown above a comment field', 'bill', load, [title(), opinion()], failure],
  ['one of two records', 'more', loadMore, [name(), input('明细', 'state.more.text')], failure],
  ['a list shown with the record', 'more', loadMore, [name(), rows], incomplete],
  ['a value that may be a comment', 'more', loadMore, [name(), input('意见', 'state.more')], incomplete],
  ['a value that code writes to a field', 'more', fillField, [title(), { ...opinion(), id: 'field' }], incomplete],
  ['the read mark of a record that is only shown', 'read', markRead, [title(), opinion()], incomplete],
  ['the read mark of the edited record', 'read', markRead, [name(), opinion()], saved],
  ['an unrelated request', 'read', `get('read'); ${fillIn}`, [name()], saved],
])('never saves blank data after a failed request for %s', async (_, path, didMount, fields, message) => {
  request.mockClear();
  // A refused request also has status 200, so just the content of the response tells that it
  // failed. The save address ends in none of the tested paths and therefore succeeds.
  request.mockImplementation(async ({ url }: { url: string }) => ({
    status: 200,
    data: url.endsWith(path) ? { success: false, message: failure } : { success: true, data: { name: '桥梁合同' } },
  }));
  const init = `exports.didMount = async function() {
      const get = async path => (await this.http.get('https://a.example/' + path)).data.data;
      ${didMount}
    };
    exports.save = function() {
      this.http.post('https://a.example/save').then(() => this.custom.ok('${saved}'), () => {});
    };`;
  const save = node('Button', { value: '保存', onClick: { events: [{ name: 'save' }] } });
  // Starting with an empty object lets fillIn copy the response into an existing record.
  const dataSource = { list: [{ type: 'variable', name: 'bill', value: '{}' }] };
  await show(page([...fields, save], { dataSource, actions: { init } }));

  if (message === failure) {
    await screen.findByRole('button', { name: '重试一下' });
    // With the form replaced, there is no button left that could save blank data.
    expect(screen.queryByRole('button', { name: '保存' })).toBeNull();
    return;
  }
  // Removes the toasts shown while opening, so that the exact comparison below sees those of the
  // save.
  Toast.info.mockClear();
  Toast.success.mockClear();
  fireEvent.click(await screen.findByRole('button', { name: '保存' }));
  await waitFor(() => expect([Toast.info, Toast.success].flatMap(toast => toast.mock.calls.flat())).toEqual([message]));
  // The toast alone wouldn't prove that nothing was sent, so this also looks for a POST among the
  // requests of this case.
  const isSaved = request.mock.calls.some(([{ method }]: [{ method: string }]) => method === 'post');
  expect(isSaved).toBe(message === saved);
});

test.each([
  ['a POST request', "this.http.post('https://a.example/save').then(() => this.custom.ok('已保存'))"],
  ['a data source', "this.reloadData('saving')"],
])('saves once on a double tap, even if the response to %s arrives between the taps', async (_, code) => {
  request.mockResolvedValue({ status: 200, data: {} });
  const didRequest = "function() { this.custom.ok('已保存') }";
  const options = { url: 'https://a.example/save', method: 'POST', manual: true, didRequest };
  await show(
    page([node('Button', { value: '保存', onClick: { events: [{ name: 'save' }] } })], {
      dataSource: { list: [{ type: 'http', name: 'saving', options }] },
      actions: { init: `exports.save = function() { ${code} };` },
    }),
  );
  const settle = () => act(() => new Promise(resolve => setTimeout(resolve)));
  const tap = () => fireEvent.click(screen.getByRole('button'));
  // Forgets the calls made while the page opened, but keeps the response set above.
  jest.clearAllMocks();
  tap();
  // Waiting for the toast puts the second tap after the response. A lock that ends with the
  // request would let that tap through and save twice.
  await waitFor(() => expect(Toast.success).toHaveBeenCalledWith('已保存'));
  await settle();
  tap();
  // Gives a second request the time to be sent before the calls are counted.
  await settle();
  expect(request).toHaveBeenCalledTimes(1);
});

test('opens web links in the app and ignores all others', async () => {
  await show(
    page([
      node('Link', { value: '公告', jumpUrl: 'https://a.example/b' }),
      node('Link', { value: '坏链接', jumpUrl: 'javascript:alert(1)' }),
    ]),
  );
  fireEvent.click(screen.getByText('公告'));
  fireEvent.click(screen.getByText('坏链接'));
  // Comparing the complete list of calls covers both links: the web address is passed on once, and
  // the script address causes no call.
  expect(cmdNavigation.mock.calls).toEqual([[{ action: 'OPEN_URL', data: { url: 'https://a.example/b' } }]]);
});
