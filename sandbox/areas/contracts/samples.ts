/*
 * Builds a fixed-size list of sample contracts: 34 for the first supplier, then 27 that the
 * purchaser holds with the remaining suppliers. `sample` derives the terms from the list position
 * and the status, and `write` adds a number and a default amount. Some contracts past the early
 * statuses also carry correlated contracts from `supplementsTo`. The helpers share one counter and
 * one random generator, so the order of calls decides the numbers.
 */
import { addDays, getDateFromToday } from '../../dates';
import { createRandom } from '../../random';
import { projects, purchaser, suppliers } from '../../samples/companies';
import { tenderCategories } from '../tenders/data';
import { type Contract, type ContractInput, type ContractStatus, contractStatuses, createContract } from './data';

const GOODS = 0;
const LONG_SUBJECT = '（T201-0092宗地）地下室、裙房及塔楼机电安装工程低压配电箱柜、母线槽及桥架采购';
const LONG_FRAMEWORK_NAME =
  '武汉光谷科创中心项目一期（A1、A2、A3地块）及配套地下车库、人防工程、室外管网与景观绿化工程热轧带肋钢筋采购框架协议';
const DOUBT = '付款条件与中标通知书不一致，请修改后重新发起。';

/** Number of the first supplier's sample contracts by status. Contracts from won tenders are added to these. */
const shares: [ContractStatus, number][] = [
  ['CONFIRM_REJECTION', 2],
  ['CONFIRMED', 3],
  ['SIGNING', 4],
  ['SIGNATURE_COMPLETED', 13],
  ['ABOLISHED', 1],
  ['TERMINATING', 1],
  ['TERMINATED', 2],
  ['ARCHIVED', 8],
];
const COUNT_OF_OTHERS = 27;

/** Creates contracts whose tenders no longer exist in the sandbox. */
export function createContractSamples(): Contract[] {
  const { between, pick, whole } = createRandom('contracts');
  const amountBetween = (from: number, to: number) => Math.round(between(from, to) * 100) / 100;
  // The store numbers awarded contracts from 315,000, so the samples have to stay below that.
  let lastNo = 310_000;
  // The default amount comes before the spread, so an amount in `terms` replaces it.
  const write = (terms: ContractInput) => createContract(++lastNo, { amount: amountBetween(400, 900), ...terms });

  /** Creates a supplementary agreement, and a change contract that was itself changed again. */
  function supplementsTo(main: ContractInput, depth = 1): Contract[] {
    // Each level builds on the terms of the level above, so the nested changes are asked for 5, 10
    // and 15 days after the main contract.
    const terms = { ...main, askedAt: addDays(main.askedAt, 5), amount: amountBetween(5, 60) };
    // Arguments are evaluated before `write` counts up, so the innermost change gets the lowest
    // number and the main contract the highest.
    const change = write({
      ...terms,
      signType: 'CHANGE_CONTRACT',
      status: 'SIGNATURE_COMPLETED',
      correlatedList: depth < 3 ? supplementsTo(terms, depth + 1) : [],
    });
    return depth > 1 ? [change] : [change, write({ ...terms, signType: 'SUPPLEMENTARY_CONTRACT', status: 'ARCHIVED' })];
  }

  function sample(index: number, status: ContractStatus, supplier: string, possible = projects): Contract {
    const project = pick(possible);
    const { passed } = contractStatuses[status];
    // Signed contracts need a category of goods, because only goods can be ordered under them.
    const kind = passed > 1 ? GOODS : index % tenderCategories.length;
    const { names } = tenderCategories[kind];
    // A later status means an older contract: with `passed` at 2 and index 25, it was asked for 24
    // + 5 + 4 = 33 days ago.
    const terms = {
      kind,
      partyAName: project.purchaser,
      partyBName: supplier,
      projectName: project.name,
      tenderName: project.name + names[index % names.length],
      askedAt: getDateFromToday(-passed * 12 - (index % 20) - 4, `${whole(9, 17)}:20`),
    };
    return write({
      ...terms,
      status,
      answeredAt: passed > 0 || status === 'CONFIRM_REJECTION' ? addDays(terms.askedAt, 1) : undefined,
      note: status === 'CONFIRM_REJECTION' ? DOUBT : undefined,
      signWay: index % 4 === 3 ? 'OFFLINE' : 'ONLINE',
      correlatedList: passed > 1 && index % 5 === 1 ? supplementsTo(terms) : [],
    });
  }

  const [first, ...others] = suppliers.map(({ name }) => name);
  // Positions follow the order of `shares`: 0 and 1 are rejected, 2 to 4 confirmed, 5 to 8 in
  // signing. The changes to `own[1]` and `own[7]` below rely on this.
  const own = shares
    .flatMap(([status, share]) => Array<ContractStatus>(share).fill(status))
    .map((status, index) => sample(index, status, first));
  const longName = own[1].projectName + LONG_SUBJECT;
  Object.assign(own[1], { tenderName: longName, name: `${longName}合同（含三年维保服务）` });
  // Assigning undefined clears the default amount, which gives a contract in signing without one.
  Object.assign(own[7], { amount: undefined });

  const ofPurchaser = projects.filter(project => project.purchaser === purchaser.name);
  const statuses = Object.keys(contractStatuses) as ContractStatus[];
  const ofOthers = Array.from({ length: COUNT_OF_OTHERS }, (_, index): Contract => {
    // Steps of 5 mix the statuses and reach all of them unless their number is a multiple of 5.
    const status = statuses[(index * 5) % statuses.length];
    const isSigned = status === 'SIGNATURE_COMPLETED' || status === 'ARCHIVED';
    return {
      ...sample(index, status, others[(index + 1) % others.length], ofPurchaser),
      sysNo: 520_000 + index,
      source: index % 8 === 3 ? 'CENTRALIZED_PURCHASING_V1' : 'CENTRALIZED_PURCHASING_V2',
      isFramework: index % 5 === 0,
      disclosure: isSigned
        ? {
            id: 90_000 + index,
            type: index % 5 === 4 ? 'VIDEO_METTING' : 'ONLINE_TEXT',
            confirmedAt: index > 20 ? { buyer: getDateFromToday(-1, '16:40') } : {},
          }
        : undefined,
      password: index === 7 ? '2468' : undefined,
    };
  });
  // Index 0 is a multiple of 5, so this contract is a framework agreement, as its name says.
  Object.assign(ofOthers[0], { name: LONG_FRAMEWORK_NAME });

  return [...own, ...ofOthers];
}
