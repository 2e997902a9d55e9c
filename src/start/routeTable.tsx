/*
 * Maps the route names of the root stack to a component, header options and, where needed, the
 * parameters that tell two screens of the same route apart. The navigator turns the table into its
 * screen configurations, and `useLikelyScreens` looks up components here by name to fetch their
 * code early. The routes of the identity package are excluded by the table's type, because the
 * navigator adds them through that package's own generator.
 */
import { AuditCenterMiniApp } from '@pelloq/audit-center-v2';
import { CreditScoreMiniApp } from '@pelloq/creditscore';
import type { AuthRoutes } from '@pelloq/identity';
import { BidManageMiniApp } from '@pelloq/module-bidmanager';
import { ContractMiniApp } from '@pelloq/module-contract';
import { MisconductMiniApp } from '@pelloq/module-misconduct';
import { OrderMiniApp } from '@pelloq/module-order';
import { createLazyComponent } from '@pelloq/navigation';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import { LoginScreen } from '../login';
import type { RootRoutes, RootScreenProps } from '../routes';
import { TenderHeaderTitle } from '../tenders/TenderHeaderTitle';

/**
 * Requires an entry for each route in `RootRoutes` that isn't in `AuthRoutes`. A new route
 * therefore fails to compile until it has a screen here, and so does an entry whose name isn't a
 * route.
 */
type RouteTable = {
  /**
   * `Name` ties the parts of an entry to the parameters of its own route. `requiredParams: ['id']`
   * compiles for `DynamicDetailScreen` only because that route has a parameter `id`.
   */
  [Name in Exclude<keyof RootRoutes, keyof AuthRoutes>]: {
    component: ComponentType<RootScreenProps<Name>>;
    /**
     * Names of the parameters that the screen requires. Navigating with other values opens a second screen instead of
     * updating the open one.
     */
    requiredParams?: (keyof NonNullable<RootRoutes[Name]>)[];
    /**
     * Either fixed options or a function of the current route, for headers that depend on
     * parameters. `params` is optional, so a function has to cope with a route opened without
     * them, as both functions in this table do.
     */
    options:
      | NativeStackNavigationOptions
      | ((screen: { route: { params?: RootRoutes[Name] } }) => NativeStackNavigationOptions);
  };
};

/**
 * One object shared by several entries, so it must not be changed in place. `CreditScoreMiniApp`
 * copies it to add a title.
 */
const noHeader = { headerShown: false };
/**
 * Leaves `headerShown` unset, so the navigator's default decides whether the header shows.
 */
const titled = (title: string) => ({ title });

/**
 * Serves both `WebViewScreen` and `HtmlLink`, which therefore share one component. The table casts
 * it through `unknown` for `HtmlLink`, so the compiler doesn't check that the parameters of the
 * two routes match. When the parameters that the page reads change, compare both routes by hand.
 */
const webPage: RouteTable['WebViewScreen'] = {
  component: createLazyComponent(() => import('../web-page').then(root => root.WebViewScreen)),
  // Falls back to a string when the parameters or the title are missing, because React Navigation
  // shows the route name for an undefined title.
  options: ({ route }) => titled(route.params?.title ?? ''),
};

/**
 * Created once for the nickname, QQ and job routes. Their entries differ only in route name and
 * title, so a change to this component affects all three.
 */
const profileField = createLazyComponent(() => import('../account/profile').then(root => root.ProfileFieldScreen));

