import type { Context } from 'hono';
import { minutesFromNow } from '../../dates';
import { done, given, type PageQuery, page, refused } from '../../envelopes';
import { addressOf, type Env, type Services } from '../../services';
import { type Contract, find } from '../contracts/data';
import type { Contracts } from '../contracts/store';
import { attachmentsOf, detailOf, type Executed, statusList } from './detail';

const APP = '/web/purchaser_app/v1';

type Filter = { purchaserStatus?: string; contractNameOrNo?: string };

/** Contracts as the purchasing side sees them. */
export function addPurchaserContracts(
  { contract: service }: Services,
  contracts: Contracts,
  executedOf: (contract: Contract) => Executed,
) {
  const findFor = (c: Context<Env>, sysNo: unknown) => find(contracts.purchasedBy(c.var.account), sysNo);

  service.get(`${APP}/status`, c => c.json(given(statusList)));

  service.post(`${APP}/contract/list`, async c => {
    const query = await c.req.json<PageQuery<Filter>>();
    const { purchaserStatus: status, contractNameOrNo: text = '' } = query.param ?? {};
    const found = contracts
      .purchasedBy(c.var.account)
      .filter(
        contract =>
          (!status || contract.status === status) && (contract.name.includes(text) || contract.customNo.includes(text)),
      );
    return c.json(given(pageOf(found, query)));
  });

  service.post(`${APP}/presentation/list`, async c => {
    const { account } = c.var;
    const waiting = contracts
      .purchasedBy(account)
      .filter(({ disclosure }) => disclosure && !disclosure.confirmedAt[account.loginName]);
    return c.json(given(pageOf(waiting, await c.req.json())));
  });

  service.get(`${APP}/detail/:sysNo`, c => {
    const contract = findFor(c, c.req.param('sysNo'));
    if (!contract) return c.json(refused('合同不存在或没有查看权限'));
    return c.json(given(detailOf(contract, executedOf(contract), c.var.account, path => addressOf(c, 'files', path))));
  });

  service.post(`${APP}/confirm`, async c => {
    const { presentationId, contractSysNo } = await c.req.json();
    const { loginName } = c.var.account;
    const disclosure = findFor(c, contractSysNo)?.disclosure;
    if (!disclosure || disclosure.id !== presentationId) return c.json({ code: 500, message: '交底不存在' });
    if (disclosure.confirmedAt[loginName]) return c.json({ code: 500, message: '您已确认过该交底' });
    disclosure.confirmedAt[loginName] = minutesFromNow(0);
    return c.json({ code: 200, message: '操作成功' });
  });

  service.post(`${APP}/contract-confirm`, async c => {
    const { sysNo, password } = await c.req.json();
    const contract = findFor(c, sysNo);
    if (!contract || contract.password !== password) return c.json(refused('附件密码错误'));
    return c.json(done(attachmentsOf(contract, path => addressOf(c, 'files', path))));
  });
}

function pageOf(contracts: Contract[], query: PageQuery<unknown>) {
  const { records, ...rest } = page(contracts, query);
  return { ...rest, records: records.map(summarise) };
}

const summarise = ({ password, disclosure, reached, correlatedList, ...contract }: Contract): object => ({
  ...contract,
  correlatedList: correlatedList.map(summarise),
});
