/*
 * Declares the screens of the contract feature and builds its navigation from them.
 * `createFeatureStack` turns the route table into both the `FeatureStack` component and
 * `generateRouter`, so the two work from the same list of screens. `ContractMiniApp` reports the
 * start of the feature and renders the stack with the props it was given.
 */
import { createFeatureStack, type FeatureStackProps, type RouteTable } from '@pelloq/navigation/feature-stack';
import { useTrackFeatureStart } from '@pelloq/tracking/usage';
import { MConDetailsScreen } from './detail/MConDetailsScreen';
import { MConManagementScreen } from './list/MConManagementScreen';
import { PALVEXDetailsScreen } from './purchaser/detail/PALVEXDetailsScreen';
import { PALVEXManagementScreen } from './purchaser/list/PALVEXManagementScreen';
import type { ContractRoutes } from './routes';

/**
 * Both detail screens list `sysNo` as required, since it identifies the contract to load.
 */
export const ContractModuleRouter: RouteTable<ContractRoutes> = {
  MConManagementScreen: { component: MConManagementScreen, options: { title: '合同管理' } },
  MConDetailsScreen: { component: MConDetailsScreen, requiredParams: ['sysNo'], options: { title: '合同详情' } },
  PALVEXManagementScreen: { component: PALVEXManagementScreen, options: { title: '合同列表' } },
  PALVEXDetailsScreen: { component: PALVEXDetailsScreen, requiredParams: ['sysNo'], options: { title: '合同详情' } },
};

export const { FeatureStack, generateRouter } = createFeatureStack(ContractModuleRouter);

export function ContractMiniApp(props: FeatureStackProps) {
  useTrackFeatureStart('合同管理');

  return <FeatureStack {...props} />;
}
