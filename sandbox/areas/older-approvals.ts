import { daysFromToday, minutesFromNow } from '../dates';
import type { Services } from '../services';
import { addressOf } from '../services';
import { inRole, type Person, people, personWithId, roles } from './approvals/people';

/** This service tells success by a code of 0. */
const done = (data: unknown = null) => ({ code: 0, desc: '操作成功', data });
const refused = (desc: string) => ({ code: 500, desc, data: null });

const Node = { ASSESSMENT: '10001', APPEAL: '10003' };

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

type Instance = {
  submittedAt: string;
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

const toMinute = (time: string) => time.slice(0, 16).replace('T', ' ');
const moment = (days: number, clock: string) => toMinute(daysFromToday(days, clock));

/** The way of approval that the organisations used before the approval center; some of them still do. */
export function addOlderApprovals({ gateway }: Services) {
  const instances = new Map<string, Instance>();
  const keyOf = (nodeCode?: string, business?: string | number) => `${nodeCode} ${business}`;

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
      submittedAt: toMinute(minutesFromNow(0)),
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
    if (instance) return c.json(done(describeOngoing(instance)));
    const records = approvedRecords(-6, addressOf(c, 'files', '/photos/site-2.jpg'));
    return c.json(
      done({
        flowName: flows[0].flowName,
        flowInstance: {
          editDateStr: moment(-5, '16:20'),
          auditCount: Number(businessSysNo) % 2 === 0 ? 2 : 1,
          instanceCcSystemUserList: [{ userFullName: inRole('R04')[0]?.name }],
        },
        auditRecordList: records,
      }),
    );
  });

  gateway.get('/auditMgt/auditRecord/auditHistoryRecordJson', c => {
    const [first] = approvedRecords(-12);
    const rejected = { ...first, auditStatus: 2, auditStatusStr: '已驳回', auditMemo: '附件不完整，请补充现场照片' };
    const earlier = { auditCount: 1, flowName: flows[0].flowName, reqeustDate: moment(-12, '09:10') };
    return c.json(done([{ ...earlier, auditRecordList: [rejected] }]));
  });
}

const describeApprover = (person?: Person) => ({
  auditUserName: person?.name,
  auditUserLoginName: person?.loginName,
  organizationName: person?.orgName,
});

function approvedRecords(day: number, attachment?: string) {
  return levelsOf(flows[0]).flatMap(({ level, levelStr, auditFlowNodeSystemUserList }) =>
    auditFlowNodeSystemUserList.map(({ sysNo, systemUserSysNo }, place) => ({
      id: sysNo,
      level,
      levelStr: `${levelStr}级审批`,
      auditDate: moment(day + level, `1${place}:30`),
      auditDateStr: moment(day + level, `1${place}:30`),
      auditStatus: 1,
      auditStatusStr: '已通过',
      auditMemo: place === 0 ? '情况属实，同意' : undefined,
      fileAttachments:
        attachment && level === 1 && place === 0 ? [{ absoluteUrl: attachment, name: '现场照片.jpg' }] : [],
      ...describeApprover(inRole(systemUserSysNo)[0]),
    })),
  );
}

function describeOngoing({ submittedAt, InstanceCcSystemUserList, InstanceRequestList: request }: Instance) {
  return {
    flowName: flows.find(({ sysNo }) => sysNo === request.AuditFlowSysNo)?.flowName,
    flowInstance: {
      editDateStr: submittedAt,
      auditCount: 1,
      instanceCcSystemUserList: InstanceCcSystemUserList.map(({ UserFullName }) => ({ userFullName: UserFullName })),
    },
    auditRecordList: request.InstanceNodeList.flatMap(({ Level, AuditorList }, place) =>
      AuditorList.map(({ SystemUserSysNo }) => ({
        id: `${place} ${SystemUserSysNo}`,
        level: Level,
        levelStr: `${levelNames[Level - 1]}级审批`,
        auditStatus: 0,
        auditStatusStr: '待审批',
        ...describeApprover(personWithId(SystemUserSysNo)),
      })),
    ),
  };
}
