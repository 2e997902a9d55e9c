/*
 * Supplies low-code pages that display a bill, and the data those pages load. The template
 * endpoint picks a schema by form code and returns it as text. The page then requests its bill
 * from billPath by itself, so that route has its own token check, which finds the account and
 * stores it for later handlers.
 */
import type { MiddlewareHandler } from 'hono';
import { codeFailure, failure, success } from '../../envelopes';
import { type Env, getPageUrl, type Services } from '../../services';
import type { Sessions } from '../../sessions';
import { billPath, billSource, createBillPage } from '../low-code/billPage';
import { createLargePage } from '../low-code/largePages';
import type { Approvals } from './store';

/**
 * Each name becomes part of an expression in the page, as in state.bill.score, so it has to match
 * a property of the loaded bill.
 */
type Form = { title: string; fields: [label: string, name: string][] };

/** Title and fields of the bill page for each form code. */
const forms: Record<string, Form> = {
  assessment: {
    title: '考核评价信息',
    fields: [
      ['分供方', 'supplier'],
      ['考核项目', 'project'],
      ['考核周期', 'period'],
      ['考核得分', 'score'],
      ['评价说明', 'description'],
    ],
  },
  appeal: {
    title: '申诉信息',
    fields: [
      ['申诉单位', 'supplier'],
      ['原考核得分', 'score'],
      ['申诉理由', 'description'],
    ],
  },
  plan: {
    title: '采购计划信息',
    fields: [
      ['采购计划', 'title'],
      ['计划金额', 'amount'],
      ['需求日期', 'period'],
      ['计划说明', 'description'],
    ],
  },
  award: {
    title: '定标信息',
    fields: [
      ['所属项目', 'project'],
      ['拟中标单位', 'supplier'],
      ['中标金额', 'amount'],
      ['定标理由', 'description'],
    ],
  },
};

const style = { padding: '6px 0' };

/** Creates the low-code schema of a page that loads its bill by itself. */
function createBillPageSchema({ title, fields }: Form, formCode: string) {
  // The value is either fixed text, as for labels, or an expression object that the page works out
  // from its state.
  const text = (id: string, value: unknown, color: string) => ({
    id,
    component: 'Text',
    props: { value, style: { ...style, 'font-size': '14px', 'line-height': '20px', color } },
  });
  // The page can be drawn before its bill has arrived, so the expressions test state.bill first.
  // Until then the values are empty and the failure line stays out of sight.
  return {
    id: 'Page',
    component: 'Page',
    props: {},
    dataSource: {
      list: [billSource('data => data')],
    },
    children: [
      {
        id: `${formCode}-title`,
        component: 'Text',
        props: { value: title, style: { ...style, 'font-size': '15px', 'font-weight': 'bold', color: '#31353B' } },
      },
      {
        ...text(`${formCode}-failure`, { type: 'Expression', value: 'state.bill.failure' }, '#F33808'),
        render: { type: 'Expression', value: 'Boolean(state.bill && state.bill.failure)' },
      },
      ...fields.map(([label, name]) => ({
        id: `${formCode}-${name}`,
        component: 'Container',
        props: { col: '4:8' },
        children: [
          text(`${formCode}-${name}-label`, label, '#7E8288'),
          text(
            `${formCode}-${name}-value`,
            { type: 'Expression', value: `state.bill ? state.bill.${name} : ""` },
            '#31353B',
          ),
        ],
      })),
    ],
  };
}

/** Adds the endpoint that returns the low-code page for displaying a bill. */
export function addBillTemplateRoutes({ audit }: Services) {
  audit.get('/ifs/varrick/web/admin/v1/template/detail/by/form/and/org', c => {
    const { formCode = '', orgCode } = c.req.query();
    // The contract has a page of its own, and the codes in forms share a simple layout. Other
    // codes are left to createLargePage, and if that returns nothing, the answer is a failure.
    const schema =
      formCode === 'contract'
        ? createBillPage(getPageUrl(c, '/portal.html'))
        : forms[formCode]
          ? createBillPageSchema(forms[formCode], formCode)
          : createLargePage(formCode);
    if (!schema || !orgCode) return c.json(failure('未找到该单据的模板'));
    // The schema is a JSON string within the JSON response, so the receiver has to parse itemValue
    // separately.
    return c.json(success({ formCode, orgCode, itemValue: JSON.stringify({ schema }) }));
  });
}

/**
 * Adds the endpoint from which low-code pages load their bill. These requests contain the sign-in token, but not the
 * app's other headers.
 */
export function addBillRoutes({ audit }: Services, approvals: Approvals, requireToken: MiddlewareHandler<Env>) {
  audit.get(billPath, requireToken, c => {
    // The empty object lets the destructuring work when no bill is found. Then bill is undefined,
    // and the request ends in the failure below.
    const { title, bill } = approvals.findBill(c.req.query('bizId')) ?? {};
    // A numeric amount of 1250000 becomes ¥1,250,000.00. A bill without an amount leaves this
    // undefined, and JSON drops the field.
    const amount = bill?.amount?.toLocaleString('zh-CN', { style: 'currency', currency: 'CNY' });
    // The order matters: amount comes after the spread, so that the formatted text replaces the
    // raw value.
    return c.json(bill ? success({ title, ...bill, amount }) : failure('单据不存在'));
  });
}

/**
 * Takes the sessions and returns the middleware, so the check can be made once and passed to
 * addBillRoutes.
 */
export const createTokenCheck =
  (sessions: Sessions): MiddlewareHandler<Env> =>
  async (c, next) => {
    // A missing header is looked up as an empty token.
    const account = sessions.findAccount(c.req.header('token') ?? '');
    // The code 401 is given both in the body and as the HTTP status. Returning here without
    // calling next keeps the handler from running.
    if (!account) return c.json(codeFailure('登录信息已过期，请重新登录', 401), 401);
    c.set('account', account);
    return next();
  };
