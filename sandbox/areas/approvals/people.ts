import { createAccounts } from '../../accounts';
import { createRandom } from '../../random';
import { group, purchaser } from '../../samples/companies';
import { findOrganization, getOrganizationsBelow } from '../master-data/organizations';

/** An employee of the purchasing group. Approval flows select approvers by `roleId`. */
export type Person = {
  id: string;
  name: string;
  orgCode: string;
  orgName: string;
  position: string;
  roleId: string;
  loginName: string;
  mobile: string;
};

const surnames = [...'赵钱孙李周吴郑王冯陈褚卫蒋沈韩杨朱秦许何吕施张孔曹严华金魏陶姜谢邹柏章苏潘葛范彭'];
const givenNames =
  '建国 海燕 德胜 雪梅 志强 丽娟 文博 晓东 秀英 振华 思琪 永康 佳慧 国栋 雨桐 立军 慧敏 成刚 婉清 子豪 春兰 浩然 玉珍 明哲 欣怡 少华 红霞 天佑 若曦 大伟 静 磊 洋 艳 勇 杰 娜 涛 敏 超'.split(
    ' ',
  );

export const roles = [
  { roleId: 'R01', roleName: '项目经理' },
  { roleId: 'R02', roleName: '商务合约经理' },
  { roleId: 'R03', roleName: '物资采购主管' },
  { roleId: 'R04', roleName: '财务资金经理' },
  { roleId: 'R05', roleName: '质量安全总监' },
  { roleId: 'R06', roleName: '分管副总经理' },
];

const accounts = createAccounts().map(
  ({ loginName, merridanOrgCode, user }): Person => ({
    id: user.userId,
    name: user.name,
    orgCode: merridanOrgCode,
    orgName: loginName.startsWith('buyer') ? (findOrganization(merridanOrgCode)?.name ?? '') : user.companyName,
    position: user.position,
    roleId: 'R03',
    loginName,
    mobile: user.mobile,
  }),
);

const staff = accounts.filter(({ loginName }) => loginName.startsWith('buyer'));

/**
 * The sample supplier's user. Approves records about the supplier's own company, but isn't part of the purchasing
 * group's staff.
 */
export const [supplier] = accounts;

function createPeople() {
  const { pick } = createRandom('approval people');
  const home = Array<string>(24).fill(purchaser.code);
  const branches = getOrganizationsBelow(purchaser.code).flatMap(branch => (branch ? [branch.code, branch.code] : []));
  const others = getOrganizationsBelow(group.code).flatMap(company => (company ? [company.code, company.code] : []));

  return [...home, ...branches, ...others].map((orgCode, index): Person => {
    const { roleId, roleName } = roles[index % roles.length];
    return {
      id: String(300_001 + index),
      name: surnames[(index * 7) % surnames.length] + pick(givenNames),
      orgCode,
      orgName: findOrganization(orgCode)?.name ?? '',
      position: roleName,
      roleId,
      loginName: `merridan${String(1001 + index)}`,
      mobile: `139${String(20_000_017 + index * 7919)}`,
    };
  });
}

export const people = [...staff, ...createPeople()];

/** Finds a user who can be the applicant of an approval. Throws if there is none. */
export function getPersonByLoginName(loginName: string) {
  const found = [...accounts, ...people].find(person => person.loginName === loginName);
  if (!found) throw new Error(`No user with the login name ${loginName}`);
  return found;
}

export const findPerson = (id: string | number) => people.find(person => person.id === String(id));

/** Returns the employees of the purchasing company who have this role, without the sandbox accounts. */
export const getStaffInRole = (roleId: string) =>
  people.filter(person => person.orgCode === purchaser.code && person.roleId === roleId && !staff.includes(person));

export const [buyer, secondBuyer] = staff;

/** Whether this user has a sandbox account to sign in with. */
export const hasAccount = ({ id }: Person) => accounts.some(person => person.id === id);
