import type { AppScreenProps } from '@pelloq/navigation';
import type { ApprovalListSearchType } from './codes';
import type { ApprovalMember } from './records';

type NoParams = undefined;

export type ApprovalMemberSearchParams = {
  /** Receives the selection before the screen closes. */
  onConfirm?: (members: ApprovalMember[]) => void;
  /** False for exactly one member. */
  multi?: boolean;
  max?: number;
  /** Where the search starts; the current user's organisation unless given. */
  orgCode?: string;
  /** Whether only people of the role below can be chosen. */
  isByRole?: boolean;
  roleId?: string;
  roleName?: string;
  /** "approval" when approvers are chosen; anything else for those who get a copy. */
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
  /** The business record's id, unless `submitAction` brings it. */
  businessSysNo?: string;
  orgFormData?: Record<string, unknown>;
  /** Called after a successful submission, when the launch screen has closed. */
  submitCallback?: (success: boolean) => void;
  /**
   * Saves the business record first and hands on the request with its id. `next` gives whether the approval has begun; who
   * finds later that it has, though its answer was lost, gives true.
   */
  submitAction?: (
    request: ApprovalSubmitRequest,
    next: (request: ApprovalSubmitRequest) => Promise<boolean>,
    // biome-ignore lint/suspicious/noConfusingVoidType: most callers have nothing to give
  ) => void | Promise<unknown>;
};

type OperationParams = { processInstanceId: string; onComplete?: () => void };

/** The screens in the order of their registration; the package opens with the first. */
export type ApprovalRoutes = {
  TestPage: NoParams;
  ApprovalListScreen: { searchType?: ApprovalListSearchType } | undefined;
  /** `searchType` is the list that the instance was opened from: without one there is nothing to be done with it. */
  ApprovalDetailScreen: { processInstanceId: string; searchType?: ApprovalListSearchType | string };
  ApprovalCCScreen: OperationParams;
  ApprovalAgreeScreen: OperationParams & { agree?: boolean };
  ApprovalRejectScreen: OperationParams & { rollbackModifyEnable?: boolean; currentLevel?: number; source?: number };
  ApprovalForwardScreen: OperationParams;
  ApprovalMemberSearchScreen: ApprovalMemberSearchParams | undefined;
  LowCodeTest: NoParams;
  /** `customProps` is the JSON text of a record. */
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
