/** Purchasing system that a tender comes from. */
export const ProcurementData = {
  V1: 'V1',
  V2: 'V2',
  V1_OLD_FROM_PALVEX: 'V1_OLD_FROM_PALVEX',
  V1_FROM_PELLOQ: 'V1_FROM_PELLOQ',
  ZHAOCAI: 'ZHAOCAI',
} as const;

export type ProcurementData = keyof typeof ProcurementData;

/** Status of a file's review. Used only by other apps that use this package. */
export const FileAuditStatus = { NotAudit: 0, Auditing: 10, Auditing2: 20, Pass: 30, Fail: 50 } as const;
