import type { CreditRoutes } from '@pelloq/creditscore';
import { testScreens } from './harness';

const organization = { organizationCode: '00010003' };

testScreens<CreditRoutes>('CreditScoreMiniApp', {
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
  AuditFlowScreen: {
    params: { ...organization, nodeCode: '10001', title: '评价结果审批', handleOk: async () => undefined },
    as: 'buyer',
    shows: '商务合约经理',
  },
  SelectApproverScreen: { params: { RoleSysNos: 'R02' }, as: 'buyer', shows: '商务合约经理' },
});
