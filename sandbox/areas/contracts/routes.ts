import type { Context } from 'hono';
import type { Account } from '../../accounts';
import { openScreen } from '../../commands';
import { minutesFromNow } from '../../dates';
import { done, type PageQuery, page, refused } from '../../envelopes';
import { moveTo } from '../../moves';
import { addressOf, type Env, type Services } from '../../services';
import type { Notice, Todo } from '../messages/data';
import { type Contract, type ContractStatus, contractStatuses, find, signedAt, termsOf } from './data';
import { progressOf } from './progress';
import type { Contracts } from './store';

const CONTRACT = '/ifs/contracts/client/web/tandrel_app/v1/contract';
const ALL = -1;

/** The contracts of a supplier. What it has to confirm is among its to-dos, what it has agreed upon in its figures. */
export function addContracts({ gateway }: Services, contracts: Contracts) {
  gateway.post(`${CONTRACT}/third/statusNumber`, c => {
    const own = contracts.suppliedBy(c.var.account);
    const statuses = Object.entries(contractStatuses).flatMap(([status, names]) =>
      'supplier' in names
        ? {
            status,
            statusMessage: names.supplier,
            count: own.filter(contract => contract.status === status).length,
          }
        : [],
    );
    return c.json(done([{ status: ALL, statusMessage: '全部', count: own.length }, ...statuses]));
  });

  gateway.post(`${CONTRACT}/list`, async c => {
    const query = await c.req.json<PageQuery<{ supplierStatus?: string }>>();
    const status = query.param?.supplierStatus;
    const found = contracts.suppliedBy(c.var.account).filter(contract => !status || contract.status === status);
    const { records, ...rest } = page(found, query);
    return c.json(done({ ...rest, records: records.map(summarise) }));
  });

  const answerWith = (answer: (contract: Contract) => unknown) => (c: Context<Env>) => {
    const contract = find(contracts.suppliedBy(c.var.account), c.req.param('sysNo'));
    return c.json(contract ? done(answer(contract)) : refused('合同不存在或已撤回'));
  };
  gateway.get(`${CONTRACT}/detail/:sysNo`, answerWith(describe));
  gateway.get(`${CONTRACT}/progress/:sysNo`, answerWith(progressOf));

  /** Answers the purchaser's request for confirmation. */
  const settle = (status: ContractStatus) => async (c: Context<Env>) => {
    const { comment = '' } = await c.req.json<{ comment?: string }>();
    const contract = find(contracts.suppliedBy(c.var.account), c.req.param('sysNo'));
    if (contract?.status !== 'CONFIRMING') return c.json(refused('合同状态已变更，请刷新后查看'));
    if (status === 'CONFIRM_REJECTION' && !comment.trim()) return c.json(refused('请填写驳回原因'));
    Object.assign(contract, { note: comment || undefined, answeredAt: minutesFromNow(0) });
    moveTo(contract, status);
    return c.json(done(true));
  };
  gateway.post(`${CONTRACT}/confirmed/:sysNo`, settle('CONFIRMED'));
  gateway.post(`${CONTRACT}/reject/:sysNo`, settle('CONFIRM_REJECTION'));

  gateway.post(`${CONTRACT}/file/preview`, async c => {
    const { filePath, source } = await c.req.json<{ filePath?: string; source?: string }>();
    if (!filePath || !source) return c.json(refused('缺少参数 filePath 或 source'));
    if (!Object.values(papers).includes(filePath)) return c.json(refused('文件不存在或已过期'));
    return c.json(done(addressOf(c, 'files', `/${filePath}?expires=${Date.now() + 600_000}`)));
  });

  return {
    figuresOf(account: Account) {
      const agreed = contracts.suppliedBy(account).filter(({ status }) => !withoutAgreement.includes(status));
      const unsigned = agreed.filter(({ status }) => status === 'CONFIRMED' || status === 'SIGNING');
      return { agreed: sumOf(agreed), unsigned: sumOf(unsigned) };
    },
    messagesOf: (account: Account) => contracts.suppliedBy(account).flatMap(messageOf),
    todosOf: (account: Account) => contracts.suppliedBy(account).map(todoOf),
  };
}

const withoutAgreement: ContractStatus[] = ['CONFIRMING', 'CONFIRM_REJECTION', 'ABOLISHED'];
const sumOf = (contracts: Contract[]) => contracts.reduce((sum, { amount = 0 }) => sum + amount, 0);

const papers = { contract: 'documents/contract.pdf', prices: 'documents/prices.xlsx' };

const linkTo = (sysNo: number) => openScreen('ContractMiniApp', { screen: 'MConDetailsScreen', params: { sysNo } });

function messageOf(contract: Contract): Notice[] {
  const { sysNo, customNo, partyAName, status } = contract;
  if (status !== 'SIGNATURE_COMPLETED') return [];
  return [
    {
      id: sysNo,
      appCode: 'CONTRACT',
      title: '合同已生效',
      content: `与${partyAName}签订的采购合同（${customNo}）已完成双方盖章，合同正式生效。`,
      date: signedAt(contract),
      buttonTips: '查看合同',
      appUrl: linkTo(sysNo),
    },
  ];
}

function todoOf({ sysNo, customNo, partyAName, status, askedAt }: Contract): Todo {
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

const summarise = ({ status, reached, password, disclosure, correlatedList, ...contract }: Contract): object => ({
  ...contract,
  supplierStatus: status,
  correlatedList: correlatedList.map(summarise),
});

function describe(contract: Contract) {
  const { status, projectName } = contract;
  const isSigned = contractStatuses[status].passed > 1;
  const signatureNo = `QZ${contract.sysNo}`;
  const paper = { fileName: `${contract.customNo}采购合同.pdf`, ossUrl: papers.contract };
  return {
    ...summarise(contract),
    ...termsOf(contract),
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
