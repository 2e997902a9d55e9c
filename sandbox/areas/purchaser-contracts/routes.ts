/*
 * Serves purchasing staff the contracts they may see: a filtered list, those with a disclosure
 * still to confirm, a detail view, the confirmation itself and the password check for attachments.
 * Lookups start from contracts.getPurchased for the signed-in account, so a contract outside that
 * set is treated like one that doesn't exist. Confirming writes a time into the disclosure's
 * confirmedAt under the login name, and the presentation list filters on that same entry.
 */
import type { Context } from 'hono';
import { getTimeFromNow } from '../../dates';
import { dataOnly, failure, type PageQuery, page, success } from '../../envelopes';
import { type Env, getServiceUrl, type Services } from '../../services';
import { type Contract, findContract } from '../contracts/data';
import type { Contracts } from '../contracts/store';
import { type ExecutedAmounts, getAttachments, getContractDetail, statusList } from './detail';

const APP = '/web/purchaser_app/v1';

type Filter = { purchaserStatus?: string; contractNameOrNo?: string };

/** Adds the endpoints for the contracts of purchasing staff. */
export function addPurchaserContractRoutes(
  { contract: service }: Services,
  contracts: Contracts,
  getExecutedAmounts: (contract: Contract) => ExecutedAmounts,
) {
  // Takes an unknown number because the detail route passes a string from the path, while the POST
  // routes pass whatever the JSON body holds.
  const findPurchased = (c: Context<Env>, sysNo: unknown) => findContract(contracts.getPurchased(c.var.account), sysNo);

  service.get(`${APP}/status`, c => c.json(dataOnly(statusList)));

  service.post(`${APP}/contract/list`, async c => {
    const query = await c.req.json<PageQuery<Filter>>();
    // Without a name filter the text is '', which every string includes, so only the status can
    // then narrow the list. An empty status matches all contracts.
    const { purchaserStatus: status, contractNameOrNo: text = '' } = query.param ?? {};
    const found = contracts
      .getPurchased(c.var.account)
      .filter(
        contract =>
          (!status || contract.status === status) && (contract.name.includes(text) || contract.customNo.includes(text)),
      );
    return c.json(dataOnly(getPage(found, query)));
  });

  service.post(`${APP}/presentation/list`, async c => {
    const { account } = c.var;
    // Confirmation is tracked per login name, so a contract that one colleague has confirmed still
    // waits for the others.
    const waiting = contracts
      .getPurchased(account)
      .filter(({ disclosure }) => disclosure && !disclosure.confirmedAt[account.loginName]);
    return c.json(dataOnly(getPage(waiting, await c.req.json())));
  });

  service.get(`${APP}/detail/:sysNo`, c => {
    const contract = findPurchased(c, c.req.param('sysNo'));
    if (!contract) return c.json(failure('合同不存在或没有查看权限'));
    return c.json(
      dataOnly(
        getContractDetail(contract, getExecutedAmounts(contract), c.var.account, path =>
          getServiceUrl(c, 'files', path),
        ),
      ),
    );
  });

  service.post(`${APP}/confirm`, async c => {
    const { presentationId, contractSysNo } = await c.req.json();
    const { loginName } = c.var.account;
    // An inaccessible contract and one without a disclosure both give undefined here and get the
    // same reply below.
    const disclosure = findPurchased(c, contractSysNo)?.disclosure;
    if (!disclosure || disclosure.id !== presentationId) return c.json({ code: 500, message: '交底不存在' });
    // Refusing a second confirmation keeps the time of the first one.
    if (disclosure.confirmedAt[loginName]) return c.json({ code: 500, message: '您已确认过该交底' });
    disclosure.confirmedAt[loginName] = getTimeFromNow(0);
    return c.json({ code: 200, message: '操作成功' });
  });

  service.post(`${APP}/contract-confirm`, async c => {
    const { sysNo, password } = await c.req.json();
    const contract = findPurchased(c, sysNo);
    if (!contract || contract.password !== password) return c.json(failure('附件密码错误'));
    return c.json(success(getAttachments(contract, path => getServiceUrl(c, 'files', path))));
  });
}

/**
 * Pages the contracts before summarising them, so only the records of the requested page are
 * converted. The other fields from page go out unchanged.
 */
function getPage(contracts: Contract[], query: PageQuery<unknown>) {
  const { records, ...rest } = page(contracts, query);
  return { ...rest, records: records.map(summarise) };
}

/**
 * Leaves out the password and the other fields that lists don't send. Correlated contracts go
 * through the same function, or their passwords would be sent along. The recursion ends only if no
 * contract is correlated with itself, directly or through others.
 */
const summarise = ({ password, disclosure, reached, correlatedList, ...contract }: Contract): object => ({
  ...contract,
  correlatedList: correlatedList.map(summarise),
});
