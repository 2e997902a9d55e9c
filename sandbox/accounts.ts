/*
 * Holds the sample users and hands out copies of them that request handlers may change. The
 * constant list keeps plain passwords, while the copies carry the hashes that sign-in and password
 * checks compare. Handlers change these account objects in place, so a new email or phone number
 * shows up in later requests. State that doesn't belong in the account itself is kept beside it
 * through memoizeByAccount.
 */
import { md5 } from './hash';
import { purchaser, suppliers } from './samples/companies';

/**
 * Sample accounts. `id` identifies the login account, `userId` the person behind it. Some endpoints take one, some the
 * other.
 */
const people = [
  {
    loginName: 'supplier',
    password: 'Abc12345',
    rights: ['member', 'INVITE_REGISTER_APP', 'UCENTER_BILL_MANAGE_EDIT', 'project'],
    merridanOrgCode: '000100010001',
    user: {
      id: 100201,
      userId: '500201',
      companyId: suppliers[0].companyId,
      companyName: suppliers[0].name,
      orgCode: '420100058001',
      name: suppliers[0].contact.name,
      nickname: '立新',
      idRealName: '陈立新',
      idIsVerified: 1,
      mobile: suppliers[0].contact.phone,
      email: 'chenlixin@hengze.example',
      qq: '10000001',
      position: '市场经营部经理',
      isAdminUser: true,
      createTime: Date.parse('2024-10-11T09:26:08+08:00'),
    },
  },
  {
    loginName: 'supplier2',
    password: 'Abc12345',
    rights: [],
    merridanOrgCode: '000100010002',
    user: {
      id: 100305,
      userId: '500305',
      companyId: suppliers[1].companyId,
      companyName: suppliers[1].name,
      orgCode: '510100058002',
      name: suppliers[1].contact.name,
      nickname: '',
      idRealName: '',
      idIsVerified: 0,
      mobile: suppliers[1].contact.phone,
      email: '',
      qq: '',
      position: '',
      isAdminUser: false,
      createTime: Date.parse('2026-12-26T15:40:31+08:00'),
    },
  },
  {
    loginName: 'buyer',
    password: 'Abc12345',
    rights: ['member', 'project'],
    merridanOrgCode: purchaser.code,
    user: {
      id: 200118,
      userId: '500118',
      companyId: 10003,
      companyName: purchaser.name,
      orgCode: '000100010003',
      name: '刘思远',
      nickname: '思远',
      idRealName: '刘思远',
      idIsVerified: 1,
      mobile: '13800000003',
      email: 'liusiyuan@merridan.example',
      qq: '',
      position: '物资采购主管',
      isAdminUser: false,
      createTime: Date.parse('2022-12-03T10:05:17+08:00'),
    },
  },
  {
    loginName: 'buyer2',
    password: 'Abc12345',
    rights: ['member', 'project'],
    merridanOrgCode: purchaser.code,
    user: {
      id: 200126,
      userId: '500126',
      companyId: 10003,
      companyName: purchaser.name,
      orgCode: '000100010003',
      name: '方静怡',
      nickname: '静怡',
      idRealName: '方静怡',
      idIsVerified: 1,
      mobile: '13800000004',
      email: 'fangjingyi@merridan.example',
      qq: '',
      position: '商务合约经理',
      isAdminUser: false,
      createTime: Date.parse('2019-05-20T09:12:44+08:00'),
    },
  },
];

/**
 * Derived from the samples, so a field added to them becomes part of the type. Code that builds an
 * account by hand, as the registration endpoint does, then has to supply that field too.
 */
export type Account = (typeof people)[number];

/** Returns fresh copies of the sample accounts. Passwords are stored as MD5 hashes, as the app sends them. */
export const createAccounts = (): Account[] =>
  structuredClone(people).map(person => ({ ...person, password: md5(person.password) }));

/** Creates a separate state for each account on first access and returns the same one afterwards. */
export function memoizeByAccount<State>(create: (account: Account) => State) {
  // Each call of memoizeByAccount has its own map, so two areas that use it don't share state.
  const states = new Map<string, State>();
  return (account: Account) => {
    // The key is the login name and not the object, so another copy of the same account finds the
    // same state. A null or undefined state counts as absent and would be created again on the
    // next access.
    const state = states.get(account.loginName) ?? create(account);
    // Callers get the stored object itself. Changing it in place, as the agreement endpoint does
    // with isConfirmed, is enough to keep the change.
    states.set(account.loginName, state);
    return state;
  };
}
