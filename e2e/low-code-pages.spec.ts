/*
 * Checks bills and pages that the app builds from a JSON description containing components, data
 * sources, expressions and code. One helper creates the link to a bill, and another replaces the
 * description that the service returns, packed as a JSON string, so tests can supply small pages
 * of their own. Tests without such a replacement use the sandbox's contract form. Opening a link
 * puts a bill on top of the current screen, so several can be open at once and the back key
 * reveals the one below. Requests recorded by the sandbox show what was really saved.
 */
import { createScreenLink } from '../sandbox/commands';
import settings from '../settings/sandbox.json';
import { expect, test } from './app';

/**
 * The bill's ID travels as a JSON string inside the parameters, and appears as `bizId` in the
 * address of the detail request, which is how tests tell two bills apart.
 */
const openBill = (bizId: string) =>
  createScreenLink('AuditCenterMiniApp', {
    screen: 'ApprovalBillDetailScreen',
    params: { formCode: 'contract', orgCode: '00010003', customProps: JSON.stringify({ bizId }) },
  });

/** Creates the response override that displays all bills with the given page. */
const templateWith = (schema: object) => ({
  path: '/ifs/varrick/web/admin/v1/template/detail/by/form/and/org',
  body: { success: true, code: 200, data: { formCode: 'contract', itemValue: JSON.stringify({ schema }) } },
});

test('ignores the late response for another bill, and validates and saves changes', async ({ app, page, sandbox }) => {
  // The pause covers one request, so the first bill hangs while the second loads normally.
  await sandbox.pauseResponse({ path: '/ifs/varrick/web/bill/v1/detail', times: 1 });
  await app.open({ as: 'buyer' });
  // Both waits are registered before the link opens, so that neither event can be missed. Waiting
  // for the request also ensures that the first bill, not the second, uses up the pause.
  const lateResponse = page.waitForResponse(/bizId=520016/);
  const billRequest = page.waitForRequest(/bizId=520016/);
  await app.phone('link', openBill('520016'));
  await billRequest;
  // Fields can only be filled in after the bill has loaded. Saving earlier would delete all other values.
  await expect(page.getByText('努力加载中...')).toBeVisible();
  await app.phone('link', openBill('520025'));

  // The first bill stays open below the second one.
  const shown = (text: string | RegExp) => page.getByText(text, { exact: true });
  const name = page.getByRole('textbox', { name: '合同名称' });
  await expect(name).toHaveValue(/合同$/);
  // The name is remembered before the first bill's answer is released. If that answer reached the
  // wrong form, the comparison afterwards would fail.
  const second = await name.inputValue();
  await sandbox.resumeResponses();
  await lateResponse;
  await expect(shown('库存可供 45 天')).toBeVisible();
  await expect(name).toHaveValue(second);

  await name.fill('');
  await expect(shown('合同名称是必填的')).toBeVisible();
  await name.fill('钢材采购补充合同');
  await expect(shown('合同名称是必填的')).toBeHidden();
  await page.getByRole('textbox', { name: '合同金额' }).fill('2500000');
  await expect(shown('合同金额 2,500,000.00 元')).toBeVisible();
  // The select field is found by its current value, and choosing another one has to run the page's
  // own change handler, which shows the message.
  await page.getByRole('button', { name: '物资采购' }).click();
  await shown('设备租赁').click();
  await expect(shown('合同类型已更改')).toBeVisible();
  await page.getByRole('radio', { name: '询价' }).click();

  // The pattern matches the names of the materials by their beginnings, which leaves out headings
  // and totals. Five rows on the first page and two on the second make seven.
  const rows = shown(/^(HRB|Q\d|DN)/);
  await expect(rows).toHaveCount(5);
  await page.getByRole('button', { name: '下一页' }).click();
  await expect(rows).toHaveText(['DN100', 'Q355B 20']);
  await expect(shown('7')).toBeVisible();
  await expect(shown('总计')).toBeVisible();
  // The sum only has to exist in the page, because it may lie outside the visible part of the
  // table.
  await expect(shown('2644330.00')).toBeAttached();

  await page.getByRole('button', { name: '保存' }).click();
  await expect(shown('已保存')).toBeVisible();
  const [saved] = await sandbox.getRequests('/low-code/save');
  // Choices are saved as codes rather than labels, so 设备租赁 becomes `lease` and 询价 becomes
  // `inquiry`. The amount stays the text that was typed, without the separators shown on the page.
  expect(saved.body).toMatchObject({ name: '钢材采购补充合同', amount: '2500000', kind: 'lease', method: 'inquiry' });
  // A second change and save show that the form stays usable after the first one.
  await name.fill('钢材采购补充合同（二）');
  await page.getByRole('button', { name: '保存' }).click();
  await expect.poll(() => sandbox.getRequests('/low-code/save')).toHaveLength(2);

  await app.phone('back');
  // The first bill's name must end in 合同 without starting with the text typed into the second.
  // Together with the next check, this proves that neither edits nor loaded values crossed over.
  await expect(name).toHaveValue(/^(?!钢材采购补充).+合同$/);
  await expect(name).not.toHaveValue(second);
});

