import { daysAfter, minutesFromNow, toMinute } from '../dates';
import type { Services } from '../services';
import { inRole, type Person, people, personWithId, roles } from './approvals/people';

/** This service tells success by a code of 0. */
const done = (data: unknown = null) => ({ code: 0, desc: '操作成功', data });
const refused = (desc: string) => ({ code: 500, desc, data: null });

export const Node = { ASSESSMENT: '10001', APPEAL: '10003' };

/** Every third branch decides without them. */
export const hasOlderApprovals = (organizationCode: string) => Number(organizationCode.slice(-4)) % 3 !== 1;

/** Each level names the roles that decide there. */
const flows = [
  { sysNo: 501, flowName: '供应商评价两级审批', auditNodeSysNo: 31, levels: [['R02', 'R03'], ['R06']] },
  { sysNo: 502, flowName: '项目部快速审批', auditNodeSysNo: 31, levels: [['R01']] },
];
const levelNames = ['一', '二', '三'];
const roleName = (roleId: string) => roles.find(role => role.roleId === roleId)?.roleName;
const levelsOf = ({ sysNo, levels }: (typeof flows)[number]) =>
  levels.map((names, index) => ({
    level: index + 1,
    levelStr: levelNames[index],
    auditFlowNodeSystemUserList: names.map((systemUserSysNo, place) => ({
      sysNo: sysNo * 100 + index * 10 + place,
      systemUserSysNo,
      userFullName: roleName(systemUserSysNo),
    })),
  }));

/** A record whose approval began before, and has been refused once if it has passed by now. */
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

/** The way of approval that the organisations used before the approval center; some of them still do. */
export function addOlderApprovals({ gateway }: Services, earlier: OlderApproval[]) {
  const keyOf = (nodeCode?: string, business?: string | number) => `${nodeCode} ${business}`;
  const instances = new Map(earlier.map(each => [keyOf(each.nodeCode, each.id), applicationOf(each)]));

  gateway.get('/auditMgt/auditFlow/loadAuditNodeOrganizationByCode', c => {
    const { nodeCode = '', organizationCode = '' } = c.req.query();
    const isOn = Object.values(Node).includes(nodeCode) && hasOlderApprovals(organizationCode);
    return c.json(done({ commonStatus: isOn ? 1 : 0 }));
  });

  gateway.get('/auditMgt/auditFlow/loadNotAuditBusinessData', c => c.json(done()));
  gateway.get('/auditMgt/auditRecord/loadAuditFlowInstance', c => {
    const { nodeCode, businessSysNo } = c.req.query();
    return c.json(done(instances.has(keyOf(nodeCode, businessSysNo)) ? { status: 1 } : null));
  });

  gateway.post('/auditMgt/auditFlow/loadAuditFlowListByNodeCode', async c => {
    const { nodeCode, organizationCode } = await c.req.json<{ nodeCode?: string; organizationCode?: string }>();
    if (!nodeCode || !organizationCode) return c.json(refused('缺少参数 nodeCode 或 organizationCode'));
    return c.json(done(flows.map(({ levels, ...flow }) => flow)));
  });

  gateway.get('/auditMgt/auditFlow/loadAuditFlow', c => {
    const flow = flows.find(({ sysNo }) => String(sysNo) === c.req.query('sysNo'));
    return c.json(flow ? done({ ...flow, auditFlowNodeList: levelsOf(flow) }) : refused('审批流不存在'));
  });

  const faultOf = (instance?: Instance) =>
    instance?.InstanceRequestList?.InstanceNodeList?.every(({ AuditorList }) => AuditorList.length > 0)
      ? undefined
      : '请为每一级选择审批人';

  gateway.post('/auditMgt/auditFlow/checkAuditFlowInstance', async c => {
    const [instance] = await c.req.json<Instance[]>();
    const fault = faultOf(instance);
    return c.json(fault ? refused(fault) : done());
  });

  gateway.post('/auditMgt/auditFlow/submitAuditFlowInstance', async c => {
    const [instance] = await c.req.json<Instance[]>();
    const fault = faultOf(instance) ?? (instance.BusinessSysNo ? undefined : '缺少业务单据');
    if (fault) return c.json(refused(fault));
    instances.set(keyOf(instance.NodeCode, instance.BusinessSysNo), {
      ...instance,
      submittedAt: minutesFromNow(0),
    });
    return c.json(done());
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
      const found = people.filter(
        ({ name, loginName, roleId }) =>
          (isForCopies || RoleSysNos.includes(roleId)) && (name.includes(KeyWords) || loginName === KeyWords),
      );
      const start = PageIndex * PageSize;
      const data = found.slice(start, start + PageSize).map(describeUser);
      return c.json(done({ data, recordsTotal: found.length }));
    });
  }

  gateway.get('/auditMgt/auditRecord/auditRecordJson', c => {
    const { nodeCode, businessSysNo = '' } = c.req.query();
    const instance = instances.get(keyOf(nodeCode, businessSysNo));
    return c.json(done(instance ? describe(instance) : null));
  });

  gateway.get('/auditMgt/auditRecord/auditHistoryRecordJson', c => {
    const { nodeCode, businessSysNo } = c.req.query();
    const instance = instances.get(keyOf(nodeCode, businessSysNo));
    if (!instance?.isPassed) return c.json(done([]));
    const { flowName, auditRecordList } = describe({ ...instance, submittedAt: daysAfter(instance.submittedAt, -6) });
    const reqeustDate = toMinute(daysAfter(instance.submittedAt, -6));
    return c.json(
      done([{ auditCount: 1, flowName, reqeustDate, auditRecordList: [{ ...auditRecordList[0], ...REFUSED }] }]),
    );
  });
}

