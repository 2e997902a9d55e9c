/*
 * Maps route names to the types of their parameters, so that the compiler checks navigation calls
 * and screen props. `RootRoutes` joins the app's own routes to those of the identity package, and
 * `RootScreenProps` derives a screen's props from that map. The global declaration at the end
 * passes the same map to React Navigation. Everything here is a type, so nothing remains at
 * runtime.
 */
import type { AuthRoutes } from '@pelloq/identity';
import type { AppScreenProps } from '@pelloq/navigation';
import type { LoginTarget } from './session/commands';

type NoParams = undefined;

/**
 * Parameters of a feature package's root screen. `screen` and `params` select a screen inside the package.
 * `_ludmerStack` is only set by other apps, to show the package's screens in their own navigation stack.
 */
export type MiniAppParams = { screen?: string; params?: object; _ludmerStack?: unknown } | undefined;

export type WebViewParams = {
  url: string;
  title?: string;
  paramList?: Record<string, unknown>;
  webviewInitOpt?: object;
  /**
   * `bindSuccess` is a function and can't be serialized, so it is lost if the navigation state is
   * saved as JSON.
   */
  customParams?: { bindSuccess?: (authCode: string) => void } & Record<string, unknown>;
  navigationOpt?: object;
};

export type RootRoutes = AuthRoutes & {
  /**
   * The screen to open next is given directly or returned by `onLoginSuccess`, as
   * `useAppCmdNavigation` does. `nextPageParams` is JSON text, not an object.
   */
  LoginScreen: { nextPage?: string; nextPageParams?: string; onLoginSuccess?: () => Promise<LoginTarget> } | undefined;
  WorkBenchScreen: NoParams;
  MainScreen: { screen?: 'HomeScreen' | 'MessageScreen' | 'WorkBenchScreen' | 'MineScreen' } | undefined;
  WebViewScreen: WebViewParams;
  RegisterScreen: NoParams;
  BindAccountScreen: NoParams;
  ModifyCellPhoneScreen: NoParams;
  ModifyAccountPwdScreen: NoParams;
  EnterpriseAssetsScreen: NoParams;
  EnterpriseAssetsDetailScreen: { code: string };
  MemberManagerScreen: NoParams;
  /**
   * The union with `undefined` lets callers navigate here without parameters, so the screen has to
   * handle both a missing object and a missing `sysno`.
   */
  MemberManagerDetailScreen: { sysno?: number } | undefined;
  ModifyAccontBaseInfoScreen: NoParams;
  SystemSettingsScreen: NoParams;
  AboutUsScreen: NoParams;
  ModifyTelScreen: { phone?: string; callBack?: (phone: string) => void } | undefined;
  InvoicingInfoScreen: NoParams;
  ModifyAccontNickNameScreen: NoParams;
  ModifyAccontQQScreen: NoParams;
  ModifyAccontJobScreen: NoParams;
  BindAccountEmailScreen: NoParams;
  BindEmailScreen: NoParams;
  HomeScreen: NoParams;
  ModifyAccontIDcardScreen: NoParams;
  BidManageMiniApp: MiniAppParams;
  ContractMiniApp: MiniAppParams;
  OrderMiniApp: MiniAppParams;
  MisconductMiniApp: MiniAppParams;
  PublicTenderScreen: NoParams;
  DynamicListScreen: { categoryId: string | number };
  DynamicDetailScreen: { id: string | number };
  BussinessTenderInfo: { bizTenderCode: string; dataSource?: string | number; routerTitle?: string };
  GroupProcurementPlanListScreen: NoParams;
  GroupProcurementPlanInfoScreen: NoParams;
  MessageScreen: { key?: 'pending' | 'done' | 'warning' | 'message' } | undefined;
  EvaluationListScreen: NoParams;
  CreditScoreMiniApp: MiniAppParams;
  AuditCenterMiniApp: MiniAppParams;
  /** Route name that the supplier evaluation uses to open web pages. */
  HtmlLink: WebViewParams;
  AddScoreApplicationScreen: NoParams;
  InitiateComplaintScreen: NoParams;
  MyCollected: NoParams;
  PermissionScreen: NoParams;
};

export type RootScreenProps<Name extends keyof RootRoutes> = AppScreenProps<RootRoutes, Name>;

declare global {
  namespace ReactNavigation {
    // Declaration merging adds the routes to React Navigation's own interface, so `useNavigation`
    // without type arguments knows them throughout the program.
    interface RootParamList extends RootRoutes {}
  }
}
