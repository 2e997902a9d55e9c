/**
 * Defines the numeric codes of tenders and their display texts; one table of names feeds both the
 * label lookup and the filter options.
 */
export enum ProcurementType {
  MATERIALS_PURCHASE = 0,
  EQUIPMENT_PURCHASE = 1,
  LABOR_SUBCONTRACT = 2,
  PROFESSIONAL_SUBCONTRACT = 3,
  PROFESSIONAL_SERVICE = 4,
  RENTAL_SERVICE = 5,
}

export enum TenderStatus {
  Signup = 1,
  Bidding = 2,
  TenderEnd = 4,
  Unknown = -1,
}

/**
 * The Record type makes the compiler demand a name for each enum member, so a new type can't be
 * left without one.
 */
const typeNames: Record<ProcurementType, string> = {
  [ProcurementType.MATERIALS_PURCHASE]: '物资采购',
  [ProcurementType.EQUIPMENT_PURCHASE]: '设备采购',
  [ProcurementType.LABOR_SUBCONTRACT]: '劳务分包',
  [ProcurementType.PROFESSIONAL_SUBCONTRACT]: '专业分包',
  [ProcurementType.PROFESSIONAL_SERVICE]: '专业服务',
  [ProcurementType.RENTAL_SERVICE]: '租赁服务',
};

/**
 * The cast has no effect at runtime: undefined or an unlisted code such as 9 finds no name and
 * gives '-'.
 */
export const getProcurementTypeText = (type?: number) => typeNames[type as ProcurementType] ?? '-';

/** Options of the tender type filter. The first one stands for all types. */
export const tenderKidArray: { name: string; value?: ProcurementType }[] = [
  { name: '全部' },
  ...Object.entries(typeNames).map(([value, name]) => ({ name, value: Number(value) })),
];

/**
 * TenderEnd, Unknown and undefined all give '-'.
 */
export function getStatusName(status?: number) {
  if (status === TenderStatus.Signup) return '报名中';
  return status === TenderStatus.Bidding ? '投标中' : '-';
}
