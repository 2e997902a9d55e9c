/*
 * Builds the approvals that the `supplier` account finds at the start, as instances of two flows.
 * Each entry of `samples` goes through `startInstance`, is moved along by `carryOn`, and is then
 * decided in the supplier's name if it holds an answer. The times passed for one instance only
 * rise, so its history reads in order.
 */
import { kindWithCode, NodeType, Signing } from './flows';
import { carryOn, decide, type Instance, startInstance, taskOf } from './instances';
import { inRole, type Person, supplier } from './people';
import { createBill } from './sampleBills';

const DAY = 86_400_000;
/**
 * Files the applications that aren't the supplier's own, and also approves the project step in
 * both flows.
 */
const [manager] = inRole('R01');
const [leader] = inRole('R06');
const company = supplier.orgName;

const audit = (nodeId: string, name: string, user: Person) => ({
  nodeId,
  name,
  type: NodeType.AUDIT,
  signing: Signing.ANY,
  users: [user],
});
const begin = { nodeId: 'begin', name: '发起申请', type: NodeType.BEGIN, users: [] };
const end = { nodeId: 'end', name: '审批结束', type: NodeType.END, users: [] };
const project = audit('project', '项目经理审批', manager);
const confirmation = audit('supplier', '供方负责人确认', supplier);
const decision = audit('leader', '分管领导审批', leader);

/** The purchasing group asks the supplier to confirm; what the supplier applies for, it decides alone. */
const confirmed = { id: '8201', flowName: '供方确认流程', nodes: [begin, project, confirmation, decision, end] };
const internal = { id: '8202', flowName: '供方申请流程', nodes: [begin, project, decision, end] };

const assessment = 'QUESSA_PURCHASER_EVALUATION_AUDIT';
const appeal = 'QUESSA_SUPPLIER_APPEAL_AUDIT';
const contract = 'CONTRACT_SIGN_AUDIT';

/** `answer` is the supplier's own decision, where it has been made. */
type Sample = {
  /** Follows the name of the project. */
  title: string;
  code: string;
  project?: string;
  period?: string;
  isOwn?: boolean;
  isCopied?: boolean;
  isNew?: boolean;
  answer?: boolean;
};

const [centre, hospital, housing] = ['武汉光谷科创中心项目', '武汉长江新区综合医院项目', '襄阳东津新区安置房项目'];

const samples: Sample[] = [
  { project: centre, title: '第四季度履约考核结果确认', code: assessment },
  { project: centre, title: '螺纹钢采购合同签订确认', code: contract },
  { project: housing, title: '年度履约考核结果确认', code: assessment, period: '2026年度' },
  { project: centre, title: '第三季度履约考核结果确认', code: assessment, period: '2026年第三季度', answer: true },
  { project: hospital, title: '水泥采购合同签订确认', code: contract, answer: false },
  { title: '对第四季度履约考核扣分的申诉', code: appeal, isOwn: true, isNew: true },
  { title: '对第二季度履约考核扣分的申诉', code: appeal, isOwn: true },
  { title: `${company}合格供方等级评定`, code: assessment, period: '2026年度', isCopied: true },
];

/** What the account `supplier` finds in its approval center. */
export const createSupplierSamples = (): Instance[] =>
  samples.flatMap(({ title, code, project: site, period, isOwn, isCopied, isNew, answer }, index) => {
    // An entry whose code has no kind is skipped. Ids come from the position in `samples`, so the
    // other entries keep theirs.
    const kind = kindWithCode(code);
    if (!kind) return [];
    // Entry 0 is one day old, entry 7 eight days. The last step follows 12 hours after the start,
    // so it lies in the past even for entry 0.
    const time = Date.now() - (index + 1) * DAY;
    const instance = startInstance({
      id: String(71_001 + index),
      title: `${site ?? ''}${title}`,
      kind,
      bizId: String(920_001 + index),
      bill: createBill(kind, index, { supplier: company, project: site, period }),
      from: isOwn ? supplier : manager,
      flow: isOwn || isCopied ? internal : confirmed,
      time,
    });
    if (isCopied) instance.copies.push(supplier);
    if (!isNew) carryOn(instance, time + DAY / 8);
    // In `confirmed` the supplier comes after the project step, so the task is looked up only once
    // `carryOn` has run.
    const task = taskOf(instance, supplier.id);
    // `false` is an answer too, a rejection. Only `undefined` leaves the task undecided.
    if (task && answer !== undefined) {
      const comment = answer ? '情况属实，确认。' : '付款条件与中标文件不符，请修改后重新发起。';
      decide(instance, task, answer, { comment }, time + DAY / 4);
      carryOn(instance, time + DAY / 2);
    }
    instance.isCarriedOn = true;
    return [instance];
  });
