/** Role that the user can apply for. The name isn't unique. */
export type RoleOption = { roleId: number | string; roleName: string };

export const holdsRole = (roles: RoleOption[], { roleId }: RoleOption) => roles.some(role => role.roleId === roleId);

export const toggleRole = (roles: RoleOption[], role: RoleOption) =>
  holdsRole(roles, role) ? roles.filter(({ roleId }) => roleId !== role.roleId) : [...roles, role];
