/** Creates an enum whose values equal their names. */
const codes = <Code extends string>(...names: Code[]) =>
  Object.fromEntries(names.map(name => [name, name])) as { [Name in Code]: Name };

/**
 * `codes` keeps the literal types, so `ContractStatusEnum.CONFIRMED` has both the value and the
 * type "CONFIRMED". Unlike the other values, "total" is in lower case, so changing the case of a
 * value before comparing it would break the match.
 */
export const ContractStatusEnum = codes(
  'PREPARATION',
  'UNDER_APPROVAL',
  'APPROVED',
  'APPROVAL_FAILED',
  'SIGNATURE_APPROVAL',
  'SIGNATURE_APPROVED',
  'SIGNATURE_APPROVAL_FAILED',
  'DELETED',
  'SHELF_ON',
  'SHELF_OFF',
  'total',
  'CONFIRMING',
  'SIGNING',
  'SIGNATURE_COMPLETED',
  'CONFIRM_REJECTION',
  'CONFIRMED',
  'TERMINATING',
  'TERMINATED',
  'ABOLISHED',
  'ARCHIVED',
);
/**
 * Union of the names above. Sharing the constant's name lets one import serve as both value and
 * type.
 */
export type ContractStatusEnum = keyof typeof ContractStatusEnum;

/** Statuses of a contract that its supplier can see. */
export const SupplierContractStatus = codes(
  'CONFIRMING',
  'CONFIRM_REJECTION',
  'CONFIRMED',
  'SIGNING',
  'SIGNATURE_COMPLETED',
  'ABOLISHED',
  'TERMINATING',
  'TERMINATED',
  'ARCHIVED',
);
/**
 * Each of these names is also in `ContractStatusEnum`, so a supplier status can be passed where a
 * contract status is expected. The reverse fails to compile, because "DELETED", for example, isn't
 * in this union.
 */
export type SupplierContractStatus = keyof typeof SupplierContractStatus;

export const ProcessNodeStatusEnum = codes('INITIALIZATION', 'PROGRESSING', 'FINISH');
export type ProcessNodeStatusEnum = keyof typeof ProcessNodeStatusEnum;

export const ContractSignWayEnum = codes('ONLINE', 'OFFLINE');
export type ContractSignWayEnum = keyof typeof ContractSignWayEnum;

/** Phases of a contract. */
export const ContractNodeEnum = codes('CONFIRMATION', 'SIGNATURE', 'PERFORMANCE', 'TERMINATION', 'ABOLISH', 'ARCHIVE');
export type ContractNodeEnum = keyof typeof ContractNodeEnum;

/** Purchasing system in which a contract was created. */
export const ContractSource = codes('CENTRALIZED_PURCHASING_V1', 'CENTRALIZED_PURCHASING_V2');
export type ContractSource = keyof typeof ContractSource;

export const CONTRACT_SIGN_TYPE = codes('MAJOR_CONTRACT', 'CHANGE_CONTRACT', 'SUPPLEMENTARY_PACT');
export type CONTRACT_SIGN_TYPE = keyof typeof CONTRACT_SIGN_TYPE;

/**
 * Documents that a user can view or sign in Bexmont, the service for signing contracts: the contract itself or its
 * termination.
 */
export const BEXMONT_AUTH_TYPE = codes('COMPLETE_SIGNATURE', 'TERMINATED_CONTRACT');
export type BEXMONT_AUTH_TYPE = keyof typeof BEXMONT_AUTH_TYPE;

/**
 * Covers each `SupplierContractStatus`, in the order of that enum. The array type doesn't enforce
 * this: a status added there compiles even without a label here.
 */
export const statusArr: { lable: string; value: SupplierContractStatus }[] = [
  { value: 'CONFIRMING', lable: '待确认' },
  { value: 'CONFIRM_REJECTION', lable: '确认不通过' },
  { value: 'CONFIRMED', lable: '确认通过' },
  { value: 'SIGNING', lable: '签章中' },
  { value: 'SIGNATURE_COMPLETED', lable: '签章完成' },
  { value: 'ABOLISHED', lable: '已作废' },
  { value: 'TERMINATING', lable: '解除中' },
  { value: 'TERMINATED', lable: '已解除' },
  { value: 'ARCHIVED', lable: '已归档' },
];

/**
 * The `Record` type requires a label for each sign type, so adding a name to `CONTRACT_SIGN_TYPE`
 * fails to compile until it has one here.
 */
export const SignTypeLabelMap: Record<CONTRACT_SIGN_TYPE, string> = {
  MAJOR_CONTRACT: '主合同',
  CHANGE_CONTRACT: '变更合同',
  SUPPLEMENTARY_PACT: '补充协议',
};
