import { createRandom } from '../../random';
import { projects, suppliers } from '../../samples/cast';
import { type FlowNode, flows, kinds, NodeType, Signing } from './flows';
import {
  Action,
  currentNode,
  decide,
  type Instance,
  type InstanceNode,
  NodeStatus,
  newOperation,
  type Remark,
  Status,
  startInstance,
  taskOf,
} from './instances';
import { buyer, inRole, people, secondBuyer } from './people';
import { createBill } from './sampleBills';

const HOUR = 3_600_000;
const materials = '螺纹钢 商品混凝土 消防管材 低压电缆 铝合金模板 防水卷材'.split(' ');
const remarks =
  '同意。 资料齐全，价格合理，同意。 经核对现场签证与评价得分一致，同意按此结果执行。 请商务合约部跟进后续合同条款。'.split(
    ' ',
  );

const titleOf: Record<string, (supplier: string, project: string, material: string) => string> = {
  assessment: supplier => `${supplier}第四季度履约考核评价`,
  appeal: supplier => `${supplier}对考核评价结果的申诉`,
  plan: (_, project, material) => `${project}${material}采购计划`,
  award: (_, project, material) => `${project}${material}采购定标结果`,
  contract: (supplier, project, material) => `${project}${material}采购合同（${supplier}）`,
};

/** Where the buyer stands towards an instance, and how many there are of each kind. */
const situations = [
  ...Array<'toDo'>(24).fill('toDo'),
  ...Array<'handled'>(14).fill('handled'),
  ...Array<'own'>(14).fill('own'),
  ...Array<'copied'>(8).fill('copied'),
];

export const files = {
  letter: {
    fileName: '履约评价现场照片及监理单位意见汇总（含整改回复单）.pdf',
    fileKey: 'documents/tender-document.pdf',
  },
  prices: { fileName: '比价表.xlsx', fileKey: 'documents/prices.xlsx' },
  photo: { fileName: '现场照片.jpg', fileKey: 'photos/site-1.jpg' },
};

/** The approvals of the last weeks, the newest first. */
export function createSamples(): Instance[] {
  const random = createRandom('approvals');
  const applicants = people.slice(3, 15);

  const instances = situations.map((situation, index) => {
    const kind = kinds[index % kinds.length];
    const project = projects[(index * 5) % projects.length].name;
    const supplier = suppliers[(index + Math.floor(index / kinds.length)) % suppliers.length].name;
    const title =
      titleOf[kind.formCode ?? '']?.(supplier, project, materials[index % materials.length]) ?? `${supplier}准入申请`;
    const age = (index * 9 + 2) * HOUR;
    const instance = startInstance({
      id: String(70_001 + index),
      title,
      kind,
      bizId: String(910_001 + index),
      bill: createBill(kind, index + 1, { supplier, project }),
      from: situation === 'own' ? buyer : applicants[index % applicants.length],
      flow: flows[index % 4 === 3 ? 1 : 0],
      time: Date.now() - age,
    });

    /** Lets the approvers agree, up to the node where somebody is to wait. */
    function agree(isFar: (node: InstanceNode) => boolean) {
      for (let node = currentNode(instance); node && !isFar(node); node = currentNode(instance)) {
        const own = situation === 'copied' ? taskOf(instance, secondBuyer.id) : taskOf(instance, buyer.id);
        const task = own ?? node.operations.find(({ action }) => action === Action.IN_PROGRESS);
        if (!task) return;
        const remark: Remark = { comment: random.pick(remarks) };
        if (index % 5 === 1) remark.attachments = [files.prices];
        decide(instance, task, true, remark, instance.updateTime + age / 9);
      }
    }

    if (situation === 'toDo') agree(() => taskOf(instance, buyer.id) !== undefined);
    else if (situation === 'own') finishOwn(instance, index % 7, agree, age);
    else {
      if (situation === 'copied') instance.copies.push(buyer);
      if (index % 3 === 0) agree(() => false);
      else agree(node => node.nodeId === 'joint' || node.nodeId === 'quality');
      if (index % 6 === 4) refuse(instance, instance.updateTime + age / 9);
    }
    if (index % 3 === 0) instance.readers.add(buyer.id);
    return instance;
  });

  markOld(instances);
  return [...createLongOne(), ...instances];
}

function refuse(instance: Instance, time: number) {
  const task = currentNode(instance)?.operations.find(({ action }) => action === Action.IN_PROGRESS);
  if (task) decide(instance, task, false, { comment: '评价依据不足，请补充考核记录后重新提交。' }, time);
}

