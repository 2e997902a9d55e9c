/**
 * Converts project conditions to the URL and body of a request. `permissionParam` replaces `param`
 * completely, without merging, and its mere presence, even as an empty object, selects the
 * endpoint with permissions.
 */
type Conditions = { orgCode?: string; projectNos?: string[]; onlyShowPalvexV1Has?: boolean };

export type ProjectConditions = {
  param?: Conditions;
  /** If set, shows only projects that the user has permission for. `resKey` defaults to "auto". */
  permissionParam?: Conditions & { resKey?: string; projectUserPermissionOpen?: boolean };
  /** Statuses of projects to exclude, as codes of `BasicProjectStatusEnum`. */
  excludeProjectStatus?: number[];
  orgSub?: boolean;
};

const service = '/ifs/mdm/api/new/open/project';
const defaultOrgCode = '00010100';

export function getProjectListRequest({ param, permissionParam, excludeProjectStatus, orgSub }: ProjectConditions) {
  const { projectNos, onlyShowPalvexV1Has, orgCode = '' } = permissionParam ?? param ?? {};
  const common = {
    projectNos,
    onlyShowPalvexV1Has,
    ...(excludeProjectStatus?.length
      ? { projectStatus: excludeProjectStatus, projectStatusForward: false }
      : undefined),
    leafFlag: orgSub,
  };
  if (!permissionParam) {
    return { url: `${service}/pageWithoutAuth`, data: { orgCode: orgCode || defaultOrgCode, ...common } };
  }
  const { resKey, projectUserPermissionOpen } = permissionParam;
  // The organization is sent only along with the default `resKey`. With `{ resKey: 'bid', orgCode:
  // '01' }` the scope is just `{ resKey: 'bid' }`, while `{}` gives "auto" and the default
  // organization.
  const scope = resKey ? { resKey } : { resKey: 'auto', orgCode: orgCode || defaultOrgCode };
  return { url: `${service}/pageWithAuth`, data: { ...scope, projectUserPermissionOpen, ...common } };
}
