/*
 * Lets a supplier list, open, confirm and reject its contracts, and preview their files. Requests
 * start from the contracts that the store returns for the account; `summarise` and `describe`
 * convert them for the client, and an answer changes the contract object itself. The functions
 * returned at the end derive amounts, messages and to-dos from the current statuses, so they
 * follow a change of status without further bookkeeping.
 */
import type { Context } from 'hono';
import type { Account } from '../../accounts';
import { createScreenLink } from '../../commands';
import { getTimeFromNow } from '../../dates';
import { failure, type PageQuery, page, success } from '../../envelopes';
import { type Env, getServiceUrl, type Services } from '../../services';
import { setStatus } from '../../statuses';
import type { Notice, Todo } from '../messages/data';
import {
  type Contract,
  type ContractStatus,
  contractStatuses,
  findContract,
  getContractDates,
  getSignedTime,
} from './data';
import { getContractProgress } from './progress';
import type { Contracts } from './store';

const CONTRACT = '/ifs/contracts/client/web/tandrel_app/v1/contract';
const ALL = -1;

/**
 * Adds the endpoints for a supplier's contracts. Also returns their to-dos, messages and total amounts for the home
 * tab.
 */
export function addContractRoutes({ gateway }: Services, contracts: Contracts) {
  gateway.post(`${CONTRACT}/third/statusNumber`, c => {
    const own = contracts.getSupplied(c.var.account);
    // Statuses without a supplier label, such as PREPARATION, are internal to the purchaser and
    // get no entry.
    const statuses = Object.entries(contractStatuses).flatMap(([status, names]) =>
      'supplier' in names
        ? {
            status,
            statusMessage: names.supplier,
            count: own.filter(contract => contract.status === status).length,
          }
        : [],
    );
    return c.json(success([{ status: ALL, statusMessage: '全部', count: own.length }, ...statuses]));
  });

  gateway.post(`${CONTRACT}/list`, async c => {
    const query = await c.req.json<PageQuery<{ supplierStatus?: string }>>();
    const status = query.param?.supplierStatus;
    const found = contracts.getSupplied(c.var.account).filter(contract => !status || contract.status === status);
    // Paging comes first, so only the records of the requested page are converted.
    const { records, ...rest } = page(found, query);
    return c.json(success({ ...rest, records: records.map(summarise) }));
  });

  // Looks for the contract among the account's own and their supplements and changes, so these can
  // be opened by their own number as well. Any other number gets the failure.
  const createHandler = (answer: (contract: Contract) => unknown) => (c: Context<Env>) => {
    const contract = findContract(contracts.getSupplied(c.var.account), c.req.param('sysNo'));
    return c.json(contract ? success(answer(contract)) : failure('合同不存在或已撤回'));
  };
  gateway.get(`${CONTRACT}/detail/:sysNo`, createHandler(describe));
  gateway.get(`${CONTRACT}/progress/:sysNo`, createHandler(getContractProgress));

  /** Creates a handler that confirms or rejects a contract on the purchaser's request. */
  const answerRequest = (status: ContractStatus) => async (c: Context<Env>) => {
    const { comment = '' } = await c.req.json<{ comment?: string }>();
    const contract = findContract(contracts.getSupplied(c.var.account), c.req.param('sysNo'));
    // Also covers a contract that wasn't found, as its status is then undefined. Once answered, a
    // contract is no longer CONFIRMING, so a second answer fails here.
    if (contract?.status !== 'CONFIRMING') return c.json(failure('合同状态已变更，请刷新后查看'));
    // A rejection needs a reason, and spaces alone don't count. Both checks come before the first
    // change, so a refused request leaves the contract as it was.
    if (status === 'CONFIRM_REJECTION' && !comment.trim()) return c.json(failure('请填写驳回原因'));
    // An empty comment clears the note. `answeredAt` is what ends the confirmation step in
    // `getContractProgress`.
    Object.assign(contract, { note: comment || undefined, answeredAt: getTimeFromNow(0) });
    setStatus(contract, status);
    return c.json(success(true));
  };
  gateway.post(`${CONTRACT}/confirmed/:sysNo`, answerRequest('CONFIRMED'));
  gateway.post(`${CONTRACT}/reject/:sysNo`, answerRequest('CONFIRM_REJECTION'));

  gateway.post(`${CONTRACT}/file/preview`, async c => {
    const { filePath, source } = await c.req.json<{ filePath?: string; source?: string }>();
    if (!filePath || !source) return c.json(failure('缺少参数 filePath 或 source'));
    // Only the paths listed in `papers` can be previewed, so a new attachment has to be added
    // there too.
    if (!Object.values(papers).includes(filePath)) return c.json(failure('文件不存在或已过期'));
    // The address carries an expiry time ten minutes from now, in milliseconds.
    return c.json(success(getServiceUrl(c, 'files', `/${filePath}?expires=${Date.now() + 600_000}`)));
  });

  return {
    getFigures(account: Account) {
      // `unsigned` is a part of `agreed`, not an addition to it. Contracts of 120 in CONFIRMED, 30
      // in SIGNING and 50 in ARCHIVED give 200 agreed and 150 unsigned, in units of 10,000 yuan.
      const agreed = contracts.getSupplied(account).filter(({ status }) => !withoutAgreement.includes(status));
      const unsigned = agreed.filter(({ status }) => status === 'CONFIRMED' || status === 'SIGNING');
      return { agreed: sumAmounts(agreed), unsigned: sumAmounts(unsigned) };
    },
    getMessages: (account: Account) => contracts.getSupplied(account).flatMap(createMessages),
    // Each contract yields a to-do, including those already answered, which are marked as done.
    getTodos: (account: Account) => contracts.getSupplied(account).map(createTodo),
  };
}

