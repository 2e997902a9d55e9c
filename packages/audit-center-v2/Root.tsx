/*
 * Assembles the approval feature from a single table of routes. `createFeatureStack` turns the
 * table into the navigator and `generateRouter` when the module loads, and `AuditCenterMiniApp`
 * renders that navigator within the feature's own primary colour.
 */
import { PrimaryColor } from '@pelloq/look/primary-color';
import { createFeatureStack, type FeatureStackProps, type RouteTable } from '@pelloq/navigation/feature-stack';
import { useTrackFeatureStart } from '@pelloq/tracking/usage';
import { Colors } from './colors';
import { LowCodeTest } from './development/LowCodeTest';
import { TestPage } from './development/TestPage';
import { ApprovalLaunchFlowScreen } from './launch/ApprovalLaunchFlowScreen';
import { ApprovalListScreen } from './list/ApprovalListScreen';
import { ApprovalMemberSearchScreen } from './members/ApprovalMemberSearchScreen';
import { ApprovalBillDetailScreen } from './operations/ApprovalBillDetailScreen';
import { ApprovalDetailScreen } from './operations/ApprovalDetailScreen';
import {
  ApprovalAgreeScreen,
  ApprovalCCScreen,
  ApprovalCountersignScreen,
  ApprovalForwardScreen,
  ApprovalRejectScreen,
} from './operations/operationScreens';
import type { ApprovalRoutes } from './routes';

/**
 * Without the annotation, TypeScript would infer `string[]` and lose the literal name. Six routes
 * share this array, so changing it in place would affect all of them.
 */
const requiredParams: 'processInstanceId'[] = ['processInstanceId'];
/**
 * Hides the navigator's header but still sets a title. The two development pages use empty options
 * instead and keep the defaults.
 */
const getOptions = (title: string) => ({ title, headerShown: false });

/**
 * A new screen needs an entry here and in `ApprovalRoutes`. The bill detail screen requires
 * `formCode` rather than a process instance.
 */
export const routers: RouteTable<ApprovalRoutes> = {
  TestPage: { component: TestPage, options: {} },
  ApprovalListScreen: { component: ApprovalListScreen, options: getOptions('审批记录') },
  ApprovalDetailScreen: {
    component: ApprovalDetailScreen,
    requiredParams: requiredParams,
    options: getOptions('审批详情'),
  },
  ApprovalCCScreen: { component: ApprovalCCScreen, requiredParams: requiredParams, options: getOptions('抄送审批') },
  ApprovalAgreeScreen: { component: ApprovalAgreeScreen, requiredParams: requiredParams, options: getOptions('审批') },
  ApprovalRejectScreen: {
    component: ApprovalRejectScreen,
    requiredParams: requiredParams,
    options: getOptions('审批驳回'),
  },
  ApprovalForwardScreen: {
    component: ApprovalForwardScreen,
    requiredParams: requiredParams,
    options: getOptions('转交审批'),
  },
  ApprovalMemberSearchScreen: { component: ApprovalMemberSearchScreen, options: getOptions('成员搜索') },
  LowCodeTest: { component: LowCodeTest, options: {} },
  ApprovalBillDetailScreen: {
    component: ApprovalBillDetailScreen,
    requiredParams: ['formCode'],
    options: getOptions('审批单据详情'),
  },
  ApprovalLaunchFlowScreen: { component: ApprovalLaunchFlowScreen, options: getOptions('提交审批') },
  ApprovalCountersignScreen: {
    component: ApprovalCountersignScreen,
    requiredParams: requiredParams,
    options: getOptions('加签审批'),
  },
};

/**
 * Must stay outside the component. Creating the stack during a render would give React a new
 * component type each time, and it would remount the screens and lose their state.
 */
export const { FeatureStack, generateRouter } = createFeatureStack(routers);

export function AuditCenterMiniApp(props: FeatureStackProps) {
  // A hook, so it must run on every render, before any conditional return.
  useTrackFeatureStart('审批中心2.0', 'ev_business_audit_center');

  return (
    <PrimaryColor color={Colors.PrimaryColor}>
      <FeatureStack {...props} />
    </PrimaryColor>
  );
}
