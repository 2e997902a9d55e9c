// Re-exported for other apps that use this package. This app itself uses only `priceTaxSepTypeEnum`.
import { ContractStatusEnum as AllContractStatuses } from '@pelloq/records/contract-codes';

export {
  BEXMONT_AUTH_TYPE,
  CONTRACT_SIGN_TYPE,
  ContractNodeEnum,
  ContractSignWayEnum,
  ContractSource,
  ProcessNodeStatusEnum,
  SignTypeLabelMap,
  SupplierContractStatus,
  statusArr,
} from '@pelloq/records/contract-codes';

const { PREPARATION, UNDER_APPROVAL, APPROVED, APPROVAL_FAILED, CONFIRMING, CONFIRM_REJECTION, CONFIRMED, ...later } =
  AllContractStatuses;
const { SIGNATURE_APPROVAL, SIGNATURE_APPROVED, SIGNATURE_APPROVAL_FAILED, SIGNING, SIGNATURE_COMPLETED } = later;
const { ABOLISHED, DELETED, SHELF_ON, SHELF_OFF, TERMINATING, TERMINATED, ARCHIVED } = later;

/** Statuses that an order's contract can have, in the order in which the contract goes through them. */
export const ContractStatusEnum = {
  PREPARATION,
  UNDER_APPROVAL,
  APPROVED,
  APPROVAL_FAILED,
  CONFIRMING,
  CONFIRM_REJECTION,
  CONFIRMED,
  SIGNATURE_APPROVAL,
  SIGNATURE_APPROVED,
  SIGNATURE_APPROVAL_FAILED,
  SIGNING,
  SIGNATURE_COMPLETED,
  ABOLISHED,
  DELETED,
  SHELF_ON,
  SHELF_OFF,
  TERMINATING,
  TERMINATED,
  ARCHIVED,
};

/**
 * Whether an order's prices list the tax separately. The order service sends the name, such as "PRICE_TAX_SEP", and not
 * the number.
 */
export enum priceTaxSepTypeEnum {
  NOT_PRICE_TAX_SEP = 0,
  PRICE_TAX_SEP = 1,
  UNKNOW = 2,
}
