/*
 * Turns a contract's status into the steps of its progress display. `getSteps` picks the steps
 * that fit the status, and the `passed` count from `contractStatuses` says how many of them, from
 * the start of the list, are finished. Times come from the contract's history or from fixed
 * distances to `askedAt`.
 */
import { addDays, formatToMinutes } from '../../dates';
import { type Contract, contractStatuses, getSignedTime, getSigningStartTime } from './data';

type Node = {
  node: string;
  nodeName: string;
  begun: string;
  done: string;
  beginsAt: (contract: Contract) => string;
  /** Defaults to one day after `beginsAt`. */
  endsAt?: (contract: Contract) => string;
};

/**
 * `nodes` calls this while the module loads, so it has to be declared above it.
 */
const after =
  (days: number) =>
  ({ askedAt }: Contract) =>
    addDays(askedAt, days);

/**
 * Archiving begins on day 35 and, having no `endsAt`, ends on day 36.
 */
const nodes = {
  confirmation: {
    node: 'CONFIRMATION',
    nodeName: '合同确认',
    begun: '采购方发起确认',
    done: '供应商已确认',
    beginsAt: after(0),
  },
  signature: {
    node: 'SIGNATURE',
    nodeName: '合同签章',
    begun: '发起签章',
    done: '双方已签章',
    beginsAt: getSigningStartTime,
    endsAt: getSignedTime,
  },
  performance: {
    node: 'PERFORMANCE',
    nodeName: '合同履约',
    begun: '合同生效',
    done: '履约完成',
    beginsAt: getSignedTime,
    endsAt: after(34),
  },
  termination: {
    node: 'TERMINATION',
    nodeName: '合同解除',
    begun: '采购方发起解除',
    done: '双方已解除',
    beginsAt: after(20),
  },
  abolition: { node: 'ABOLISH', nodeName: '合同作废', begun: '采购方作废合同', done: '已作废', beginsAt: after(2) },
  archive: { node: 'ARCHIVE', nodeName: '合同归档', begun: '移交档案', done: '已归档', beginsAt: after(35) },
} satisfies Record<string, Node>;

/**
 * The order matters because `passed` counts positions. TERMINATED has 3 passed steps, which
 * completes its list of three; ARCHIVED needs all four.
 */
function getSteps({ status }: Contract): Node[] {
  const { confirmation, signature, performance, termination, abolition, archive } = nodes;
  if (status === 'ABOLISHED') return [confirmation, abolition];
  if (status === 'TERMINATING' || status === 'TERMINATED') return [confirmation, signature, termination];
  return [confirmation, signature, performance, archive];
}

/** Statuses in which the next step hasn't started, because the purchaser has to start it. */
const resting = ['CONFIRMED', 'CONFIRM_REJECTION'];

export function getContractProgress(contract: Contract) {
  const { passed } = contractStatuses[contract.status];
  return getSteps(contract).map(({ node, nodeName, begun, done, beginsAt, endsAt }, index) => {
    const isPassed = index < passed;
    // The step after the passed ones is in progress unless the status is resting. SIGNING and
    // CONFIRMED both have one passed step, but only SIGNING has reached the signature. The first
    // step is always reached, which keeps a rejected confirmation visible.
    const isReached = isPassed || (index === passed && (index === 0 || !resting.includes(contract.status)));
    const begin = beginsAt(contract);
    // Confirmation ends with the supplier's real answer, even a rejection. Other steps have an end
    // only once passed.
    const end = node === 'CONFIRMATION' ? contract.answeredAt : isPassed && (endsAt?.(contract) ?? addDays(begin, 1));
    const items = [
      { time: begin, itemName: begun },
      ...(end ? [{ time: end, itemName: isPassed ? done : '供应商已驳回' }] : []),
    ];
    return {
      node,
      nodeName,
      status: isPassed ? 'FINISH' : isReached ? 'PROGRESSING' : 'INITIALIZATION',
      note: node === 'CONFIRMATION' ? contract.note : undefined,
      itemList: isReached ? items.map(item => ({ ...item, time: formatToMinutes(item.time) })) : [],
    };
  });
}
