import type { AppScreenProps } from '@pelloq/navigation';

/** Told apart by `sysNo`; handed on as the service gives them. */
export type AuditUser = {
  sysNo: number | string;
  userFullName?: string;
  organizationName?: string;
  loginName?: string;
  jobTitle?: string;
};

/** Sends what the user has chosen, with further fields; gives true once the service has taken it, and else tells why. */
export type SendInstance = (fields?: object) => Promise<true | null>;

export type AuditFlowScreenParams = {
  /** Whose flows are offered, and at which point of the business. */
  organizationCode: string;
  nodeCode: string;
  title?: string;
  headerTitle?: string;
  /** Added to the request for the flows. */
  extraParams?: object;
  /**
   * Called by "提交审批": saves the caller's record, sends it into approval and leaves the screen. Both senders settle also
   * when the user has left, so the submission runs exactly as long as the promise of `handleOk`.
   */
  handleOk: (senders: { sendCheckHttpRq: SendInstance; sendSubmitHttpRq: SendInstance }) => Promise<unknown>;
};

export type SelectApproverScreenParams = {
  title?: string;
  /** The role whose users are offered. */
  RoleSysNos?: number | string;
  selectedApprover?: AuditUser[];
  /** Offers those who may get a copy, in place of a role's users. */
  isCcUser?: boolean;
  keyWords?: string;
  callback?: (users: AuditUser[], keyWord: string) => void;
};

export type AuditFlowRoutes = {
  AuditFlowScreen: AuditFlowScreenParams;
  SelectApproverScreen: SelectApproverScreenParams;
};

export type AuditFlowProps<Name extends keyof AuditFlowRoutes> = AppScreenProps<AuditFlowRoutes, Name>;

export const RouterNames = {
  AuditFlowScreen: 'AuditFlowScreen',
  SelectApproverScreen: 'SelectApproverScreen',
} as const satisfies { [Name in keyof AuditFlowRoutes]: Name };
