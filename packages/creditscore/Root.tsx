/*
 * Builds the stack of credit score screens and the root component that shows it. `CSRouter` maps
 * route names to components, header options and, for some screens, the names of required params;
 * the screens of the audit flow package are merged in. `createFeatureStack` turns that table into
 * `generateRouter` and `FeatureStack`, which `CreditScoreMiniApp` renders inside the primary color
 * of this package. A new screen needs an entry in the table and its params in `CreditRoutes`.
 */
import type { AuditFlowRoutes } from '@pelloq/auditflow';
import { auditFlowScreens } from '@pelloq/auditflow/screens';
import { PrimaryColor } from '@pelloq/look/primary-color';
import { createFeatureStack, type FeatureStackProps, type RouteTable } from '@pelloq/navigation/feature-stack';
import { useTrackFeatureStart } from '@pelloq/tracking/usage';
import { CreditscoreAppealConfirmScreen, CreditscorePlusscoreConfirmScreen } from './assess/ConfirmationScreens';
import { CreditscoreAddScreen } from './assess/CreditscoreAddScreen';
import { CreditscoreAddScreenV2 } from './assess/CreditscoreAddScreenV2';
import { CreditscoreAppealSubmitScreen, CreditscorePlusscoreSubmitScreen } from './assess/ReratingScreens';
import { AppointAddScreen, CreditAddScreen } from './assess/SupplierEntryScreens';
import { AppointSupplierList, CreditSupplierList } from './assess/SupplierLists';
import { DataBoardScreen } from './board/DataBoardScreen';
import { ChooseCategoryScreen } from './choosers/ChooseCategoryScreen';
import { ChooseCategoryScreenV2 } from './choosers/ChooseCategoryScreenV2';
import { ChooseCategorySuppilerScreen } from './choosers/ChooseCategorySuppilerScreen';
import { ChooseContractScreen } from './choosers/ChooseContractScreen';
import { ChooseOrganizationScreen } from './choosers/ChooseOrganizationScreen';
import { ChooseProjectScreen } from './choosers/ChooseProjectScreen';
import { ChooseSupplierScreen } from './choosers/ChooseSupplierScreen';
import { OMBRISKHomeScreen } from './home/OMBRISKHomeScreen';
import { VideoScreen } from './home/VideoScreen';
import { Colors } from './look';
import { CreditscoreDetailScreen } from './records/CreditscoreDetailScreen';
import { CreditscoreListScreen } from './records/CreditscoreListScreen';
import { CreditscoreSearchScreen } from './records/CreditscoreSearchScreen';
import { FilterScreen } from './records/FilterScreen';
import type { CreditRoutes } from './routes';
import { ChooseRuleScreen } from './rules/ChooseRuleScreen';
import { AddScoreApplicationScreen } from './supplier/AddScoreApplicationScreen';
import { CreditscoreSupplierDetailScreen } from './supplier/CreditscoreSupplierDetailScreen';
import { EvaluationMerridanScreen } from './supplier/EvaluationMerridanScreen';
import { FilterAssessSupplierScreen } from './supplier/FilterAssessSupplierScreen';
import { FilterWarningSupplierScreen } from './supplier/FilterWarningSupplierScreen';
import { InitiateComplaintScreen } from './supplier/InitiateComplaintScreen';
import { SeacrhOrganizationScreen } from './supplier/SeacrhOrganizationScreen';
import { EvaluationEditScreen } from './templates/EvaluationEditScreen';
import { EvaluationSearchScreen } from './templates/EvaluationSearchScreen';
import { EvaluationCompanyScreen, EvaluationProjectScreen } from './templates/TaskScreens';

/**
 * Options for screens without the stack's header, here the two search screens. Both share this one
 * object, so it must not be mutated.
 */
const hidden = { headerShown: false };
/**
 * Header options with a title. An empty string, as for `VideoScreen`, leaves the title blank but,
 * unlike `hidden`, doesn't turn the header off.
 */
const titled = (title: string) => ({ title });

/**
 * Keys are the names that screens navigate by: `AssessEntryForm` pushes `'ChooseRuleScreen'`, for
 * example, so a renamed key has to be changed at its callers and in `CreditRoutes` too. Titles
 * don't identify a screen, since several share one, such as 评价详情. `requiredParams` differs by
 * screen: the confirm screens need `data`, the submit screens an `id`, and `EvaluationEditScreen`
 * three values at once. `AppointAddScreen` lists none, because it can also open without a
 * supplier. The audit flow screens are spread last, so they would replace an entry with the same
 * name.
 */
