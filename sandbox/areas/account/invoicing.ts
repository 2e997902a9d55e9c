/*
 * Serves a company's invoicing details and lets users with the billing right change its phone
 * number. Edits live in a map made when the routes are added, so they last as long as that set of
 * routes.
 */
import { failure, success } from '../../envelopes';
import type { Services } from '../../services';

const company = '/ifs/ostrel/app/client/v1/company';

const details = {
  58001: {
    unifiedSocialCode: '91420100MA4KX58001',
    registAddress: '湖北省武汉市江夏区经济开发区大桥新区文化大道128号恒泽建材产业园3栋5层',
    billPhone: '027-87950128',
    basicAccountBank: '中国建设银行股份有限公司武汉江夏支行',
    basicAccountAccount: '4205 0157 6200 0000 0128',
  },
};

type Details = Partial<(typeof details)[58001]>;

export function addInvoicingRoutes({ ucenter }: Services) {
  // Object keys are strings at run time, while accounts carry a numeric companyId. Without Number,
  // no lookup would find its company.
  const companies = new Map<number, Details>(Object.entries(details).map(([id, own]) => [Number(id), { ...own }]));

  ucenter.get(`${company}/getInvocingInfo`, c => {
    const { companyId, companyName } = c.var.account.user;
    // A company without an entry still gets an answer, which then holds only its name.
    return c.json(success({ name: companyName, ...companies.get(companyId) }));
  });

  ucenter.post(`${company}/editBillPhone`, async c => {
    const { user, rights } = c.var.account;
    const { billPhone = '' } = await c.req.json<{ billPhone?: string }>();
    if (!(rights as string[]).includes('UCENTER_BILL_MANAGE_EDIT')) return c.json(failure('您没有修改开票信息的权限'));
    // The pattern accepts an empty string, so a user can clear the number.
    if (!/^[\d-]*$/.test(billPhone)) return c.json(failure('电话只能由数字、“-”组成'));
    // Details are stored per company, so colleagues see the change too. Spreading the old entry
    // keeps the other fields.
    companies.set(user.companyId, { ...companies.get(user.companyId), billPhone });
    return c.json(success());
  });
}