/**
 * Terminated contracts are not listed, so their amounts still count as agreed.
 */
const withoutAgreement: ContractStatus[] = ['CONFIRMING', 'CONFIRM_REJECTION', 'ABOLISHED'];
/**
 * A contract without an amount adds 0, where undefined would turn the sum into NaN.
 */
const sumAmounts = (contracts: Contract[]) => contracts.reduce((sum, { amount = 0 }) => sum + amount, 0);

const papers = { contract: 'documents/contract.pdf', prices: 'documents/prices.xlsx' };

const linkTo = (sysNo: number) =>
  createScreenLink('ContractMiniApp', { screen: 'MConDetailsScreen', params: { sysNo } });

function createMessages(contract: Contract): Notice[] {
  const { sysNo, customNo, partyAName, status } = contract;
  // The message exists only while the contract has this status and disappears when it moves on,
  // for example to ARCHIVED.
  if (status !== 'SIGNATURE_COMPLETED') return [];
  return [
    {
      id: sysNo,
      appCode: 'CONTRACT',
      title: '合同已生效',
      content: `与${partyAName}签订的采购合同（${customNo}）已完成双方盖章，合同正式生效。`,
      date: getSignedTime(contract),
      buttonTips: '查看合同',
      appUrl: linkTo(sysNo),
    },
  ];
}

function createTodo({ sysNo, customNo, partyAName, status, askedAt }: Contract): Todo {
  return {
    id: 700_000 + sysNo,
    appCode: 'CONTRACT',
    title: '合同待确认',
    content: `${partyAName}发起了采购合同（${customNo}），请核对品名、单价和付款条件后确认。`,
    buttonTips: status === 'CONFIRMING' ? '去确认' : '查看合同',
    appUrl: linkTo(sysNo),
    date: askedAt,
    status: status === 'CONFIRMING' ? 'TODO' : 'DONE',
  };
}

/**
 * Keeps the password, the disclosure and the status history from the client, and does so for
 * correlated contracts too by calling itself. Because of this recursion TypeScript needs the
 * explicit return type.
 */
const summarise = ({ status, reached, password, disclosure, correlatedList, ...contract }: Contract): object => ({
  ...contract,
  supplierStatus: status,
  correlatedList: correlatedList.map(summarise),
});

function describe(contract: Contract) {
  const { status, projectName } = contract;
  // True from SIGNATURE_COMPLETED on, including the termination statuses. ABOLISHED has only one
  // passed step, so its paper stays in the pending list.
  const isSigned = contractStatuses[status].passed > 1;
  const signatureNo = `QZ${contract.sysNo}`;
  const paper = { fileName: `${contract.customNo}采购合同.pdf`, ossUrl: papers.contract };
  // `status` is added again because `summarise` sends it only as `supplierStatus`. The prefix
  // TERMINAT matches both TERMINATING and TERMINATED, so contract 1234 gets the termination number
  // QZ1234-J in either, but the termination agreement is attached only in TERMINATED.
  return {
    ...summarise(contract),
    ...getContractDates(contract),
    status,
    projectList: [{ projectName }],
    originalContractSignatureNo: signatureNo,
    terminatedContractSignatureNo: status.startsWith('TERMINAT') ? `${signatureNo}-J` : null,
    pendingSignAttachmentList: isSigned ? [] : [paper],
    signedAttachmentList: isSigned ? [{ ...paper, fileName: `${contract.customNo}采购合同（双方盖章）.pdf` }] : [],
    terminatedAttachmentList: status === 'TERMINATED' ? [{ ...paper, fileName: '合同解除协议.pdf' }] : [],
    otherAttachmentList: [{ fileName: '供货清单及单价明细.xlsx', ossUrl: papers.prices }],
    bexmontAuthInfos: [],
  };
}
