/*
 * Describes a page as plain data that can be sent as JSON: a tree of components, a list of data
 * sources and the source code of the page's actions. Expressions and functions are strings here,
 * and nothing in this module runs them. `createBillPage` first defines small builders that rest on
 * one another, then nests their results. Elements and data sources are tied together by name
 * alone: a source called `goods` fills what the table reads as `state.goods`. Renaming one
 * therefore means searching the strings for the other.
 */
import settings from '../../../settings/sandbox.json';
import { getDateFromToday } from '../../dates';

/**
 * The index signature admits further fields beside `props`, which the list of notes needs for its
 * `loop`. It also means that a misspelt optional field, such as `childs`, passes the type check.
 */
type Node = { id: string; component: string; props?: object; children?: Node[]; [field: string]: unknown };

/**
 * Marks a text as code to evaluate. A plain string is shown as it stands, such as the label of a
 * button, while `state('state.credit')` stands for the current value of `credit`. TypeScript can't
 * check the code inside, so a wrong name shows up when the page runs.
 */
const state = (value: string) => ({ type: 'Expression', value });
/**
 * Shared by the panels of both tabs. The names of style properties are written as in CSS, with
 * hyphens, and so need quotes.
 */
const tabStyle = { 'padding-top': '12px' };
/**
 * Keeps the first ten characters, the length of a date such as 2030-01-31, and drops what follows.
 * Negative offsets lie in the past. The calls are inside `createBillPage`, so the dates move along
 * with the day on which a page is created. Signing and submission both use -3 and so fall on the
 * same day.
 */
const day = (offset: number) => getDateFromToday(offset).slice(0, 10);

/** Path from which low-code pages load the bill that they display. */
export const billPath = '/ifs/varrick/web/bill/v1/detail';

/**
 * Returns the data source that loads a page's bill. `read` is the source code of a function that maps the response
 * data. If the request fails, the page shows the error message.
 */
export const billSource = (read: string) => ({
  type: 'http',
  name: 'bill',
  options: {
    method: 'GET',
    url: state(`props.url + "${billPath}"`),
    params: [{ key: 'bizId', value: state('props.bizId') }],
    didRequest: `answer => answer.data ? (${read})(answer.data) : { failure: answer.message }`,
    onError: '() => ({ failure: "单据加载失败，请返回后重新打开" })',
  },
});

