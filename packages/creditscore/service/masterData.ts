import type { Group, OrganizationRecord } from '@pelloq/choosers/select-tree';

/** An organisation as the choosers hand it back. */
export type OrganizationChoice = {
  title?: string;
  value?: string;
  /** Whether it has organisations below it, in spite of the name. */
  isLeaf?: boolean;
  entity: Partial<OrganizationEntity>;
};

export type OrganizationEntity = {
  organizationName: string;
  organizationCode: string;
  sysNo: string | number;
  /** Set on an organisation that stands for itself, without those below it. */
  fakeAddToChildList?: boolean;
};

/** The way through the organisations to the ones that are shown. */
export type OrganizationPath = Group<OrganizationRecord>[];

/** A purchase category as purchasers see it. */
export type CategoryNode = {
  /** "0" at the top. */
  pId: string;
  value: string;
  title?: string;
  entity: { categoryCode: string; categoryName: string; children?: CategoryNode[] };
  /** How many categories stand beside it, itself included. */
  brotherCount?: number;
};

/** A purchase category as one organisation keeps it for its suppliers. */
export type SupplierCategory = {
  id: string | number;
  parentId?: string | number;
  categoryCode: string;
  categoryName: string;
  children?: SupplierCategory[];
  brotherCount?: number;
};

/** A purchase category as the platform shows it to all suppliers. */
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
  /** 0 or missing where a contract holds for all projects. */
  projectId?: string | number;
  projectCode?: string;
  projectName?: string;
  categoryCode?: string;
  categoryName?: string;
  supplierId?: string | number;
  supplierCode?: string;
  supplierName?: string;
};

/** An aspect that rules judge; those with `pId` "0" only group the others. */
export type RuleDimension = { pId: string; title: string; value: string; leaf?: boolean };
