import { type Contract, contractStatuses } from './data';

type Node = { node: string; nodeName: string; begun: string; done: string; daysAfter: number };

const SIGNING_AFTER = 3;
/** Days from the purchaser's request until both sides have signed. */
export const SIGNED_AFTER = SIGNING_AFTER + 1;

const nodes = {
  confirmation: {
    node: 'CONFIRMATION',
    nodeName: '合同确认',
    begun: '采购方发起确认',
    done: '供应商已确认',
    daysAfter: 0,
  },
  signature: {
    node: 'SIGNATURE',
    nodeName: '合同签章',
    begun: '发起签章',
    done: '双方已签章',
    daysAfter: SIGNING_AFTER,
  },
  performance: { node: 'PERFORMANCE', nodeName: '合同履约', begun: '合同生效', done: '履约完成', daysAfter: 5 },
  termination: {
    node: 'TERMINATION',
    nodeName: '合同解除',
    begun: '采购方发起解除',
    done: '双方已解除',
    daysAfter: 30,
  },
  abolition: { node: 'ABOLISH', nodeName: '合同作废', begun: '采购方作废合同', done: '已作废', daysAfter: 2 },
  archive: { node: 'ARCHIVE', nodeName: '合同归档', begun: '移交档案', done: '已归档', daysAfter: 35 },
} satisfies Record<string, Node>;

function stepsOf({ status }: Contract): Node[] {
  const { confirmation, signature, performance, termination, abolition, archive } = nodes;
  if (status === 'ABOLISHED') return [confirmation, abolition];
  if (status === 'TERMINATING' || status === 'TERMINATED') return [confirmation, signature, termination];
  return [confirmation, signature, performance, archive];
}

/** Statuses in which nothing goes on: the purchaser has to begin the next step. */
const resting = ['CONFIRMED', 'CONFIRM_REJECTION'];

export function progressOf(contract: Contract) {
  const { passed } = contractStatuses[contract.status];
  return stepsOf(contract).map(({ node, nodeName, begun, done, daysAfter }, index) => {
    const isPassed = index < passed;
    const isReached = isPassed || (index === passed && (index === 0 || !resting.includes(contract.status)));
    const isAnswered = node === 'CONFIRMATION' && contract.answeredAt;
    const time = dayAndTime(contract.askedAt, daysAfter);
    return {
      node,
      nodeName,
      status: isPassed ? 'FINISH' : isReached ? 'PROGRESSING' : 'INITIALIZATION',
      note: node === 'CONFIRMATION' ? contract.note : undefined,
      itemList: isReached
        ? [
            { time, itemName: begun },
            ...(isAnswered
              ? [{ time: dayAndTime(contract.answeredAt), itemName: isPassed ? done : '供应商已驳回' }]
              : isPassed
                ? [{ time: dayAndTime(contract.askedAt, daysAfter + 1), itemName: done }]
                : []),
          ]
        : [],
    };
  });
}

const DAY = 86_400_000;

/** As China's clocks show it. */
function dayAndTime(moment = '', days = 0) {
  const china = new Date(Date.parse(moment) + days * DAY + DAY / 3);
  return china.toISOString().slice(0, 16).replace('T', ' ');
}
