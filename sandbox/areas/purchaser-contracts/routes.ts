import type { Context } from 'hono';
import { type Account, perAccount } from '../../accounts';
import { minutesFromNow } from '../../dates';
import { codedDone, codedRefused, done, type PageQuery, page, refused } from '../../envelopes';
import { addressOf, type Env, type Services } from '../../services';
import { settleContracts } from '../approvals/contracts';
import type { Approvals } from '../approvals/store';
import { createPurchaserContracts, type PurchaserContract } from './data';
import { attachmentsOf, detailOf, statusList } from './detail';

const APP = '/web/purchaser_app/v1';

type Filter = { purchaserStatus?: string; contractNameOrNo?: string };

/** Contracts as the purchasing side sees them. */
export function addPurchaserContracts({ contract: service }: Services, approvals: Approvals) {
  const written = perAccount(({ user }) => createPurchaserContracts(user.companyName));
  const contractsOf = (account: Account) => settleContracts(written(account), approvals);
  const find = (c: Context<Env>, sysNo: unknown) =>
    withCorrelated(contractsOf(c.var.account)).find(contract => String(contract.sysNo) === String(sysNo));

  service.get(`${APP}/status`, c => c.json(done(statusList)));

  service.post(`${APP}/contract/list`, async c => {
    const query = await c.req.json<PageQuery<Filter>>();
    const { purchaserStatus: status, contractNameOrNo: text = '' } = query.param ?? {};
    const found = contractsOf(c.var.account).filter(
      contract =>
        (!status || contract.status === status) && (contract.name.includes(text) || contract.customNo.includes(text)),
    );
    return c.json(done(pageOf(found, query)));
  });

  service.post(`${APP}/presentation/list`, async c => {
    const waiting = contractsOf(c.var.account).filter(({ disclosure }) => disclosure && !disclosure.confirmedAt);
    return c.json(done(pageOf(waiting, await c.req.json())));
  });

  service.get(`${APP}/detail/:sysNo`, c => {
    const contract = find(c, c.req.param('sysNo'));
    if (!contract) return c.json(refused('合同不存在或没有查看权限'));
    return c.json(done(detailOf(contract, c.var.account, path => addressOf(c, 'files', path))));
  });

  service.post(`${APP}/confirm`, async c => {
    const { presentationId, contractSysNo } = await c.req.json();
    const disclosure = find(c, contractSysNo)?.disclosure;
    if (!disclosure || disclosure.id !== presentationId) return c.json(codedRefused('交底不存在'));
    if (disclosure.confirmedAt) return c.json(codedRefused('您已确认过该交底'));
    disclosure.confirmedAt = minutesFromNow(0);
    return c.json(codedDone(true));
  });

  service.post(`${APP}/contract-confirm`, async c => {
    const { sysNo, password } = await c.req.json();
    const contract = find(c, sysNo);
    if (!contract || contract.password !== password) return c.json(refused('附件密码错误'));
    return c.json(done(attachmentsOf(contract, path => addressOf(c, 'files', path))));
  });
}

const withCorrelated = (contracts: PurchaserContract[]): PurchaserContract[] =>
  contracts.flatMap(contract => [contract, ...withCorrelated(contract.correlatedList)]);

function pageOf(contracts: PurchaserContract[], query: PageQuery<unknown>) {
  const { records, ...rest } = page(contracts, query);
  return { ...rest, records: records.map(summarise) };
}

const summarise = ({ password, disclosure, correlatedList, ...contract }: PurchaserContract): object => ({
  ...contract,
  correlatedList: correlatedList.map(summarise),
});
