export enum AreaTreeSelectLevelEnum {
  Region = -1,
  Province = 1,
  City = 2,
  District = 3,
  Street = 4,
}

export enum OrganizationTypeEnum {
  Company = 0,
  Department = 1,
  Custom = 2,
}

export enum SearchTypeEnum {
  sub = 'sub',
}

export enum BasicProjectStatusEnum {
  NotUnderConstruction = 0,
  UnderConstruction = 1,
  Shutdown = 2,
  WaitAccept = 3,
  Completed = 10,
  Other = 99,
}

export enum BasicSystemCategoryServiceTypeEnum {
  Material = 0,
  Subcontract = 1,
}

export enum BasicSystemCategoryTypeEnum {
  Material = 0,
  Equipment = 1,
  LaborSubcontract = 2,
  SpecialtySubcontract = 3,
  SpecialtyService = 4,
  Lease = 5,
}

/** IDs of the root categories for materials and products in the test environments. */
export const ROOTIDLIST_QA_OR_DEV = ['3137'];
/** IDs of the root categories for materials and products in staging and production. */
export const ROOTIDLIST_STG_OR_PRD = ['1832', '4270'];