test('saves a bill only once, and completes the request if the user leaves', async ({ app, page, sandbox }) => {
  await app.open({ as: 'buyer' });
  await app.phone('link', openBill('520016'));
  const contract = page.getByRole('textbox', { name: '合同名称' });
  await contract.fill('钢材采购补充合同');
  // Holding the answer back keeps the save in progress during the double click and both presses of
  // the back key.
  await sandbox.pauseResponse({ path: '/low-code/save' });
  const saved = page.waitForResponse(/low-code\/save/);
  const save = page.getByRole('button', { name: '保存' });
  await save.dblclick();
  await expect(save).toBeDisabled();
  expect(await sandbox.getRequests('/low-code/save')).toHaveLength(1);
  // The first press of the back key keeps the form open, in case saving fails. The second one closes it.
  await app.phone('back');
  await expect(contract).toHaveValue('钢材采购补充合同');
  await app.phone('back');
  await expect(contract).toBeHidden();
  await sandbox.resumeResponses();
  // A request cancelled together with its screen would get no response, and this wait would time
  // out.
  expect((await saved).ok()).toBe(true);
  const [{ body }] = await sandbox.getRequests('/low-code/save');
  expect(body).toMatchObject({ name: '钢材采购补充合同' });
});

test('shows why a bill failed to load, and loads it on retry', async ({ app, page, sandbox }) => {
  const path = '/ifs/varrick/web/bill/v1/detail';
  await app.open({ as: 'buyer' });
  const name = page.getByRole('textbox', { name: '合同名称' });
  // A failed HTTP status gets a general text, while a refusal inside a successful response shows
  // the service's own message. The constant assertion keeps each entry a pair of answer and text.
  const failures = [
    [{ status: 500, body: {} }, '数据加载失败'],
    [{ body: { success: false, message: '暂无权限查看' } }, '暂无权限查看'],
  ] as const;
  for (const [answer, text] of failures) {
    await sandbox.overrideResponse({ path, ...answer });
    await app.phone('link', openBill('520016'));
    await expect(page.getByText(text)).toBeVisible();
    await expect(name).toHaveCount(0);
    // The override has no limit, so the retry would fail again if it were not removed first.
    await sandbox.clearOverrides();
    await page.getByRole('button', { name: '重试一下' }).click();
    await expect(name).toHaveValue(/合同$/);
    // Closing the bill makes the next round start with a new screen instead of the form that has
    // just loaded.
    await app.phone('back');
  }
});

test('fills in, validates and reads a page from the screen around it', async ({ app, page }) => {
  await app.open({ as: 'buyer' });
  await app.phone('link', createScreenLink('AuditCenterMiniApp', { screen: 'LowCodeTest' }));
  const read = page.getByRole('button', { name: '校验并读取' });
  await expect(page.getByText('武汉光谷科创中心项目螺纹钢采购合同')).toBeVisible();
  // The page starts without an amount, so the first attempt must stop at validation. Once the
  // field is filled in, the surrounding screen receives the value as text, not as a number.
  await read.click();
  await expect(page.getByText('合同金额是必填的')).toBeVisible();
  await page.getByRole('textbox', { name: '合同金额' }).fill('3860000');
  await read.click();
  await expect(page.getByText('"value": "3860000"')).toBeVisible();
});

