/*
 * Plays the older approval system: it tells which organisations use it, offers flows and
 * approvers, takes submissions and reports their progress. The endpoints for submissions and
 * records share the `instances` map, which starts with the earlier approvals and gains entries by
 * submission. `describe` turns an instance into approval records, both for the current round and
 * for the rejected one in the history. There is no endpoint for approving; `toInstance` carries
 * over whether an earlier approval has passed.
 */
import { addDays, formatToMinutes, getTimeFromNow } from '../dates';
import type { Services } from '../services';
import { findPerson, getStaffInRole, type Person, people, roles } from './approvals/people';

/** Response envelope of this service, in which code 0 means success. */
const success = (data: unknown = null) => ({ code: 0, desc: '操作成功', data });
const failure = (desc: string) => ({ code: 500, desc, data: null });

export const Node = { ASSESSMENT: '10001', APPEAL: '10003' };

/** Whether an organisation uses the older approvals. Every third branch doesn't. */
export const hasOlderApprovals = (organizationCode: string) => Number(organizationCode.slice(-4)) % 3 !== 1;

/** Approval flows. Each level lists the roles of its approvers. */
const flows = [
  { sysNo: 501, flowName: '供应商评价两级审批', auditNodeSysNo: 31, levels: [['R02', 'R03'], ['R06']] },
  { sysNo: 502, flowName: '项目部快速审批', auditNodeSysNo: 31, levels: [['R01']] },
];
/**
 * Indexed by level minus one. A flow with a fourth level needs another entry here, or its label
 * would be undefined.
 */
const levelNames = ['一', '二', '三'];
const roleName = (roleId: string) => roles.find(role => role.roleId === roleId)?.roleName;
/**
 * Builds ids from flow, level and place: the second role on the first level of flow 501 gets 501 *
 * 100 + 0 * 10 + 1 = 50101, the role on its second level 50110. More than ten roles on a level
 * could make ids collide. Here `systemUserSysNo` holds a role id, not a person's.
 */
const getLevels = ({ sysNo, levels }: (typeof flows)[number]) =>
  levels.map((names, index) => ({
    level: index + 1,
    levelStr: levelNames[index],
    auditFlowNodeSystemUserList: names.map((systemUserSysNo, place) => ({
      sysNo: sysNo * 100 + index * 10 + place,
      systemUserSysNo,
      userFullName: roleName(systemUserSysNo),
    })),
  }));

/** An approval that already exists at the start. If it has passed, it was rejected once before. */
export type OlderApproval = { nodeCode: string; id: number; time: string; isPassed: boolean };

type Instance = {
  submittedAt: string;
  isPassed?: boolean;
  NodeCode: string;
  BusinessSysNo?: string | number;
  InstanceCcSystemUserList: { UserFullName: string }[];
  InstanceRequestList: {
    AuditFlowSysNo: number;
    InstanceNodeList: { Level: number; AuditorList: { SystemUserSysNo: string }[] }[];
  };
};

const describeUser = ({ id, name, orgName, loginName, position }: Person) => ({
  sysNo: id,
  userFullName: name,
  organizationName: orgName,
  loginName,
  jobTitle: position,
});

