/*
 * Defines which parameters each screen of the credit score package takes, and the route names
 * under which deep links reach them. `CreditRoutes` joins these routes with those of the approval
 * flow, and `CreditScreenProps` turns a route name into the props of its screen. The `satisfies`
 * clause at the end ties the names to the types: each route in `EvaluationRoutes` must be listed
 * with a value equal to its key, or compilation fails. The added `Record` permits further names
 * without a route, and `as const` keeps the values as literals so that the check can work.
 */
import type { AuditFlowRoutes } from '@pelloq/auditflow';
import type { AppScreenProps } from '@pelloq/navigation';
import type { FilterCondition } from './filterCondition';
import type { AssessableSupplier, AssessSimpleDetail, SupplierAssessResult } from './service/assessments';
import type {
  CategoryNode,
  ContractRow,
  OrganizationChoice,
  OrganizationEntity,
  ProjectRow,
  SupplierCategory,
  SupplierRow,
} from './service/masterData';
import type { RuleRow } from './service/ruleRecords';

/**
 * Marks routes that are opened without parameters.
 */
type NoParams = undefined;

/**
 * Parameters of a selection screen. The screen passes the selected item to `callback` and goes back. `callback` is
 * missing if a deep link opened the screen.
 */
type ChooserParams<Choice> = { callback?: (choice: Choice) => void };

/**
 * Adds selection of several categories to a chooser. `callback` takes a single category, while
 * `multiCallBack` takes the whole list.
 */
export type CategoryChooserParams<Category> = ChooserParams<Category> & {
  isMultiSelect?: boolean;
  multiCallBack?: (categories: Category[]) => void;
  /** Categories that are selected when the screen opens. */
  multiDefaultData?: Category[];
};

/**
 * Wraps the record in `data`, which leaves room for further parameters such as `history` beside
 * it.
 */
type RecordParams = { data: AssessSimpleDetail };

/**
 * Shared by the three filter screens. `updateCondition` accepts a partial condition, so the opener
 * has to merge what it receives into its own.
 */
type FilterParams = { condition: FilterCondition; updateCondition: (changes: Partial<FilterCondition>) => void };

/** Parameters of all screens, including the screens of the older approval flow. */
export type CreditRoutes = EvaluationRoutes & AuditFlowRoutes;

/**
 * Adding a route here also requires an entry in `CreditscoreRouterNames`. The spelling of a key is
 * part of the route name, so both places must change together, as must each `push` that uses it.
 */
type EvaluationRoutes = {
  /**
   * The whole parameter object may be missing, so the screen must not read `statusStr` without a
   * check.
   */
  CreditscoreListScreen: { statusStr?: string } | undefined;
  CreditscoreSearchScreen: NoParams;
  CreditscoreAddScreenV2: NoParams;
  /** Draft to continue. If it is missing, the user creates a new assessment. */
  CreditscoreAddScreen: Partial<AssessSimpleDetail> | undefined;
  /**
   * `history` is set when the record is an earlier version; the card's detail button leaves it
   * out.
   */
  CreditscoreDetailScreen: RecordParams & { history?: boolean };
  CreditscorePlusscoreConfirmScreen: RecordParams;
  /**
   * Takes the record itself, without the `data` wrapper of the confirmation screens.
   */
  CreditscorePlusscoreSubmitScreen: AssessSimpleDetail;
  CreditscoreAppealConfirmScreen: RecordParams;
  CreditscoreAppealSubmitScreen: AssessSimpleDetail;
  ChooseCategoryScreen: CategoryChooserParams<CategoryNode> & { isNotPrams?: boolean };
  /**
   * Without `callback` and `isMultiSelect`, a selection can only be returned through
   * `multiCallBack`.
   */
  ChooseCategoryScreenV2: Omit<CategoryChooserParams<CategoryNode>, 'callback' | 'isMultiSelect'> & {
    isNotPrams?: boolean;
  };
  ChooseCategorySuppilerScreen: CategoryChooserParams<SupplierCategory> & { organizationCode?: string };
  ChooseProjectScreen: ChooserParams<ProjectRow> & {
    organizationCode?: string;
    /** Whether to include projects of sub-organisations that the user may access. Defaults to true. */
    evaluationManageEdit?: boolean;
    dataPermissionAuthKey?: string;
  };
  /**
   * The callback may receive undefined, so callers must handle a choice of no contract.
   */
  ChooseContractScreen: ChooserParams<ContractRow | undefined> & {
    organizationCode?: string;
    contractDetail?: ContractRow;
  };
  /**
   * The choice is partial, so callers can't rely on any of its fields being present.
   */
  ChooseOrganizationScreen: ChooserParams<Partial<OrganizationChoice>> & {
    value?: OrganizationChoice;
    isCanEmpty?: boolean;
    dataPermissionAuthKey?: string;
  };
  /**
   * The optional fields describe the context of the choice; the type allows opening the screen
   * without any of them.
   */
  ChooseSupplierScreen: ChooserParams<SupplierRow> & {
    organizationCode?: string;
    includeChildrenOrg?: boolean;
    projectCode?: string | number;
    categoryCode?: string;
  };
  ChooseRuleScreen: ChooserParams<RuleRow> & {
    organizationCode?: string;
    projectOrgCode?: string;
    projectCode?: string | number;
    categoryCode?: string;
    ruleType?: number;
  };
  FilterScreen: FilterParams;
  OMBRISKHomeScreen: NoParams;
  DataBoardScreen: NoParams;
  AppointSupplierList: NoParams;
  /**
   * Takes the supplier as the whole parameter object, as `CreditAddScreen` does.
   */
  AppointAddScreen: AssessableSupplier;
  CreditSupplierList: NoParams;
  CreditAddScreen: AssessableSupplier;
  VideoScreen: { filePath: string; fileNmae: string };
  EvaluationCompanyScreen: NoParams;
  EvaluationProjectScreen: NoParams;
  /**
   * `searchType` is required, and the callback receives plain text rather than a selected record.
   */
  EvaluationSearchScreen: { searchType: 'company' | 'project'; callBack?: (text: string) => void };
  /**
   * `type` takes the same two values as `searchType` above. The callback has no arguments, so it
   * can signal that something happened but not pass a result.
   */
  EvaluationEditScreen: {
    type: 'company' | 'project';
    id: string | number;
    ratingTemplataId: string | number;
    callBack?: () => void;
    isOnlyView?: boolean;
  };
  EvaluationMerridanScreen: NoParams;
  AddScoreApplicationScreen: NoParams;
  /** `id` is the ID of the assessment result that the supplier appeals against. */
  InitiateComplaintScreen: { id: number };
  FilterWarningSupplierScreen: FilterParams;
  FilterAssessSupplierScreen: FilterParams;
  /**
   * Carries a `SupplierAssessResult`, so a purchaser's `AssessSimpleDetail` belongs to
   * `CreditscoreDetailScreen` instead.
   */
  CreditscoreSupplierDetailScreen: { data: SupplierAssessResult; history?: boolean };
  SeacrhOrganizationScreen: ChooserParams<OrganizationEntity> & { organizationName?: string };
};

