import { KeyValueStorage } from '@pelloq/platform/storage';

/** Path prefix of the approval service. It depends on the environment and is read only when the app starts. */
export const auditApiPrefix = KeyValueStorage.getItem('runtime-environment') === 'qa' ? '/api/uac2' : '/api/uac';

const FLOW = `${auditApiPrefix}/v1/admin/audit/flow`;
const USERS = '/ifs/ostrel/api/ostrel/web/open/v1/user';
const ORGANIZATIONS = '/ifs/ostrel/api/ostrel/web/open/v1/organization';

/** Paths of the approval center's services, requested with the `audit` HTTP client. */
export const AppURL = {
  INSTANCE: {
    PAGE: `${FLOW}/instance/queryAuditFlowInstancePage`,
    FIND_AUDIT_NODE: `${FLOW}/instance/findAuditNode`,
    READ_TAG: `${FLOW}/instance/readTag`,
    RECORD: `${FLOW}/instance/record`,
    HISTORY: `${FLOW}/instance/history`,
    LAST_INSTANCE_ID: `${FLOW}/instance/lastAuditFlowInstanceId`,
    TASK_ID: `${FLOW}/instance/getTaskId`,
    APPROVED_USERS: `${FLOW}/instance/listApprovedUsers`,
    AUDIT: `${FLOW}/instance/audit`,
    FORWARD: `${FLOW}/instance/forward`,
    REVOKE: `${FLOW}/instance/revoke`,
    /** GET returns the approvers who can be reminded, POST reminds them. */
    REMIND: `${FLOW}/instance/remind`,
    ROLLBACK: `${FLOW}/instance/rollback`,
    COMEBACK: `${FLOW}/instance/comeback`,
    RESUBMIT: `${FLOW}/instance/resubmit`,
    ADD_SIGN: `${FLOW}/instance/addSign`,
    CARBON_COPY: `${FLOW}/instance/carbonCopy`,
    SUBMIT: `${FLOW}/instance/submit/once`,
  },
  FLOW: {
    LIST: `${FLOW}/queryAuditFlowList`,
    LINKS: `${FLOW}/getAuditLink`,
  },
  ACCOUNT: {
    CURRENT_USER: '/ifs/ostrel/web/common/v1/user/currentUser',
    CURRENT_USER_TEST: '/ifs/ostrel/api/ostrel/web/common/v1/user/currentUser',
    USERS_OF_ORGANIZATION: `${USERS}/pageSimpleInfoByOrgRole`,
    USERS_OF_ROLE: `${USERS}/pageSimpleInfoByRole`,
    ORGANIZATIONS: `${ORGANIZATIONS}/page/byCode/search`,
    ORGANIZATIONS_UPWARD: `${ORGANIZATIONS}/list/upward/byCode`,
  },
  TEMPLATE: '/ifs/varrick/web/admin/v1/template/detail/by/form/and/org',
} as const;
