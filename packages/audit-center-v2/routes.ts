import type { AppScreenProps } from '@pelloq/navigation';
import type { ApprovalListSearchType } from './codes';
import type { ApprovalMember } from './records';

type NoParams = undefined;

export type ApprovalMemberSearchParams = {
  /** Called with the selected users before the screen closes. */
  onConfirm?: (members: ApprovalMember[]) => void;
  /** False to allow only one selected user. */
  multi?: boolean;
  max?: number;
  /** Organization where the search starts. Defaults to the current user's organization. */
  orgCode?: string;
  /** Whether only users with the given role can be selected. */
  isByRole?: boolean;
  roleId?: string;
  roleName?: string;
  /** "approval" for selecting approvers, anything else for users who receive a copy. */
  searchType?: string;
  selectUsers?: ApprovalMember[];
};

export type ApprovalSubmitRequest = {
  nodeCode?: string;
  organizationCode?: string;
  businessSysNo?: string;
  formData?: Record<string, unknown>;
  instance: {
    requestType: 0;
    flowId?: string;
    title?: string;
    instanceNodes?: { level: number; nodeId: string; operators?: ({ userId: string } | { roleId: string })[] }[];
  };
  cc?: { id: string; name: string }[];
};

export type ApprovalLaunchFlowParams = {
  orgCode?: string;
  nodeCode?: string;
  /** ID of the business record. Omit if `submitAction` adds it. */
  businessSysNo?: string;
  orgFormData?: Record<string, unknown>;
  /** Called after a successful submission and after the screen has closed. */
  submitCallback?: (success: boolean) => void;
  /**
   * Saves the business record and then calls `next` with the request, including the record's ID. `next` submits the
   * approval and resolves to whether this succeeded.
   *
   * If `next` resolves to false because the response was lost, but the approval was in fact submitted, `submitAction`
   * has to return true.
   */
  submitAction?: (
    request: ApprovalSubmitRequest,
    next: (request: ApprovalSubmitRequest) => Promise<boolean>,
    // biome-ignore lint/suspicious/noConfusingVoidType: most callers have nothing to give
  ) => void | Promise<unknown>;
};

type OperationParams = { processInstanceId: string; onComplete?: () => void };

/**
 * Parameters of the approval screens. If the approval center is opened without the name of a screen, the first one
 * opens.
 */
export type ApprovalRoutes = {
  TestPage: NoParams;
  ApprovalListScreen: { searchType?: ApprovalListSearchType } | undefined;
  /** `searchType` is the list from which the approval was opened. Without it, the approval is read-only. */
  ApprovalDetailScreen: { processInstanceId: string; searchType?: ApprovalListSearchType | string };
  ApprovalCCScreen: OperationParams;
  ApprovalAgreeScreen: OperationParams & { agree?: boolean };
  ApprovalRejectScreen: OperationParams & { rollbackModifyEnable?: boolean; currentLevel?: number; source?: number };
  ApprovalForwardScreen: OperationParams;
  ApprovalMemberSearchScreen: ApprovalMemberSearchParams | undefined;
  LowCodeTest: NoParams;
  /** `customProps` contains additional props for the low-code page, as a JSON string of an object. */
  ApprovalBillDetailScreen: { formCode: string; orgCode?: string; customProps?: string };
  ApprovalLaunchFlowScreen: ApprovalLaunchFlowParams | undefined;
  ApprovalCountersignScreen: OperationParams & { orSign?: boolean };
};

export type ApprovalScreenProps<Name extends keyof ApprovalRoutes> = AppScreenProps<ApprovalRoutes, Name>;

export const RouterNames = {
  TestPage: 'TestPage',
  ApprovalListScreen: 'ApprovalListScreen',
  ApprovalDetailScreen: 'ApprovalDetailScreen',
  ApprovalCCScreen: 'ApprovalCCScreen',
  ApprovalAgreeScreen: 'ApprovalAgreeScreen',
  ApprovalRejectScreen: 'ApprovalRejectScreen',
  ApprovalForwardScreen: 'ApprovalForwardScreen',
  ApprovalMemberSearchScreen: 'ApprovalMemberSearchScreen',
  LowCodeTest: 'LowCodeTest',
  ApprovalBillDetailScreen: 'ApprovalBillDetailScreen',
  ApprovalLaunchFlowScreen: 'ApprovalLaunchFlowScreen',
  ApprovalCountersignScreen: 'ApprovalCountersignScreen',
} as const satisfies { [Name in keyof ApprovalRoutes]: Name };