/** Adds the endpoints of the older approval system, which some organisations still use. */
export function addOlderApprovalRoutes({ gateway }: Services, earlier: OlderApproval[]) {
  // Writing both parts into text makes the number 12 and the string '12' the same key. Earlier
  // approvals bring numeric ids, whereas query parameters are strings.
  const getKey = (nodeCode?: string, business?: string | number) => `${nodeCode} ${business}`;
  const instances = new Map(earlier.map(each => [getKey(each.nodeCode, each.id), toInstance(each)]));

  gateway.get('/auditMgt/auditFlow/loadAuditNodeOrganizationByCode', c => {
    const { nodeCode = '', organizationCode = '' } = c.req.query();
    const isOn = Object.values(Node).includes(nodeCode) && hasOlderApprovals(organizationCode);
    return c.json(success({ commonStatus: isOn ? 1 : 0 }));
  });

  gateway.get('/auditMgt/auditFlow/loadNotAuditBusinessData', c => c.json(success()));
  gateway.get('/auditMgt/auditRecord/loadAuditFlowInstance', c => {
    const { nodeCode, businessSysNo } = c.req.query();
    return c.json(success(instances.has(getKey(nodeCode, businessSysNo)) ? { status: 1 } : null));
  });

  gateway.post('/auditMgt/auditFlow/loadAuditFlowListByNodeCode', async c => {
    const { nodeCode, organizationCode } = await c.req.json<{ nodeCode?: string; organizationCode?: string }>();
    if (!nodeCode || !organizationCode) return c.json(failure('缺少参数 nodeCode 或 organizationCode'));
    return c.json(success(flows.map(({ levels, ...flow }) => flow)));
  });

  gateway.get('/auditMgt/auditFlow/loadAuditFlow', c => {
    const flow = flows.find(({ sysNo }) => String(sysNo) === c.req.query('sysNo'));
    return c.json(flow ? success({ ...flow, auditFlowNodeList: getLevels(flow) }) : failure('审批流不存在'));
  });

  // Returns undefined if there is nothing to object to. The body is only typed, not checked, so
  // the optional chaining turns a missing instance or list into the error message rather than an
  // exception.
  const findError = (instance?: Instance) =>
    instance?.InstanceRequestList?.InstanceNodeList?.every(({ AuditorList }) => AuditorList.length > 0)
      ? undefined
      : '请为每一级选择审批人';

  gateway.post('/auditMgt/auditFlow/checkAuditFlowInstance', async c => {
    const [instance] = await c.req.json<Instance[]>();
    const error = findError(instance);
    return c.json(error ? failure(error) : success());
  });

  gateway.post('/auditMgt/auditFlow/submitAuditFlowInstance', async c => {
    const [instance] = await c.req.json<Instance[]>();
    // The order matters: the right side reads `instance` only after findError has ruled out that
    // it's missing.
    const error = findError(instance) ?? (instance.BusinessSysNo ? undefined : '缺少业务单据');
    if (error) return c.json(failure(error));
    // `submittedAt` comes last, so the server's time replaces any sent along. A second submission
    // for the same key takes the place of the first, even if that was an earlier approval.
    instances.set(getKey(instance.NodeCode, instance.BusinessSysNo), {
      ...instance,
      submittedAt: getTimeFromNow(0),
    });
    return c.json(success());
  });

  for (const [path, isForCopies] of [
    ['systemUserQueryJson', false],
    ['auditCcUserQueryJson', true],
  ] as const) {
    gateway.post(`/api/userControl/${path}`, async c => {
      const query = await c.req.json<{
        PageIndex: number;
        PageSize: number;
        KeyWords?: string;
        RoleSysNos?: string[];
      }>();
      const { PageIndex, PageSize, KeyWords = '', RoleSysNos = [] } = query;
      // Recipients of copies may be anyone, but approvers must have one of the requested roles, so
      // no roles means no approvers. Names match in part, login names only as a whole.
      const found = people.filter(
        ({ name, loginName, roleId }) =>
          (isForCopies || RoleSysNos.includes(roleId)) && (name.includes(KeyWords) || loginName === KeyWords),
      );
      // Pages count from 0: index 1 with size 10 starts at row 10. The total is taken from the
      // rows before the cut.
      const start = PageIndex * PageSize;
      const data = found.slice(start, start + PageSize).map(describeUser);
      return c.json(success({ data, recordsTotal: found.length }));
    });
  }

  gateway.get('/auditMgt/auditRecord/auditRecordJson', c => {
    const { nodeCode, businessSysNo = '' } = c.req.query();
    const instance = instances.get(getKey(nodeCode, businessSysNo));
    return c.json(success(instance ? describe(instance) : null));
  });

  gateway.get('/auditMgt/auditRecord/auditHistoryRecordJson', c => {
    const { nodeCode, businessSysNo } = c.req.query();
    const instance = instances.get(getKey(nodeCode, businessSysNo));
    if (!instance?.isPassed) return c.json(success([]));
    // Rebuilds the rejected round from a copy dated 6 days earlier: an approval submitted on the
    // 10th shows a round submitted on the 4th and refused on the 5th. REFUSED is spread last to
    // replace the agreed status and memo, and only the first approver's record is sent.
    const { flowName, auditRecordList } = describe({ ...instance, submittedAt: addDays(instance.submittedAt, -6) });
    const reqeustDate = formatToMinutes(addDays(instance.submittedAt, -6));
    return c.json(
      success([{ auditCount: 1, flowName, reqeustDate, auditRecordList: [{ ...auditRecordList[0], ...REFUSED }] }]),
    );
  });
}

/**
 * Without a person the fields are undefined, which JSON leaves out.
 */
const describeApprover = (person?: Person) => ({
  auditUserName: person?.name,
  auditUserLoginName: person?.loginName,
  organizationName: person?.orgName,
});

/** Approvers of the standard flow, one for each role. */
const usualApprovers = flows[0].levels.map((names, index) => ({
  Level: index + 1,
  AuditorList: names.map(roleId => ({ SystemUserSysNo: getStaffInRole(roleId)[0].id })),
}));

/**
 * Needs at least one person in role R04, as the first one becomes the recipient of the copy.
 */
const toInstance = ({ nodeCode, id, time, isPassed }: OlderApproval): Instance => ({
  submittedAt: time,
  isPassed,
  NodeCode: nodeCode,
  BusinessSysNo: id,
  InstanceCcSystemUserList: [{ UserFullName: getStaffInRole('R04')[0].name }],
  InstanceRequestList: { AuditFlowSysNo: flows[0].sysNo, InstanceNodeList: usualApprovers },
});

const WAITING = { auditStatus: 0, auditStatusStr: '待审批' };
const AGREED = { auditStatus: 1, auditStatusStr: '已通过', auditMemo: '情况属实，同意' };
const REFUSED = { auditStatus: 2, auditStatusStr: '已驳回', auditMemo: '附件不完整，请补充现场照片' };

function describe({ submittedAt, isPassed, InstanceCcSystemUserList, InstanceRequestList: request }: Instance) {
  // A passed approval counts two rounds, because it includes the rejected one that the history
  // endpoint returns.
  const auditCount = isPassed ? 2 : 1;
  return {
    auditCount,
    flowName: flows.find(({ sysNo }) => sysNo === request.AuditFlowSysNo)?.flowName,
    flowInstance: {
      editDateStr: formatToMinutes(submittedAt),
      auditCount,
      instanceCcSystemUserList: InstanceCcSystemUserList.map(({ UserFullName }) => ({ userFullName: UserFullName })),
    },
    auditRecordList: request.InstanceNodeList.flatMap(({ Level, AuditorList }, place) =>
      AuditorList.map(({ SystemUserSysNo }) => {
        // The level number serves as the delay in days: level 1 agrees one day after submission,
        // level 2 after two. Waiting approvals have no date.
        const auditDate = isPassed ? formatToMinutes(addDays(submittedAt, Level)) : undefined;
        return {
          id: `${place} ${SystemUserSysNo}`,
          level: Level,
          levelStr: `${levelNames[Level - 1]}级审批`,
          auditDate,
          auditDateStr: auditDate,
          ...(isPassed ? AGREED : WAITING),
          ...describeApprover(findPerson(SystemUserSysNo)),
        };
      }),
    ),
  };
}
