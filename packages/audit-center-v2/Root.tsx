import { createFeatureStack, type FeatureRootProps, type RouteTable } from '@pelloq/navigation/feature-stack';
import { placeholder } from '@pelloq/navigation/placeholder';
import { BusinessEvent } from '@pelloq/tracking/events';
import { useEffect } from 'react';
import { LowCodeTest } from './development/LowCodeTest';
import { TestPage } from './development/TestPage';
import { ApprovalListScreen } from './list/ApprovalListScreen';
import { ApprovalMemberSearchScreen } from './members/ApprovalMemberSearchScreen';
import { ApprovalDetailScreen } from './operations/ApprovalDetailScreen';
import type { ApprovalRoutes } from './routes';

const titled = (title: string) => ({ title, headerShown: false });

export const routers: RouteTable<ApprovalRoutes> = {
  TestPage: { component: TestPage, options: {} },
  ApprovalListScreen: { component: ApprovalListScreen, options: titled('审批记录') },
  ApprovalDetailScreen: { component: ApprovalDetailScreen, options: titled('审批详情') },
  ApprovalCCScreen: { component: placeholder('抄送审批'), options: titled('抄送审批') },
  ApprovalAgreeScreen: { component: placeholder('审批'), options: titled('审批') },
  ApprovalRejectScreen: { component: placeholder('审批驳回'), options: titled('审批驳回') },
  ApprovalForwardScreen: { component: placeholder('转交审批'), options: titled('转交审批') },
  ApprovalMemberSearchScreen: { component: ApprovalMemberSearchScreen, options: titled('成员搜索') },
  LowCodeTest: { component: LowCodeTest, options: {} },
  ApprovalBillDetailScreen: { component: placeholder('审批单据详情'), options: titled('审批单据详情') },
  ApprovalLaunchFlowScreen: { component: placeholder('提交审批'), options: titled('提交审批') },
  ApprovalCountersignScreen: { component: placeholder('加签审批'), options: titled('加签审批') },
};

export const { FeatureStack, generateRouter } = createFeatureStack(routers);

export function AuditCenterMiniApp(props: FeatureRootProps) {
  useEffect(() => {
    new BusinessEvent('ev_business_audit_center', '审批中心2.0').setProperties({ business: '审批中心2.0' }).send();
  }, []);

  return <FeatureStack {...props} />;
}
