/** Role that the user can apply for. The name isn't unique. */
export type RoleOption = { roleId: number | string; roleName: string };

export const includesRole = (roles: RoleOption[], { roleId }: RoleOption) => roles.some(role => role.roleId === roleId);

export const toggleRole = (roles: RoleOption[], role: RoleOption) =>
  includesRole(roles, role) ? roles.filter(({ roleId }) => roleId !== role.roleId) : [...roles, role];
