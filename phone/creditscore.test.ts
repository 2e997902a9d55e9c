/*
 * Gives `testScreens` a table of the credit score screens, with params, role and a text for each.
 * Two constants feed most of the params: the choosers take `organization` alone, while the forms
 * that score a supplier take the whole `supplier`. Entries without `as` leave the role to
 * `testScreens`.
 */
import type { CreditRoutes } from '@pelloq/creditscore';
import { testScreens } from './harness';

/**
 * Also spread into `supplier` and into the params of `AuditFlowScreen`, so a change of this code
 * moves the choosers, the forms and the audit flow together.
 */
const organization = { organizationCode: '00010003' };

/**
 * Goes unchanged to both `AppointAddScreen` and `CreditAddScreen`, so it has to carry whatever
 * either of them reads: category, project and supplier, each with code and name.
 */
const supplier = {
  id: 6100,
  ...organization,
  organizationName: 'Merridan建设集团华中公司',
  categoryCode: '0101',
  categoryName: '钢材',
  pjProjectCode: '81001',
  pjProjectName: '北京科创中心项目',
  projectOrgCode: '000100030001',
  pjSupplierCode: 'GYS58001',
  pjSupplierName: '湖北恒泽建材有限公司',
};

testScreens<CreditRoutes>('CreditScoreMiniApp', {
  CreditscoreAddScreen: { params: { id: 76002 }, as: 'buyer', shows: '抽检合格率' },
  CreditscoreAddScreenV2: { as: 'buyer', shows: '华中公司' },
  AppointSupplierList: { as: 'buyer', shows: '本月履约得分' },
  AppointAddScreen: { params: supplier, as: 'buyer', shows: '应到场批次' },
  CreditSupplierList: { as: 'buyer', shows: '当前信用得分' },
  CreditAddScreen: { params: supplier, as: 'buyer', shows: '虚假材料份数' },
  ChooseCategoryScreen: { params: {}, as: 'buyer', shows: '材料' },
  ChooseCategoryScreenV2: { params: {}, as: 'buyer', shows: '材料' },
  ChooseCategorySuppilerScreen: { params: organization, as: 'buyer', shows: '材料' },
  ChooseProjectScreen: { params: organization, as: 'buyer', shows: '项目' },
  ChooseContractScreen: { params: organization, as: 'buyer', shows: '合同' },
  ChooseOrganizationScreen: { params: {}, as: 'buyer', shows: '公司' },
  ChooseSupplierScreen: { params: organization, as: 'buyer', shows: '有限公司' },
  ChooseRuleScreen: { params: organization, as: 'buyer', shows: '分' },
  OMBRISKHomeScreen: { as: 'buyer', shows: '待确认 (' },
  VideoScreen: { params: { filePath: '', fileNmae: '操作教程' }, shows: '操作教程' },
  EvaluationMerridanScreen: { shows: '生效时间' },
  AddScoreApplicationScreen: { shows: '评价规则类型' },
  InitiateComplaintScreen: { params: { id: 76_001 }, shows: '申诉说明' },
  SeacrhOrganizationScreen: { params: {}, shows: '分公司' },
  AuditFlowScreen: {
    params: { ...organization, nodeCode: '10001', title: '评价结果审批', handleOk: async () => undefined },
    as: 'buyer',
    shows: '商务合约经理',
  },
  SelectApproverScreen: { params: { RoleSysNos: 'R02' }, as: 'buyer', shows: '商务合约经理' },
});
