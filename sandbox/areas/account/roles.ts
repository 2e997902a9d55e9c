/*
 * Offers a fixed list of roles and accepts requests for them. A request is only checked and not
 * recorded, so the account's rights stay as they were.
 */
import { failure, success } from '../../envelopes';
import type { Services } from '../../services';

const names =
  '投标专员 投标负责人 合同管理员 订单管理员 结算专员 财务对账员 履约评价联系人 资质管理员 电子签章经办人 企业信息维护员';
/**
 * Ids follow the order of the names, starting at 3001, so inserting a name shifts the ids after
 * it.
 */
const roles = names.split(' ').map((roleName, index) => ({ roleId: 3001 + index, roleName }));

/** Adds the endpoints by which users request roles from their company's administrator. */
export function addRoleRoutes({ ucenter }: Services) {
  ucenter.post('/ifs/ostrel/app/client/v1/user/queryAssignRoleList', c => c.json(success(roles)));

  ucenter.post('/ifs/ostrel/app/client/v1/user/submitUserRoleAssign', async c => {
    const { roleIds = [] } = await c.req.json<{ roleIds?: number[] }>();
    // The length check is needed because every returns true for an empty list.
    const isKnown = roleIds.length > 0 && roleIds.every(id => roles.some(({ roleId }) => roleId === id));
    return c.json(isKnown ? success(true) : failure('请选择角色'));
  });
}