export const CSRouter: RouteTable<CreditRoutes> = {
  CreditscoreListScreen: { component: CreditscoreListScreen, options: titled('考核评价') },
  CreditscoreSearchScreen: { component: CreditscoreSearchScreen, options: hidden },
  CreditscoreAddScreenV2: { component: CreditscoreAddScreenV2, options: titled('新增评价') },
  CreditscoreAddScreen: { component: CreditscoreAddScreen, options: titled('采购方录入') },
  CreditscoreDetailScreen: {
    component: CreditscoreDetailScreen,
    requiredParams: ['data'],
    options: titled('评价详情'),
  },
  CreditscorePlusscoreConfirmScreen: {
    component: CreditscorePlusscoreConfirmScreen,
    requiredParams: ['data'],
    options: titled('评价详情'),
  },
  CreditscorePlusscoreSubmitScreen: {
    component: CreditscorePlusscoreSubmitScreen,
    requiredParams: ['id'],
    options: titled('评价详情'),
  },
  CreditscoreAppealConfirmScreen: {
    component: CreditscoreAppealConfirmScreen,
    requiredParams: ['data'],
    options: titled('评价详情'),
  },
  CreditscoreAppealSubmitScreen: {
    component: CreditscoreAppealSubmitScreen,
    requiredParams: ['id'],
    options: titled('评价详情'),
  },
  ChooseCategoryScreen: { component: ChooseCategoryScreen, options: titled('选择品类') },
  ChooseCategoryScreenV2: { component: ChooseCategoryScreenV2, options: titled('选择品类') },
  ChooseCategorySuppilerScreen: { component: ChooseCategorySuppilerScreen, options: titled('选择品类') },
  ChooseProjectScreen: { component: ChooseProjectScreen, options: titled('选择项目') },
  ChooseContractScreen: { component: ChooseContractScreen, options: titled('选择合同') },
  ChooseOrganizationScreen: { component: ChooseOrganizationScreen, options: titled('选择组织') },
  ChooseSupplierScreen: { component: ChooseSupplierScreen, options: titled('选择分供方') },
  ChooseRuleScreen: { component: ChooseRuleScreen, options: titled('选择评价规则') },
  FilterScreen: { component: FilterScreen, options: titled('筛选') },
  OMBRISKHomeScreen: { component: OMBRISKHomeScreen, options: titled('Ombrisk') },
  DataBoardScreen: { component: DataBoardScreen, options: titled('数据看板') },
  AppointSupplierList: { component: AppointSupplierList, options: titled('新增履约') },
  AppointAddScreen: { component: AppointAddScreen, options: titled('新增履约') },
  CreditSupplierList: { component: CreditSupplierList, options: titled('新增信用') },
  CreditAddScreen: { component: CreditAddScreen, options: titled('新增信用') },
  VideoScreen: { component: VideoScreen, requiredParams: ['filePath'], options: titled('') },
  EvaluationCompanyScreen: { component: EvaluationCompanyScreen, options: titled('企业评价') },
  EvaluationProjectScreen: { component: EvaluationProjectScreen, options: titled('项目评价') },
  EvaluationSearchScreen: { component: EvaluationSearchScreen, requiredParams: ['searchType'], options: hidden },
  EvaluationEditScreen: {
    component: EvaluationEditScreen,
    requiredParams: ['type', 'id', 'ratingTemplataId'],
    options: titled('企业评分'),
  },
  EvaluationMerridanScreen: { component: EvaluationMerridanScreen, options: titled('') },
  AddScoreApplicationScreen: { component: AddScoreApplicationScreen, options: titled('加分申请') },
  InitiateComplaintScreen: { component: InitiateComplaintScreen, requiredParams: ['id'], options: titled('发起申诉') },
  FilterWarningSupplierScreen: { component: FilterWarningSupplierScreen, options: titled('预警筛选') },
  FilterAssessSupplierScreen: { component: FilterAssessSupplierScreen, options: titled('评价筛选') },
  CreditscoreSupplierDetailScreen: {
    component: CreditscoreSupplierDetailScreen,
    requiredParams: ['data'],
    options: titled('评价详情'),
  },
  SeacrhOrganizationScreen: { component: SeacrhOrganizationScreen, options: titled('所属组织') },
  // `auditFlowScreens` is typed with the routes of its own package only, so its type is widened here.
  ...(auditFlowScreens as object as Pick<RouteTable<CreditRoutes>, keyof AuditFlowRoutes>),
};

/**
 * Runs once, when the module loads. Calling it during rendering would give React a new component
 * type each time, which unmounts the open screens and loses their state. It has to come after
 * `CSRouter`, which must be complete at this point.
 */
export const { FeatureStack, generateRouter } = createFeatureStack(CSRouter);

/**
 * Entry component of the feature. The props go to `FeatureStack` unchanged, so the host controls
 * whatever `FeatureStackProps` allows.
 */
export function CreditScoreMiniApp(props: FeatureStackProps) {
  // Called here and not in a screen, because this component stays mounted while the user moves
  // between screens.
  useTrackFeatureStart('Ombrisk');

  return (
    <PrimaryColor color={Colors.PrimaryColor}>
      <FeatureStack {...props} />
    </PrimaryColor>
  );
}