/** Screens of the root stack. All except the login screen load their code when they are opened. */
export const GeneralAppRouters: RouteTable = {
  LoginScreen: { component: LoginScreen, options: noHeader },
  WorkBenchScreen: {
    component: createLazyComponent(() => import('../workbench').then(root => root.WorkBenchScreen)),
    options: titled('工作台'),
  },
  MainScreen: {
    component: createLazyComponent(() => import('../main/MainScreen').then(root => root.MainScreen)),
    options: noHeader,
  },
  WebViewScreen: webPage,
  HtmlLink: webPage as unknown as RouteTable['HtmlLink'],
  RegisterScreen: {
    component: createLazyComponent(() => import('../account/register').then(root => root.RegisterScreen)),
    options: noHeader,
  },
  BindAccountScreen: {
    component: createLazyComponent(() => import('../account/binding').then(root => root.BindAccountScreen)),
    options: titled('账号绑定'),
  },
  ModifyCellPhoneScreen: {
    component: createLazyComponent(() => import('../account/phone-number').then(root => root.ModifyCellPhoneScreen)),
    options: titled('修改手机号'),
  },
  ModifyAccountPwdScreen: {
    component: createLazyComponent(() => import('../account/password').then(root => root.ModifyAccountPwdScreen)),
    options: titled('修改账户密码'),
  },
  EnterpriseAssetsScreen: {
    component: createLazyComponent(() => import('../account/assets').then(root => root.EnterpriseAssetsScreen)),
    options: titled('企业资质'),
  },
  EnterpriseAssetsDetailScreen: {
    component: createLazyComponent(() => import('../account/assets').then(root => root.EnterpriseAssetsDetailScreen)),
    requiredParams: ['code'],
    options: titled('企业资质详情'),
  },
  MemberManagerScreen: {
    component: createLazyComponent(() => import('../account/members').then(root => root.MemberManagerScreen)),
    options: titled('成员管理'),
  },
  MemberManagerDetailScreen: {
    component: createLazyComponent(() => import('../account/members').then(root => root.MemberManagerDetailScreen)),
    options: titled('邀请成员'),
  },
  ModifyAccontBaseInfoScreen: {
    component: createLazyComponent(() => import('../account/profile').then(root => root.ModifyAccontBaseInfoScreen)),
    options: titled('基本信息'),
  },
  SystemSettingsScreen: {
    component: createLazyComponent(() => import('../account/settings').then(root => root.SystemSettingsScreen)),
    options: titled('隐私设置'),
  },
  AboutUsScreen: {
    component: createLazyComponent(() => import('../account/settings').then(root => root.AboutUsScreen)),
    options: titled('关于我们'),
  },
  ModifyTelScreen: {
    component: createLazyComponent(() => import('../account/invoicing').then(root => root.ModifyTelScreen)),
    options: titled('编辑电话'),
  },
  InvoicingInfoScreen: {
    component: createLazyComponent(() => import('../account/invoicing').then(root => root.InvoicingInfoScreen)),
    options: titled('开票信息'),
  },
  ModifyAccontNickNameScreen: { component: profileField, options: titled('编辑昵称') },
  ModifyAccontQQScreen: { component: profileField, options: titled('编辑QQ') },
  ModifyAccontJobScreen: { component: profileField, options: titled('编辑职位') },
  BindAccountEmailScreen: {
    component: createLazyComponent(() => import('../account/email').then(root => root.BindAccountEmailScreen)),
    options: titled('绑定邮箱'),
  },
  BindEmailScreen: {
    component: createLazyComponent(() => import('../account/email').then(root => root.BindEmailScreen)),
    options: titled('绑定邮箱'),
  },
  HomeScreen: {
    component: createLazyComponent(() => import('../home').then(root => root.HomeScreen)),
    options: noHeader,
  },
  ModifyAccontIDcardScreen: {
    component: createLazyComponent(() => import('../account/profile').then(root => root.ModifyAccontIDcardScreen)),
    options: titled('身份证实名'),
  },
  BidManageMiniApp: { component: BidManageMiniApp, options: noHeader },
  ContractMiniApp: { component: ContractMiniApp, options: noHeader },
  OrderMiniApp: { component: OrderMiniApp, options: noHeader },
  MisconductMiniApp: { component: MisconductMiniApp, options: noHeader },
  PublicTenderScreen: {
    component: createLazyComponent(() => import('../tenders/search').then(root => root.PublicTenderScreen)),
    options: noHeader,
  },
  DynamicListScreen: {
    component: createLazyComponent(() => import('../news').then(root => root.DynamicListScreen)),
    options: titled('Merridan动态列表'),
  },
  DynamicDetailScreen: {
    component: createLazyComponent(() => import('../news').then(root => root.DynamicDetailScreen)),
    requiredParams: ['id'],
    options: titled('Merridan动态详情'),
  },
  BussinessTenderInfo: {
    component: createLazyComponent(() => import('../tenders/detail').then(root => root.BussinessTenderInfo)),
    requiredParams: ['bizTenderCode'],
    // With `routerTitle: 'A'` the title is "A". `||` also replaces an empty `routerTitle` with the
    // default, whereas `??` in `webPage` replaces only null and undefined. `headerTitle` takes
    // over the drawing of the heading, and React Navigation hands it the title as `children`, so
    // both options are needed.
    options: ({ route }) => ({
      title: route.params?.routerTitle || 'Merridan动态详情',
      headerTitle: TenderHeaderTitle,
    }),
  },
  GroupProcurementPlanListScreen: {
    component: createLazyComponent(() => import('../plans').then(root => root.GroupProcurementPlanListScreen)),
    options: noHeader,
  },
  GroupProcurementPlanInfoScreen: {
    component: createLazyComponent(() => import('../plans').then(root => root.GroupProcurementPlanInfoScreen)),
    options: titled('集采计划详情'),
  },
  MessageScreen: {
    component: createLazyComponent(() => import('../messages').then(root => root.MessageScreen)),
    options: noHeader,
  },
  EvaluationListScreen: {
    component: createLazyComponent(() => import('../evaluation-samples').then(root => root.EvaluationListScreen)),
    options: titled('组织选择组件'),
  },
  CreditScoreMiniApp: { component: CreditScoreMiniApp, options: { ...noHeader, title: 'Ombrisk' } },
  AuditCenterMiniApp: { component: AuditCenterMiniApp, options: noHeader },
  AddScoreApplicationScreen: {
    component: createLazyComponent(() => import('../evaluation-samples').then(root => root.AddScoreApplicationScreen)),
    options: titled('加分申请'),
  },
  InitiateComplaintScreen: {
    component: createLazyComponent(() => import('../evaluation-samples').then(root => root.InitiateComplaintScreen)),
    options: titled('发起申诉'),
  },
  MyCollected: {
    component: createLazyComponent(() => import('../tenders/favourites').then(root => root.MyCollected)),
    options: titled('我的收藏'),
  },
  PermissionScreen: {
    component: createLazyComponent(() => import('../permission/PermissionScreen').then(root => root.PermissionScreen)),
    // Removes the title element, which would otherwise be an empty heading.
    options: { ...titled(''), headerTitle: () => null },
  },
};
