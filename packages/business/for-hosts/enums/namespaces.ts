/*
 * Groups the business enums and root ID lists into plain objects, so that a value can be reached
 * as ProjectSelectInterface.BasicProjectStatusEnum.Completed. The objects share the original enums
 * and arrays instead of copying them. Being values, they don't provide the enums as types.
 */
import {
  AreaTreeSelectLevelEnum,
  BasicProjectStatusEnum,
  BasicSystemCategoryServiceTypeEnum,
  BasicSystemCategoryTypeEnum,
  OrganizationTypeEnum,
  ROOTIDLIST_QA_OR_DEV,
  ROOTIDLIST_STG_OR_PRD,
  SearchTypeEnum,
} from './businessEnums';

export const AreaSelectInterface = {};
export const OrganizationSelectInterface = {};
export const ProjectSelectInterface = { BasicProjectStatusEnum };
export const CategorySelectInterface = { BasicSystemCategoryServiceTypeEnum, BasicSystemCategoryTypeEnum };
export const MaterialProductCategorySelectInterface = { ROOTIDLIST_QA_OR_DEV, ROOTIDLIST_STG_OR_PRD };
export const AreaSelectEnum = { AreaTreeSelectLevelEnum };
export const OrganizationSelectEnum = { OrganizationTypeEnum, SearchTypeEnum };
export const ProjectSelectEnum = OrganizationSelectEnum;
export const CategorySelectEnum = ProjectSelectInterface;
