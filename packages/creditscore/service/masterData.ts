import type { Group, OrganizationRecord } from '@pelloq/choosers/select-tree';

/** Organisation, as returned by the selection screens. */
export type OrganizationChoice = {
  title?: string;
  value?: string;
  /** True if the organisation has sub-organisations, although the name suggests the opposite. */
  isLeaf?: boolean;
  entity: Partial<OrganizationEntity>;
};

export type OrganizationEntity = {
  organizationName: string;
  organizationCode: string;
  sysNo: string | number;
  /** Set if the organisation is selected without its sub-organisations. */
  fakeAddToChildList?: boolean;
};

/** Path through the organisation tree to the level that is displayed. */
export type OrganizationPath = Group<OrganizationRecord>[];

/** Purchase category from the category tree that purchasers use. */
export type CategoryNode = {
  /** Value of the parent category. "0" for top-level categories. */
  pId: string;
  value: string;
  title?: string;
  entity: { categoryCode: string; categoryName: string; children?: CategoryNode[] };
  /** Number of categories with the same parent, including this one. */
  brotherCount?: number;
};

/** Purchase category that a single organisation has defined for its suppliers. */
export type SupplierCategory = {
  id: string | number;
  parentId?: string | number;
  categoryCode: string;
  categoryName: string;
  children?: SupplierCategory[];
  brotherCount?: number;
};

/** Purchase category from the platform's general list, which is the same for all suppliers. */
export type SupplierCategoryNode = {
  id: string | number;
  parentId?: string | number;
  code: string;
  name: string;
  children?: SupplierCategoryNode[];
  brotherCount?: number;
};

export type ProjectRow = {
  projectSysNo: string | number;
  projectName: string;
  organizationCode: string;
  organizationName: string;
  projectOrgCode?: string;
  areaCode?: string;
  areaName?: string;
};

export type SupplierRow = { supplierCode: string; supplierName: string };

export type ContractRow = {
  id: string | number;
  contractCode?: string;
  contractName?: string;
  /** 0 or undefined if the contract applies to all projects. */
  projectId?: string | number;
  projectCode?: string;
  projectName?: string;
  categoryCode?: string;
  categoryName?: string;
  supplierId?: string | number;
  supplierCode?: string;
  supplierName?: string;
};

/**
 * Evaluation dimension: an aspect of a supplier that rules score. Entries with `pId` "0" only group other dimensions.
 */
export type RuleDimension = { pId: string; title: string; value: string; leaf?: boolean };
