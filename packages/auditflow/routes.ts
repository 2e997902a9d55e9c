import type { AppScreenProps } from '@pelloq/navigation';

/** User who can approve or receive a copy. Passed on exactly as the service sends it. */
export type AuditUser = {
  sysNo: number | string;
  userFullName?: string;
  organizationName?: string;
  loginName?: string;
  jobTitle?: string;
};

/**
 * Sends the approval request with additional fields. Resolves to true on success. Otherwise shows the error to the user
 * and resolves to null.
 */
export type SendInstance = (fields?: object) => Promise<true | null>;

export type AuditFlowScreenParams = {
  /** Organization whose approval flows can be selected. The flows also depend on the business step (`nodeCode`). */
  organizationCode: string;
  nodeCode: string;
  title?: string;
  headerTitle?: string;
  /** Additional fields for the request that loads the flows. */
  extraParams?: object;
  /**
   * Called when the user presses "提交审批" (submit for approval). Has to save the caller's record, submit it for approval
   * and leave the screen. The submission counts as pending until the returned promise settles.
   *
   * `sendCheckHttpRq` checks the approval request, `sendSubmitHttpRq` submits it. Their promises settle even if the
   * user has left the screen.
   */
  handleOk: (senders: { sendCheckHttpRq: SendInstance; sendSubmitHttpRq: SendInstance }) => Promise<unknown>;
};

export type SelectApproverScreenParams = {
  title?: string;
  /** ID of the role whose users can be selected. */
  RoleSysNos?: number | string;
  selectedApprover?: AuditUser[];
  /** Whether to list the users who may receive a copy, instead of the users with a role. */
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
