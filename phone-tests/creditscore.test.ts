/*
 * Opens the screens of the credit score mini app and looks for a text that depends on their
 * content. Many of them normally follow a choice on an earlier screen, so the parameters that such
 * a choice would supply are prepared here: an organization for the choosers, a supplier with its
 * project for the two forms that add a score, and small assessment rows for the details,
 * confirmations and appeals.
 */
import type { CreditRoutes } from '@pelloq/creditscore';
import { emptyFilterCondition } from '@pelloq/creditscore/filterCondition';

import { testScreens } from './harness';

/**
 * Shared by the choosers and the supplier below, so that both refer to the same organization.
 */
const organization = { organizationCode: '00010003' };

/**
 * Has to be consistent in itself: the project's organization 000100030001 extends the code
 * 00010003 of the organization above by four digits, which places it below that one.
 */
const supplier = {
  id: 6100,
  ...organization,
  organizationName: 'Merridan建设集团华中公司',
  categoryCode: '0101',
  categoryName: '钢材',
  pjProjectCode: '81001',
  pjProjectName: '武汉光谷科创中心项目',
  projectOrgCode: '000100030001',
  pjSupplierCode: 'GYS58001',
  pjSupplierName: '湖北恒泽建材有限公司',
};

/** Route parameters for a sample assessment of the sandbox. */
const row = (id: number, appealFlag = false) => ({ id, appealFlag }) as CreditRoutes['CreditscoreAppealSubmitScreen'];

// Some screens expect a row wrapped as data and others expect its fields as the parameters
// themselves: row(76036, true) gives { id: 76036, appealFlag: true }, passed as { data: ... } to
// the details but directly to the appeal form. Filter screens report through a callback, which
// does nothing here because the tests only look at what is drawn. Entries without a buyer leave
// the choice of user to the harness.
testScreens<CreditRoutes>('CreditScoreMiniApp', {
  CreditscoreListScreen: { as: 'buyer', shows: '评价结果' },
  CreditscoreSearchScreen: { as: 'buyer', shows: '' },
  CreditscoreDetailScreen: { params: { data: row(76036, true) }, as: 'buyer', shows: '申诉确认信息' },
  CreditscorePlusscoreConfirmScreen: { params: { data: row(76004) }, as: 'buyer', shows: '处理意见' },
  CreditscoreAppealConfirmScreen: { params: { data: row(76037, true) }, as: 'buyer', shows: '申诉理由' },
  CreditscorePlusscoreSubmitScreen: { params: row(76028), as: 'buyer', shows: '认定文号' },
  CreditscoreAppealSubmitScreen: { params: row(76036, true), as: 'buyer', shows: '拖欠金额' },
  FilterScreen: { params: { condition: emptyFilterCondition, updateCondition() {} }, as: 'buyer', shows: '信用' },
  CreditscoreAddScreen: { params: { id: 76002 }, as: 'buyer', shows: '抽检合格率' },
  CreditscoreAddScreenV2: { as: 'buyer', shows: '华中公司' },
  AppointSupplierList: { as: 'buyer', shows: '本月履约得分' },
  AppointAddScreen: { params: supplier, as: 'buyer', shows: '应到场批次' },
  CreditSupplierList: { as: 'buyer', shows: '当前信用得分' },
  CreditAddScreen: { params: supplier, as: 'buyer', shows: '虚假材料份数' },
  ChooseCategoryScreen: { params: {}, as: 'buyer', shows: '材料' },
  ChooseCategoryScreenV2: { params: {}, as: 'buyer', shows: '物资' },
  ChooseCategorySuppilerScreen: { params: organization, as: 'buyer', shows: '材料' },
  ChooseProjectScreen: { params: organization, as: 'buyer', shows: '武汉光谷科创中心项目' },
  ChooseContractScreen: { params: organization, as: 'buyer', shows: '钢材采购合同' },
  ChooseOrganizationScreen: { params: {}, as: 'buyer', shows: '公司' },
  ChooseSupplierScreen: { params: organization, as: 'buyer', shows: '有限公司' },
  ChooseRuleScreen: { params: organization, as: 'buyer', shows: '月度供货及时率' },
  OMBRISKHomeScreen: { as: 'buyer', shows: '待确认 (' },
  VideoScreen: { params: { filePath: 'video.mp4', fileNmae: '操作教程' }, shows: 'Video' },
  FilterAssessSupplierScreen: {
    params: { condition: emptyFilterCondition, updateCondition() {} },
    shows: '供货及时性',
  },
  FilterWarningSupplierScreen: {
    params: { condition: emptyFilterCondition, updateCondition() {} },
    shows: '信用红色预警',
  },
  CreditscoreSupplierDetailScreen: { params: { data: row(76037, true) }, shows: '申诉理由' },
  EvaluationMerridanScreen: { shows: '生效时间' },
  AddScoreApplicationScreen: { shows: '评价规则类型' },
  InitiateComplaintScreen: { params: { id: 76_001 }, shows: '申诉说明' },
  SeacrhOrganizationScreen: { params: {}, shows: '分公司' },
  EvaluationCompanyScreen: { as: 'buyer', shows: '查看详情' },
  EvaluationProjectScreen: { as: 'buyer', shows: '履约过程评价' },
  EvaluationSearchScreen: { params: { searchType: 'company' }, as: 'buyer', shows: '搜索' },
  EvaluationEditScreen: {
    params: { type: 'company', id: 7100, ratingTemplataId: 401 },
    as: 'buyer',
    shows: '产品质量稳定性',
  },
  DataBoardScreen: { as: 'buyer', shows: '最大值: ' },
  AuditFlowScreen: {
    params: { ...organization, nodeCode: '10001', title: '评价结果审批', handleOk: async () => undefined },
    as: 'buyer',
    shows: '商务合约经理',
  },
  SelectApproverScreen: { params: { RoleSysNos: 'R02' }, as: 'buyer', shows: '商务合约经理' },
});