/**
 * Limiting `Name` to the keys of `CreditRoutes` makes a misspelt route name a compile error and
 * gives `route.params` the type declared for that route.
 */
export type CreditScreenProps<Name extends keyof CreditRoutes> = AppScreenProps<CreditRoutes, Name>;

/** Route names that deep links use to open screens. `ChoseeRouterOrgModal` has no screen. */
export const CreditscoreRouterNames = {
  CreditscoreListScreen: 'CreditscoreListScreen',
  CreditscoreSearchScreen: 'CreditscoreSearchScreen',
  CreditscoreAddScreenV2: 'CreditscoreAddScreenV2',
  CreditscoreAddScreen: 'CreditscoreAddScreen',
  CreditscoreDetailScreen: 'CreditscoreDetailScreen',
  CreditscorePlusscoreConfirmScreen: 'CreditscorePlusscoreConfirmScreen',
  CreditscorePlusscoreSubmitScreen: 'CreditscorePlusscoreSubmitScreen',
  CreditscoreAppealConfirmScreen: 'CreditscoreAppealConfirmScreen',
  CreditscoreAppealSubmitScreen: 'CreditscoreAppealSubmitScreen',
  ChooseProjectScreen: 'ChooseProjectScreen',
  ChooseOrganizationScreen: 'ChooseOrganizationScreen',
  ChooseContractScreen: 'ChooseContractScreen',
  ChooseCategoryScreen: 'ChooseCategoryScreen',
  ChooseCategoryScreenV2: 'ChooseCategoryScreenV2',
  ChooseSupplierScreen: 'ChooseSupplierScreen',
  ChooseRuleScreen: 'ChooseRuleScreen',
  FilterScreen: 'FilterScreen',
  OMBRISKHomeScreen: 'OMBRISKHomeScreen',
  DataBoardScreen: 'DataBoardScreen',
  VideoScreen: 'VideoScreen',
  ChoseeRouterOrgModal: 'ChoseeRouterOrgModal',
  AppointSupplierList: 'AppointSupplierList',
  CreditSupplierList: 'CreditSupplierList',
  CreditAddScreen: 'CreditAddScreen',
  AppointAddScreen: 'AppointAddScreen',
  EvaluationCompanyScreen: 'EvaluationCompanyScreen',
  EvaluationProjectScreen: 'EvaluationProjectScreen',
  EvaluationSearchScreen: 'EvaluationSearchScreen',
  EvaluationEditScreen: 'EvaluationEditScreen',
  EvaluationMerridanScreen: 'EvaluationMerridanScreen',
  AddScoreApplicationScreen: 'AddScoreApplicationScreen',
  FilterAssessSupplierScreen: 'FilterAssessSupplierScreen',
  FilterWarningSupplierScreen: 'FilterWarningSupplierScreen',
  InitiateComplaintScreen: 'InitiateComplaintScreen',
  CreditscoreSupplierDetailScreen: 'CreditscoreSupplierDetailScreen',
  SeacrhOrganizationScreen: 'SeacrhOrganizationScreen',
  ChooseCategorySuppilerScreen: 'ChooseCategorySuppilerScreen',
} as const satisfies { [Name in keyof EvaluationRoutes]: Name } & Record<string, string>;
