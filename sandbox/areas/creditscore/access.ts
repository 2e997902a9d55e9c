/*
 * Answers who the current user is and what the account may do, and provides the permission checks
 * for other creditscore routes. Rights depend on the login name alone: `functionKeys` maps it to
 * permission keys, `hasPermission` searches these, and `requirePermission` turns the result into
 * middleware. The handlers read `c.var.account`, so it must be set before they run.
 */
import type { MiddlewareHandler } from 'hono';
import type { Account } from '../../accounts';
import { codeFailure, dataOnly } from '../../envelopes';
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

/**
 * Login names without an entry get no keys, so they fail the permission checks.
 */
const functionKeys: Record<string, string[]> = {
  buyer: purchaserKeys,
  buyer2: purchaserKeys,
  supplier: ['quessa_supplier-result_list'],
};

const getPermissionKeys = ({ loginName }: Account) => functionKeys[loginName] ?? [];

/**
 * This goes by the prefix, while `functionKeys` needs the exact name. A new login such as `buyer3`
 * would count as a purchaser but have no permissions until it is added there.
 */
export const isPurchaser = (account: Account) => account.loginName.startsWith('buyer');

export const usesOlderApprovals = (loginName: string) => loginName === 'buyer2';

/** Whether an approval is available for assessments that this account creates in the organisation. */
export const canBeApproved = (account: Account, organizationCode: string) =>
  !usesOlderApprovals(account.loginName) || hasOlderApprovals(organizationCode);

/** Whether the account has this permission. A prefix of a permission key is enough. */
export const hasPermission = (account: Account, key: string) =>
  getPermissionKeys(account).some(own => own.startsWith(key));

export const permissionFailure = () => codeFailure('您没有权限访问此资源，请联系管理员开通', 403);

/**
 * A refused request never reaches `next`, so the route's handler doesn't run. The HTTP status is
 * 403 here, while `loadFunctionList` sends the same body with the default status 200.
 */
export const requirePermission =
  (key: string): MiddlewareHandler<Env> =>
  async (c, next) =>
    hasPermission(c.var.account, key) ? next() : c.json(permissionFailure(), 403);

/** Returns the supplier code that assessments use for the account's company. */
export const getSupplierCode = ({ user }: Account) => `GYS${user.companyId}`;

/**
 * Suppliers and purchasers share the personal fields but get different company fields, told apart
 * by `supplierFlag`.
 */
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
    const supplier = { supplierSysNo: user.companyId, supplierCode: getSupplierCode(account) };
    return { ...person, ...supplier, supplierFlag: '1', supplierName: user.companyName, sourceType: 10 };
  }
  // If the organisation isn't found, its id and name are undefined and therefore absent from the
  // JSON.
  const organization = findOrganization(merridanOrgCode);
  return {
    ...person,
    supplierFlag: '0',
    organizationSysNo: organization?.id,
    organizationCode: merridanOrgCode,
    organizationName: organization?.name,
  };
}

/** Adds the endpoints for the current user, the user's permissions and the labels of status codes. */
export function addAccessRoutes({ creditscore }: Services) {
  creditscore.get('/base/v1/authUser/loadAuthUser', c => c.json(dataOnly(describe(c.var.account))));

  creditscore.get('/base/v1/authUser/loadFunctionList/:id', c => {
    // Path parameters are strings, so the user's id is converted before the strict comparison.
    const isOwn = c.req.param('id') === String(c.var.account.user.id);
    return c.json(
      isOwn ? dataOnly(getPermissionKeys(c.var.account).map(functionKey => ({ functionKey }))) : permissionFailure(),
    );
  });

  creditscore.get('/base/v1/dict/selectAll', c => c.json(dataOnly(dictionary)));
}