/** What a user has applied for stands in each state. */
function finishOwn(instance: Instance, end: number, agree: (isFar: () => boolean) => void, age: number) {
  if (end < 2) return;
  if (end < 4) return agree(() => false);
  const node = currentNode(instance);
  const time = instance.updateTime + age / 3;
  if (end === 4) return refuse(instance, time);
  if (!node) return;
  const isCancelled = end === 5;
  node.operations = isCancelled
    ? [newOperation(buyer, Action.CANCEL, { time, comment: '信息填写有误，撤销后重新提交。' })]
    : [newOperation(node.users[0], Action.BACK, { time, rollbackTaskName: '发起申请', comment: '请补充报价依据。' })];
  node.status = NodeStatus.COMPLETED;
  instance.status = isCancelled ? Status.CANCEL : Status.PROCESSING;
  instance.updateTime = time;
}

/** A few come from the older approval system, which has pages of its own for some. */
function markOld(instances: Instance[]) {
  Object.assign(instances[5], { source: 1, isCompatibleNode: true });
  Object.assign(instances[6], { source: 1, hasOldPage: true });
  Object.assign(instances[7], { source: 1 });
}

const LONG_TITLE =
  '深圳前海国际会议中心项目（T201-0092宗地）地下室、裙房及塔楼机电安装工程分包单位年度综合履约考核评价及信用等级调整';

/** Applied for three times, with more nodes than usual, and with everything on the way that can happen to an approval. */
function createLongOne(): Instance[] {
  const [kind] = kinds;
  const from = people[4];
  const [first, second, third] = [21, 12, 5].map(days => Date.now() - days * 24 * HOUR);
  const bill = createBill(kind, 1, {
    supplier: suppliers[2].name,
    project: '深圳前海国际会议中心项目',
    period: '2026年度',
  });
  const shared = { title: LONG_TITLE, kind, bizId: '909001', bill, from };

  const refused = startInstance({ ...shared, id: '69001', flow: flows[0], time: first });
  refuse(refused, first + 20 * HOUR);

  const cancelled = startInstance({ ...shared, id: '69002', flow: flows[0], time: second });
  Object.assign(cancelled.nodes[1], {
    status: NodeStatus.COMPLETED,
    operations: [newOperation(from, Action.CANCEL, { time: second + 3 * HOUR, comment: '考核得分需重新核算。' })],
  });
  cancelled.status = Status.CANCEL;

  const departments = [
    '技术管理部',
    '质量管理部',
    '安全监督部',
    '合同法务部',
    '财务资金部',
    '人力资源部',
    '审计监察部',
  ];
  const extra = departments.map(
    (name, index): FlowNode => ({
      nodeId: `department-${index}`,
      name: `${name}审批`,
      type: NodeType.AUDIT,
      signing: index % 2 ? Signing.ALL : Signing.ANY,
      users: people.slice(8 + index * 3, 10 + index * 3),
      chosenBy: 'flow',
    }),
  );
  const [begin, project, purchasing, ...rest] = flows[0].nodes;
  const condition: FlowNode = { nodeId: 'condition', name: '评价金额≥500万元', type: NodeType.CONDITION, users: [] };
  const long = startInstance({
    ...shared,
    id: '69003',
    flow: {
      id: '8103',
      flowName: '集团重大分包考核审批流程',
      nodes: [begin, project, condition, ...extra, purchasing, ...rest],
    },
    time: third,
  });

  const [leader, deputy] = inRole('R06');
  let time = third;
  const later = () => {
    time += 5 * HOUR;
    return time;
  };
  for (let node = currentNode(long); node && node.nodeId !== 'purchasing'; node = currentNode(long)) {
    const task = node.operations.find(({ action }) => action === Action.IN_PROGRESS);
    if (!task) break;
    if (node.nodeId === 'department-1' && node.operations.length === 2) {
      node.operations.unshift(
        newOperation(task.user, Action.ADD_SIGN_BEFORE, { time: later(), content: `${leader.name}、${deputy.name}` }),
        newOperation(leader, Action.AGREE, { time: later(), comment: '同意加签意见。' }),
      );
    }
    if (node.nodeId === 'department-3') {
      node.operations.unshift(
        newOperation(deputy, Action.TRANSFER, { time: later(), forwardUser: task.user, comment: '出差，请代为审批。' }),
      );
    }
    decide(long, task, true, { comment: remarks[2], attachments: [files.letter, files.prices, files.photo] }, later());
  }
  return [long, cancelled, refused];
}
