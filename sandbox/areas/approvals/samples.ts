import { createRandom } from '../../random';
import { newcomers } from '../../samples/cast';
import { admissionKind, assessmentKind, contractKind, type Flow, flows, NodeType, Signing } from './flows';
import {
  currentNode,
  decide,
  type Instance,
  type SentRecord,
  Status,
  startInstance,
  titleOf,
  waitingIn,
} from './instances';
import { createLongSample, files } from './longSample';
import { revoke, sendBack, sendCopies } from './moves';
import { buyer, inRole, people, supplier } from './people';

const HOUR = 3_600_000;
const remarks = ['同意。', '资料齐全，同意。', '已核对，情况属实，同意。'];
const applicants = [buyer, ...people.slice(3, 8)];

/** Companies that aren't on the platform yet. */
const admissions = newcomers.map(
  (name, index): SentRecord => ({
    kind: admissionKind,
    bizId: String(940_001 + index),
    bill: { supplier: name },
    from: applicants[index + 1],
    status: Status.ACTIVE,
  }),
);

/** They come from the older approval system, which has pages of its own for some. */
const older = [{ isCompatibleNode: true }, { hasOldPage: true }, {}];

/** What a supplier is judged by, it confirms itself. */
const [manager] = inRole('R01');
const confirmation: Flow = {
  id: '8201',
  flowName: '供方确认流程',
  nodes: [
    { nodeId: 'begin', name: '发起申请', type: NodeType.BEGIN, users: [] },
    { nodeId: 'project', name: '项目经理审批', type: NodeType.AUDIT, signing: Signing.ANY, users: [manager] },
    { nodeId: 'supplier', name: '供方负责人确认', type: NodeType.AUDIT, signing: Signing.ANY, users: [supplier] },
    { nodeId: 'leader', name: '分管领导审批', type: NodeType.AUDIT, signing: Signing.ANY, users: inRole('R06') },
    { nodeId: 'copy', name: '抄送物资采购部', type: NodeType.CC, users: [buyer] },
    { nodeId: 'end', name: '审批结束', type: NodeType.END, users: [] },
  ],
};

/** Where an approval waits for somebody with an account, and where it has gone on from there. */
const turns = ['purchasing', 'first', 'supplier'];
const next = ['joint', 'quality', 'leader'];

/** The approvals that have led to how the records stand. */
export function createSamples(records: SentRecord[]): Instance[] {
  const { pick } = createRandom('approvals');
  const newest = records
    .filter(({ kind, status }) => kind === assessmentKind && status === Status.ACTIVE)
    .reduce((last, each) => ((each.time ?? 0) > (last.time ?? 0) ? each : last));

  const create = ({ status, ...record }: SentRecord, index: number) => {
    const { kind, bill, from = applicants[index % applicants.length] } = record;
    const { time = Date.now() - (index * 5 + 2) * HOUR, title = titleOf(kind, bill) } = record;
    const usual = flows[from !== buyer && index % 4 === 3 ? 1 : 0];
    const flow = kind === assessmentKind && bill?.supplier === supplier.orgName ? confirmation : usual;
    const instance = startInstance({ ...record, id: String(71_001 + index), title, from, flow, time });
    const later = () => instance.updateTime + Math.min((Date.now() - time) / 12, 5 * HOUR);

    const stops = status === Status.ACTIVE && index % 6 === 3 ? next : turns;
    for (let node = currentNode(instance); node; node = currentNode(instance)) {
      if (status !== Status.PASS && stops.includes(node.nodeId)) break;
      const attachments = index % 5 === 1 ? [files.prices] : [];
      decide(instance, waitingIn(node)[0], true, { comment: pick(remarks), attachments }, later());
    }

    const task = waitingIn(currentNode(instance))[0];
    if (status === Status.REJECT)
      decide(instance, task, false, { comment: '依据不足，请补充资料后重新提交。' }, later());
    if (status === Status.PROCESSING) sendBack(instance, task, undefined, { comment: '请补充报价依据。' }, later());
    if (status === Status.CANCEL) revoke(instance, '信息填写有误，撤销后重新提交。', later());
    if (status === Status.PASS && kind === contractKind && bill?.supplier === supplier.orgName) {
      sendCopies(instance, [supplier], { comment: '请知悉。' }, later());
    }
    if (index % 3 === 0) instance.readers.add(buyer.id);
    return instance;
  };

  const others = [...admissions, ...records.filter(record => record !== newest)].map(create);
  for (const [index, more] of older.entries()) Object.assign(others[index], { source: 1, ...more });
  return [...createLongSample(newest), ...others];
}