test('reloads the code of the bill viewer after an error, and shows a message for empty bills', async ({
  app,
  page,
  sandbox,
}) => {
  await app.open({ as: 'buyer' });
  // Opening the list first loads the code of the surrounding screens. Blocking scripts after that
  // hits what the bill viewer still has to fetch.
  await app.phone('link', createScreenLink('AuditCenterMiniApp', { screen: 'ApprovalListScreen' }));
  await expect(page.getByText('审批流程名称').first()).toBeVisible();
  await page.route('**/*.js', route => route.abort());
  await app.phone('link', openBill('520016'));
  await expect(page.getByText('网络错误')).toBeVisible();
  // Scripts have to be allowed again before the retry, which must request the missing code anew
  // instead of repeating the stored error.
  await page.unroute('**/*.js');
  await page.getByRole('button', { name: '重试一下' }).click();
  await expect(page.getByRole('textbox', { name: '合同名称' })).toBeVisible();

  const template = '/ifs/varrick/web/admin/v1/template/detail/by/form/and/org';
  // The first answer has a template without content, the second no template at all. Both have to
  // end in the same message rather than an error.
  for (const data of [{ formCode: 'contract' }, null]) {
    // In the first round this closes the contract opened above, and in the second the empty bill
    // of the previous round.
    await app.phone('back');
    await sandbox.overrideResponse({ path: template, body: { success: true, data } });
    await app.phone('link', openBill('520025'));
    await expect(page.getByText('暂无单据内容')).toBeVisible();
  }
});

/**
 * Marks a text as code to evaluate. A plain string, such as a label, is shown as it is.
 */
const expression = (value: string) => ({ type: 'Expression', value });

/**
 * Months count from zero, so `new Date(2026, 1, 9)` is 9 February and the page's own `Format`
 * gives 2026年02月09日. The total of 17 and 25 is 42. Its expression also sets state with a new array
 * at each evaluation, so the viewer must not render in an endless loop. The empty bill has no
 * `constructor` of its own but inherits one, and the field bound to that name still has to accept
 * text. After loading, the page changes date settings, built-in functions and timers, and starts a
 * message that repeats every second.
 */
const helpfulPage = {
  id: 'Page',
  component: 'Page',
  children: [
    { id: 'day', component: 'Text', props: { value: expression('new Date(2026, 1, 9).Format("yyyy年MM月dd日")') } },
    {
      id: 'sum',
      component: 'Text',
      props: {
        value: expression(
          '(sum => (this.setState({ sum, list: [sum] }), "合计 " + sum))(state.rows.reduce((sum, row) => sum + row.n, 0))',
        ),
      },
    },
    {
      id: 'contractor',
      component: 'Input',
      props: { label: '施工单位', labelPos: 'row', value: expression('state.bill.constructor') },
    },
    {
      id: 'table',
      component: 'Table',
      props: {
        data: expression('state.rows'),
        columns: [{ titleText: '数量', dataIndex: 'n', render: 'text => text' }],
      },
    },
  ],
  dataSource: {
    list: [
      { type: 'variable', name: 'rows', value: '[{ n: 17 }, { n: 25 }]' },
      { type: 'variable', name: 'bill', value: '{}' },
    ],
  },
  actions: {
    init: `Date.prototype.Format = function(text) {
        const parts = { 'M+': this.getMonth() + 1, 'd+': this.getDate() };
        if (/(y+)/.test(text)) text = text.replace(RegExp.$1, this.getFullYear());
        for (const part in parts)
          if (new RegExp('(' + part + ')').test(text)) text = text.replace(RegExp.$1, ('0' + parts[part]).slice(-2));
        return text;
      };
      exports.didMount = function() {
        const date = this.require('dayjs');
        const shared = date().locale('__proto__').get('$locale');
        if (shared) shared.formats = shared.weekdays = '99';
        date().locale('en-x').get('$utilss').s = () => '99';
        [].push.call(Math, 'a');
        Math.floor = Object.keys = JSON.stringify = () => 99;
        for (let id = 0; id < 100000; id++) clearTimeout(id);
        setInterval(() => this.custom.ok('还在运行'), 1000);
      };`,
  },
};