const describeApprover = (person?: Person) => ({
  auditUserName: person?.name,
  auditUserLoginName: person?.loginName,
  organizationName: person?.orgName,
});

/** Somebody of each role in the usual flow, as its applicant would have chosen. */
const usualApprovers = flows[0].levels.map((names, index) => ({
  Level: index + 1,
  AuditorList: names.map(roleId => ({ SystemUserSysNo: inRole(roleId)[0].id })),
}));

const applicationOf = ({ nodeCode, id, time, isPassed }: OlderApproval): Instance => ({
  submittedAt: time,
  isPassed,
  NodeCode: nodeCode,
  BusinessSysNo: id,
  InstanceCcSystemUserList: [{ UserFullName: inRole('R04')[0].name }],
  InstanceRequestList: { AuditFlowSysNo: flows[0].sysNo, InstanceNodeList: usualApprovers },
});

const WAITING = { auditStatus: 0, auditStatusStr: '待审批' };
const AGREED = { auditStatus: 1, auditStatusStr: '已通过', auditMemo: '情况属实，同意' };
const REFUSED = { auditStatus: 2, auditStatusStr: '已驳回', auditMemo: '附件不完整，请补充现场照片' };

function describe({ submittedAt, isPassed, InstanceCcSystemUserList, InstanceRequestList: request }: Instance) {
  const auditCount = isPassed ? 2 : 1;
  return {
    auditCount,
    flowName: flows.find(({ sysNo }) => sysNo === request.AuditFlowSysNo)?.flowName,
    flowInstance: {
      editDateStr: toMinute(submittedAt),
      auditCount,
      instanceCcSystemUserList: InstanceCcSystemUserList.map(({ UserFullName }) => ({ userFullName: UserFullName })),
    },
    auditRecordList: request.InstanceNodeList.flatMap(({ Level, AuditorList }, place) =>
      AuditorList.map(({ SystemUserSysNo }) => {
        const auditDate = isPassed ? toMinute(daysAfter(submittedAt, Level)) : undefined;
        return {
          id: `${place} ${SystemUserSysNo}`,
          level: Level,
          levelStr: `${levelNames[Level - 1]}级审批`,
          auditDate,
          auditDateStr: auditDate,
          ...(isPassed ? AGREED : WAITING),
          ...describeApprover(personWithId(SystemUserSysNo)),
        };
      }),
    ),
  };
}
