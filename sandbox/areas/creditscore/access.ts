import type { MiddlewareHandler } from 'hono';
import type { Account } from '../../accounts';
import { codedRefused, given } from '../../envelopes';
import type { Env, Services } from '../../services';
import { findOrganization } from '../master-data/organizations';
import { hasOlderApprovals } from '../older-approvals';
import { dictionary } from './dictionary';

const MANAGE = 'quessa_evaluation-manage';

const purchaserKeys = [
  `${MANAGE}_edit`,
  `${MANAGE}_list`,
  `${MANAGE}_delete`,
  `${MANAGE}_confirm`,
  'quessa_evaluation-result_protection-realtime',
  'quessa_regular-evaluate_project-score',
  'quessa_regular-evaluate_organization-score',
];

const functionKeys: Record<string, string[]> = {
  buyer: purchaserKeys,
  buyer2: purchaserKeys,
  supplier: ['quessa_supplier-result_list'],
};

const keysOf = ({ loginName }: Account) => functionKeys[loginName] ?? [];

export const isPurchaser = (account: Account) => account.loginName.startsWith('buyer');

export const usesOlderApprovals = (loginName: string) => loginName === 'buyer2';

/** Whether what an account judges there can be approved at all. */
export const hasApprovals = (account: Account, organizationCode: string) =>
  !usesOlderApprovals(account.loginName) || hasOlderApprovals(organizationCode);

/** A key covers those that it begins. */
export const mayUse = (account: Account, key: string) => keysOf(account).some(own => own.startsWith(key));

export const noPermission = () => codedRefused('您没有权限访问此资源，请联系管理员开通', 403);

export const requires =
  (key: string): MiddlewareHandler<Env> =>
  async (c, next) =>
    mayUse(c.var.account, key) ? next() : c.json(noPermission(), 403);

/** The code by which assessments name the supplier that an account belongs to. */
export const supplierCodeOf = ({ user }: Account) => `GYS${user.companyId}`;

function describe(account: Account) {
  const { user, merridanOrgCode } = account;
  const person = {
    sysNo: user.id,
    loginName: account.loginName,
    userFullName: user.name,
    gender: 1,
    jobTitle: user.position,
    cellPhone: user.mobile,
    email: user.email,
    avatarImageUrl: null,
    palvexOld: usesOlderApprovals(account.loginName),
  };
  if (!isPurchaser(account)) {
    const supplier = { supplierSysNo: user.companyId, supplierCode: supplierCodeOf(account) };
    return { ...person, ...supplier, supplierFlag: '1', supplierName: user.companyName, sourceType: 10 };
  }
  const organization = findOrganization(merridanOrgCode);
  return {
    ...person,
    supplierFlag: '0',
    organizationSysNo: organization?.id,
    organizationCode: merridanOrgCode,
    organizationName: organization?.name,
  };
}

/** Who the user is to the evaluation, what he may do, and the codes of its records. */
export function addAccess({ creditscore }: Services) {
  creditscore.get('/base/v1/authUser/loadAuthUser', c => c.json(given(describe(c.var.account))));

  creditscore.get('/base/v1/authUser/loadFunctionList/:id', c => {
    const isOwn = c.req.param('id') === String(c.var.account.user.id);
    return c.json(isOwn ? given(keysOf(c.var.account).map(functionKey => ({ functionKey }))) : noPermission());
  });

  creditscore.get('/base/v1/dict/selectAll', c => c.json(given(dictionary)));
}