test('runs helpers that a page defines, and isolates its changes to built-in objects and dates', async ({
  app,
  page,
  sandbox,
}) => {
  await app.open({ as: 'buyer' });
  // The list shows dates formatted by the app itself. It is opened before the bill so that the
  // same format can be checked again after the page has changed its date library.
  await app.phone('link', createScreenLink('AuditCenterMiniApp', { screen: 'ApprovalListScreen' }));
  const times = page.getByText(/^20\d\d\.\d\d\.\d\d \d\d:\d\d$/);
  await expect(times.first()).toBeVisible();

  await sandbox.overrideResponse(templateWith(helpfulPage));
  await app.phone('link', openBill('520016'));
  const shown = (text: string) => page.getByText(text, { exact: true });
  await expect(shown('2026年02月09日')).toBeVisible();
  await expect(shown('合计 42')).toBeVisible();
  await expect(shown('25')).toBeVisible();
  const contractor = page.getByRole('textbox', { name: '施工单位' });
  await contractor.fill('中建三局');
  await expect(contractor).toHaveValue('中建三局');
  // The page clears timers with IDs from 0 to 99,999 before it starts its own, and this message
  // shows that the new one runs.
  await expect(shown('还在运行')).toBeVisible();

  await app.phone('back');
  // The repeating timer belongs to the page, so it must end when the bill closes.
  await expect(shown('还在运行')).toBeHidden();
  // Switching tabs makes the list render again, so correct times here mean that the app's own date
  // formatting and built-in functions were not affected.
  await page.getByRole('tab', { name: '已发起' }).click();
  await expect(times.first()).toBeVisible();
});

/**
 * Describes a GET request whose result is stored in the state under the given name. The address is
 * evaluated in the page, which puts its `url` property before the path, and `didRequest` is code
 * that picks the useful part of the answer.
 */
const source = (name: string, path: string, didRequest: string) => ({
  type: 'http',
  name,
  options: { method: 'GET', url: expression(`props.url + "${path}"`), didRequest },
});

/**
 * One source fills the record, the other just the choices of the select field. The page is usable
 * without the choices, but an empty record could be mistaken for real values, which is why the two
 * failures are treated differently.
 */
const loadedPage = {
  id: 'Page',
  component: 'Page',
  children: [
    { id: 'name', component: 'Input', props: { label: '名称', labelPos: 'row', value: expression('state.bill.name') } },
    {
      id: 'kind',
      component: 'Select',
      props: {
        label: '类型',
        labelPos: 'row',
        value: expression('state.bill.kind'),
        options: expression('state.kinds'),
      },
    },
  ],
  dataSource: {
    list: [
      source('bill', '/low-code/bill', 'answer => answer.data'),
      source('kinds', '/low-code/kinds', 'answer => answer.data'),
    ],
  },
};

test('hides the form if its record fails to load, but not if only the options are missing', async ({
  app,
  page,
  sandbox,
}) => {
  await sandbox.overrideResponse(templateWith(loadedPage));
  // This failure has no limit, so the options are still missing after the retry and the form has
  // to appear without them.
  await sandbox.overrideResponse({ path: '/low-code/kinds', status: 500 });
  await sandbox.overrideResponse({ path: '/low-code/bill', body: { data: { name: '钢材采购合同' } } });
  // The later override for a path is used first. It answers one request with an error, and the
  // retry then gets the record set above.
  await sandbox.overrideResponse({ path: '/low-code/bill', status: 500, times: 1 });
  await app.open({ as: 'buyer' });
  await app.phone('link', openBill('520016'));
  await expect(page.getByText('数据加载失败')).toBeVisible();
  await expect(page.getByRole('textbox')).toHaveCount(0);
  await page.getByRole('button', { name: '重试一下' }).click();
  await expect(page.getByRole('textbox', { name: '名称' })).toHaveValue('钢材采购合同');

  // 404 means that the record does not exist yet.
  await sandbox.overrideResponse({ path: '/low-code/bill', status: 404 });
  // The new bill opens on top of the first, so the empty field shows a new form and not the record
  // that was loaded before.
  await app.phone('link', openBill('520025'));
  await expect(page.getByRole('textbox', { name: '名称' })).toHaveValue('');
});