/** Creates the page of a contract review. It contains every element that the platform's page designer offers. */
export function createBillPage(notice: string) {
  // Numbers the elements of one page and starts again with the next page, so equal pages get equal
  // IDs. Arguments are evaluated before the call, so children are numbered before their parent:
  // the first card yields `Text_1`, `Text_2`, `Link_3`, `Rectangle_4` and finally `Div_5`.
  // Inserting an element shifts the numbers of those created after it, so nothing should refer to
  // a fixed ID.
  let count = 0;
  // Leaves out `children` altogether if none are given, though an empty list would be kept. `more`
  // adds fields beside `props` and is spread last, so it could also replace the ID or the
  // component. To pass `more` without children, give `undefined` as the third argument, as the
  // list of notes does.
  const node = (component: string, props: object = {}, children?: Node[], more: object = {}): Node => ({
    id: `${component}_${++count}`,
    component,
    props,
    ...(children && { children }),
    ...more,
  });
  // Uses one name twice: `amount` becomes the field name and also the expression
  // `state.bill.amount`. The name must therefore match a key of the loaded bill, or the field
  // starts without a value, as `range` does. Two fields may share a name: the select and the
  // checkboxes for `terms` read the same list. `props` comes last, so a caller can replace any
  // default.
  const row = (component: string, label: string, name: string, props: object = {}) =>
    node(component, { label, labelPos: 'row', fieldName: name, value: state(`state.bill.${name}`), ...props });
  // Relies on `row` spreading `props` last, which lets this `labelPos` replace the one set there.
  // The caller's own props still win over both.
  const column = (component: string, label: string, name: string, props: object = {}) =>
    row(component, label, name, { labelPos: 'column', ...props });
  // Takes its children as separate arguments, so calls nest without brackets. The white background
  // sets the card off from the grey page, and the bottom margin separates it from the next one.
  const card = (...children: Node[]) =>
    node(
      'Div',
      { wrap: true, style: { 'background-color': '#fff', padding: '12px 16px', 'margin-bottom': '12px' } },
      children,
    );
  // Puts the title container inside a card, so the fields of a section lie two levels below the
  // page's own list: `Div`, then `NameContainer`, then the field.
  const section = (name: string, ...children: Node[]) =>
    card(node('NameContainer', { name, titleColor: '#36383B', titleFontWeight: 'bold' }, children));

  // Contract fields that the service doesn't return.
  const bill = {
    kind: 'material',
    method: 'open',
    terms: ['advance', 'quality'],
    attachments: true,
    signed: day(-3),
    period: [day(10), day(190)],
    category: '0101',
    area: '420100,420500',
    remark: '按月结算，货到现场验收合格后三十日内付款。',
  };

  // The list of data sources names `bill` twice: an empty object first, then the request, so that
  // `state.bill.name` has an object to read before the answer arrives. The fixed fields are pasted
  // into the mapping function as JSON, which is also valid JavaScript. The mapping strips
  // everything but digits and dots from the amount, so `1,250,000.00` becomes `1250000.00`.
  // `approvers` is marked `manual` and is named in the `onData` event of the amount field. Names
  // in other events, such as `save`, must match a function exported in `init`.
  return {
    id: 'Page',
    component: 'Page',
    props: { style: { 'background-color': '#F5F6F7' } },
    children: [
      card(
        node('Text', { value: state('state.bill.failure || state.bill.name'), style: { 'margin-bottom': '4px' } }),
        node('Rectangle', {}, [
          node('Text', {
            value: state('state.bill.amount ? "合同金额 " + this.that.money(state.bill.amount) + " 元" : ""'),
          }),
          node('Link', { value: '查看招标公告', jumpUrl: notice, style: { 'margin-left': '12px' } }),
        ]),
      ),
      section(
        '基本信息',
        row('Input', '合同名称', 'name', {
          required: true,
          allowClear: true,
          validate: [
            { type: 'notNull', isChecked: true },
            { type: 'maxLength', isChecked: true, param: 40 },
          ],
        }),
        row('InputNumber', '合同金额', 'amount', {
          required: true,
          validate: [{ type: 'minValue', isChecked: true, param: 1, tips: '合同金额至少为 1 元' }],
          onData: { events: [{ value: 'state.approvers' }] },
        }),
        row('Input', '供应商', 'supplier', { status: 'readonly' }),
        row('Select', '合同类型', 'kind', {
          options: [
            { label: '物资采购', value: 'material' },
            { label: '专业分包', value: 'subcontract' },
            { label: '设备租赁', value: 'lease' },
          ],
          onChange: { events: [{ name: 'tell', args: '"合同类型已更改"' }] },
        }),
        row('Select', '结算条款', 'terms', {
          isMultiple: true,
          options: [
            { label: '预付款', value: 'advance' },
            { label: '质保金', value: 'quality' },
            { label: '履约保证金', value: 'performance' },
          ],
        }),
        row('Cascader', '物资类别', 'category', {
          placeholder: '请选择类别',
          options: [
            {
              label: '钢材',
              value: '01',
              children: [
                { label: '螺纹钢', value: '0101' },
                { label: '线材', value: '0102' },
              ],
            },
            { label: '水泥', value: '02' },
          ],
        }),
        row('TreeSelect', '供货地区', 'area', {
          multiple: true,
          placeholder: '请选择地区',
          treeData: [
            {
              title: '湖北省',
              value: '420000',
              children: [
                { title: '武汉市', value: '420100' },
                { title: '宜昌市', value: '420500' },
              ],
            },
          ],
        }),
        row('DatePicker', '签订日期', 'signed', { enableSelect: 2 }),
        row('DateRangePicker', '履约期限', 'period'),
        row('Switch', '含附件', 'attachments'),
        column('Radio', '采购方式', 'method', {
          options: [
            { label: '公开招标', value: 'open' },
            { label: '邀请招标', value: 'invited' },
            { label: '询价', value: 'inquiry' },
          ],
        }),
        column('Checkbox', '条款确认', 'terms', {
          options: [
            { label: '预付款', value: 'advance' },
            { label: '质保金', value: 'quality' },
          ],
        }),
        row('NumberRangeInput', '价格区间', 'range'),
        column('TextArea', '备注', 'remark', { maxLength: 200 }),
      ),
      section(
        '采购清单',
        node('Table', {
          showBorder: true,
          showSerial: true,
          showSummary: true,
          showSubtitle: true,
          subtitleText: '单价含税，单位：元',
          subtitleFontSize: 12,
          data: state('state.goods'),
          pagination: { show: true, pageSize: 5 },
          columns: [
            { titleText: '名称', dataIndex: 'name', width: '110px' },
            { titleText: '规格', dataIndex: 'model', width: '90px' },
            { titleText: '数量', dataIndex: 'quantity', width: '70px' },
            {
              titleText: '单价',
              dataIndex: 'price',
              width: '90px',
              customRender: {
                compiled:
                  'function (text, row) { return React.createElement("span", { style: { color: row.price > 4500 ? "#F33808" : "#36383B" } }, Number(text).toFixed(2)) }',
              },
            },
            {
              titleText: '小计',
              dataIndex: 'sum',
              width: '110px',
              summaryText:
                'function (state) { return (state.goods || []).reduce((sum, row) => sum + row.sum, 0).toFixed(2) }',
            },
            {
              titleText: '检验报告',
              dataIndex: 'report',
              width: '90px',
              formatType: 'link',
              linkUrl: 'row => row.reportUrl',
            },
            { titleText: '成本', dataIndex: 'cost', isHidden: '() => true' },
          ],
        }),
        node('Text', {
          value: state('state.stock === undefined ? "正在查询库存…" : "库存可供 " + state.stock + " 天"'),
        }),
        node('Text', { value: state('state.credit') }),
      ),
      card(
        node('TabsContainer', {}, [
          node('Div', { wrap: true, tabName: '审批流程', tabKey: 'flow', style: tabStyle }, [
            node('ProcedureFlow', {
              current: 2,
              value: [
                { title: '经办人提交', desc: `周建国　${day(-3)}` },
                {
                  title: '部门审核',
                  desc: `李敏　${day(-2)}　同意`,
                  extra: ['请补充钢材检验报告。'],
                },
                { title: '分公司审批', desc: '王海涛　处理中' },
                { title: '归档' },
              ],
            }),
          ]),
          node('Div', { wrap: true, tabName: '附件', tabKey: 'files', style: tabStyle }, [
            node('FileAttachment', {
              baseUrl: state('props.oss + "/"'),
              dataSource: [
                { key: 'photos/site-1.jpg', filename: '现场照片.jpg' },
                { key: 'documents/tender-document.pdf', filename: '招标文件（第二版）.pdf' },
                { key: 'documents/prices.xlsx', filename: '报价表.xlsx' },
              ],
            }),
          ]),
        ]),
      ),
      section(
        '补充材料',
        node('FileUpload', {
          label: '合同扫描件',
          fieldName: 'scans',
          value: state('state.scans'),
          appName: settings.fss.appName,
          appSecret: settings.fss.appSecret,
          extension: '.jpg,.png,.pdf',
          max: 3,
          maxSize: 5 * 1024 * 1024,
          showDesc: true,
          uploadText: '添加',
        }),
      ),
      section(
        '现场情况',
        node('Container', { col: '6:6' }, [
          node('Image', {
            imgSrc: state('props.oss + "/photos/site-2.jpg"'),
            imgFit: 'cover',
            preview: true,
            borderRadius: 4,
            style: { width: '96%', height: '100px' },
          }),
          node('LinkBlock', { jumpUrl: notice }, [
            node('Text', { value: '项目位于武汉市东湖新技术开发区，主体结构施工中，计划分三批供货。' }),
          ]),
        ]),
        node('HtmlBlock', {
          value:
            '<style>p { color: red }</style><p>供货须知：<b>每批钢材须附质量证明书</b>，到货前一日通知<a href="tel:027-80000000">现场仓库</a>。</p>',
        }),
      ),
      node('Div', {}, [
        node('Text', { value: state('this.index + 1 + ". " + this.item'), style: { padding: '2px 16px' } }, undefined, {
          loop: state('state.notes'),
        }),
      ]),
      card(
        node('Button', { value: '保存', type: 'primary', shape: 'round', onClick: { events: [{ name: 'save' }] } }),
        node('Button', { value: '刷新清单', onClick: { events: [{ name: 'reload' }] } }),
        node('Button', { value: '作废', danger: true, hideBtn: state('state.bill.signed !== ""') }),
      ),
    ],
    dataSource: {
      list: [
        { type: 'variable', name: 'bill', value: '{}' },
        billSource(
          `data => ({ ...${JSON.stringify(bill)}, name: data.title, supplier: data.supplier, amount: data.amount.replace(/[^\\d.]/g, '') })`,
        ),
        { type: 'variable', name: 'scans', value: '[]' },
        { type: 'variable', name: 'notes', value: '["价格随市场每月调整", "运费由供应商承担"]' },
        {
          type: 'http',
          name: 'goods',
          options: {
            method: 'GET',
            url: state('props.url + "/low-code/goods"'),
            params: [{ key: 'bizId', value: state('props.bizId') }],
            didRequest: 'answer => answer.data.map(row => ({ ...row, sum: row.price * row.quantity }))',
          },
        },
        {
          type: 'http',
          name: 'stock',
          options: {
            method: 'POST',
            url: state('props.url + "/low-code/stock"'),
            didRequest: 'answer => answer.data.days',
          },
        },
        {
          type: 'http',
          name: 'credit',
          options: {
            method: 'GET',
            url: state('props.url + "/low-code/credit"'),
            onError: '() => "供应商信用暂时查不到"',
          },
        },
        {
          type: 'http',
          name: 'approvers',
          options: {
            method: 'GET',
            manual: true,
            url: state('props.url + "/low-code/approvers"'),
            params: [{ key: 'amount', value: state('state.bill.amount') }],
          },
        },
      ],
    },
    actions: {
      init: `exports.money = function (amount) {
  return Number(amount || 0).toLocaleString('zh-CN', { minimumFractionDigits: 2 });
};
exports.tell = function () { this.custom.warn(this.args); };
exports.reload = function () { this.reloadData('goods'); };
exports.save = function () {
  const context = this;
  this.http.post(this.props.url + '/low-code/save', this.state.bill).then(
    answer => context.custom.ok(answer.data.message),
    () => context.custom.error('保存失败'),
  );
};`,
    },
  };
}