test('shows the loaded data of a read-only bill while other data is still loading', async ({ app, page, sandbox }) => {
  // Both fields become read-only, so there is no input that could overwrite values still on their
  // way. The viewer may then show the name without waiting for the options.
  const [name, kind] = loadedPage.children.map(field => ({ ...field, props: { ...field.props, status: 'readonly' } }));
  await sandbox.overrideResponse(templateWith({ ...loadedPage, children: [name, kind] }));
  await sandbox.overrideResponse({ path: '/low-code/bill', body: { data: { name: '钢材采购合同' } } });
  // The answer is both delayed and an error. The name has to be visible during the wait and must
  // remain after the failure.
  await sandbox.pauseResponse({ path: '/low-code/kinds', status: 403 });
  await app.open({ as: 'buyer' });
  await app.phone('link', openBill('520016'));
  await expect(page.getByText('钢材采购合同')).toBeVisible();
  await sandbox.resumeResponses();
  await expect(page.getByText('钢材采购合同')).toBeVisible();
});

/**
 * Here the page's code does the loading, and no data source tells the viewer what to wait for. The
 * second request needs the result of the first, so the bill reaches the state after two steps. In
 * `answer.data.data`, the first part is the response body and the second the field inside it.
 */
const startingPage = {
  ...loadedPage,
  dataSource: undefined,
  actions: {
    init: `exports.didMount = async function() {
      const { data } = await this.http.get(this.props.url + '/low-code/kinds');
      const answer = await this.http.get(this.props.url + '/low-code/bill', { params: { kind: data.data } });
      this.setState({ bill: answer.data.data });
    }`,
  },
};

test("waits for a bill that the page's own code loads, and reloads it after an error", async ({
  app,
  page,
  sandbox,
}) => {
  await sandbox.overrideResponse(templateWith(startingPage));
  await sandbox.overrideResponse({ path: '/low-code/kinds', body: { data: 1 } });
  await sandbox.overrideResponse({ path: '/low-code/bill', body: { data: { name: '钢材采购合同' } } });
  // This override is used before the successful one for the same path, so the first attempt fails
  // after the pause and the retry succeeds.
  await sandbox.pauseResponse({ path: '/low-code/bill', status: 403, times: 1 });
  await app.open({ as: 'buyer' });
  const billRequest = page.waitForRequest(/low-code\/bill/);
  await app.phone('link', openBill('520016'));
  // By now the first request is complete and the second is pending. The loading text must still be
  // there, although nothing was being requested for a moment in between.
  await billRequest;
  await expect(page.getByText('努力加载中...')).toBeVisible();
  await sandbox.resumeResponses();
  await expect(page.getByText('数据加载失败')).toBeVisible();
  // The retry has to run the page's start code again from the beginning, because that code is the
  // only thing that loads the bill.
  await page.getByRole('button', { name: '重试一下' }).click();
  await expect(page.getByRole('textbox', { name: '名称' })).toHaveValue('钢材采购合同');
});

/**
 * The total is 17 + 25 = 42 at first. The check adds 8, which makes 50, and then counts down from
 * 0, so `row < 3` stays true and the loop does not end by itself. Each round also calls another
 * function of the page, so the limit has to cover nested calls.
 */
const endlessPage = {
  id: 'Page',
  component: 'Page',
  children: [
    { id: 'total', component: 'Text', props: { value: expression('"合计 " + this.that.add(state.rows)') } },
    { id: 'note', component: 'Input', props: { label: '备注', labelPos: 'row' } },
    { id: 'count', component: 'Button', props: { value: '核对', onClick: { events: [{ name: 'check' }] } } },
  ],
  dataSource: { list: [{ type: 'variable', name: 'rows', value: '[17, 25]' }] },
  actions: {
    init: `exports.add = rows => rows.reduce((sum, row) => sum + row, 0);
      exports.check = function() {
        this.setState({ rows: [17, 25, 8] });
        for (let row = 0; row < 3; row--) this.that.add([row]);
      };`,
  },
};

test('stops endless page code with a message, and keeps the bill usable', async ({ app, page, sandbox }) => {
  await app.open({ as: 'buyer' });
  await sandbox.overrideResponse(templateWith(endlessPage));
  await app.phone('link', openBill('520016'));
  await expect(page.getByText('合计 42')).toBeVisible();
  await page.getByRole('button', { name: '核对' }).click();
  await expect(page.getByText('页面运行时间过长，部分操作已停止')).toBeVisible();
  // The new rows were set before the loop began. Stopping the handler must not discard that change
  // or prevent the page from rendering it.
  await expect(page.getByText('合计 50')).toBeVisible();
  const note = page.getByRole('textbox', { name: '备注' });
  // The page has to keep reacting to input after its code was stopped, so that the user does not
  // lose the bill.
  await note.fill('已核对');
  await expect(note).toHaveValue('已核对');
});

/**
 * The loop creates one block per row, and the condition gives an upload field to 乙 alone. Uploaded
 * files are stored in the row under `files`, and the last text joins each name with its file
 * names, so the test can see which row owns a file. Deleting goes by the row's index, which shifts
 * the rows after it. Saving first asks for the approvers and sends the rows only after that
 * answer.
 */
const filesPage = {
  id: 'Page',
  component: 'Page',
  children: [
    {
      id: 'row',
      component: 'Div',
      loop: expression('state.rows'),
      children: [
        {
          id: 'remove',
          component: 'Button',
          props: { value: expression('"删除" + this.item.name'), onClick: { events: [{ name: 'remove' }] } },
        },
        {
          id: 'files',
          component: 'FileUpload',
          render: expression('this.item.name === "乙"'),
          props: { ...settings.fss, fieldName: 'files', extension: '.jpg,.png,.pdf' },
        },
      ],
    },
    {
      id: 'save',
      component: 'Button',
      props: { value: '保存', onClick: { events: [{ name: 'save' }] } },
    },
    {
      id: 'stored',
      component: 'Text',
      props: { value: expression('state.rows.map(({ name, files = [] }) => name + files.map(file => file.filename))') },
    },
  ],
  dataSource: { list: [{ type: 'variable', name: 'rows', value: '[{ name: "甲" }, { name: "乙" }, { name: "丙" }]' }] },
  actions: {
    init: `exports.remove = function() {
      this.setState({ rows: this.state.rows.filter((_, index) => index !== this.index) });
    };
    exports.save = async function() {
      const { http, props, state, custom } = this;
      try {
        await http.get(props.url + '/low-code/approvers');
        await http.post(props.url + '/low-code/save', { name: '合同', rows: state.rows });
        custom.ok('已保存');
      } catch {
        custom.error('保存失败');
      }
    };`,
  },
};

test('accepts only allowed file types, and keeps the files of a row when another one is deleted', async ({
  app,
  page,
  sandbox,
}) => {
  await app.open({ as: 'buyer' });
  await sandbox.overrideResponse(templateWith(filesPage));
  await app.phone('link', openBill('520016'));
  // The field allows .jpg, .png and .pdf, so the spreadsheet must be refused.
  await app.attachFile('documents/prices.xlsx');
  await expect(page.getByText('不支持该类型的文件')).toBeVisible();
  // The pause leaves the document uploading while the test tries to save and then deletes a row.
  await sandbox.pauseResponse({ path: '/uploadHandler.fss' });
  await app.attachFile('documents/tender-document.pdf');
  // Saving now would send the row without its file, so the viewer has to stop it with a message.
  await page.getByRole('button', { name: '保存' }).click();
  await expect(page.getByText('附件上传中，请稍后重试。')).toBeVisible();
  // The upload began when 乙 was the second row, and deleting 甲 makes it the first. The file must
  // follow the row, not the old index. The second click of the double click must not delete the
  // row that moves up.
  await page.getByRole('button', { name: '删除甲' }).dblclick();
  await sandbox.resumeResponses();
  await expect(page.getByText('["乙tender-document.pdf","丙"]')).toBeVisible();
  // Holding the approvers back stops the handler before it sends anything, which leaves time for
  // the second click to start another save.
  await sandbox.pauseResponse({ path: '/low-code/approvers' });
  const save = page.getByRole('button', { name: '保存' });
  // The message about the unfinished upload has to disappear first, so that it is not confused
  // with the result of the next attempt.
  await expect(page.getByText('附件上传中，请稍后重试。')).toBeHidden();
  await save.dblclick();
  // The button must stay disabled until the page's asynchronous handler has finished, not just
  // until its first request is sent.
  await expect(save).toBeDisabled();
  await sandbox.resumeResponses();
  await expect(page.getByText('已保存')).toBeVisible();
  const saved = await sandbox.getRequests('/low-code/save');
  // Comparing with a list of one entry proves that the double click saved the bill once.
  expect(saved.map(({ body }) => body)).toEqual([expect.objectContaining({ name: '合同' })]);
});
