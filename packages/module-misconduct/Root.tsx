/*
 * Registers the misconduct screens and builds the feature's navigation from them. The route table
 * is the single source: createFeatureStack turns it into the stack component and the router
 * generator, and MisconductMiniApp wraps that stack with usage tracking. A new screen needs an
 * entry in the table, whose type is tied to MisconductRoutes.
 */
import { createFeatureStack, type FeatureStackProps, type RouteTable } from '@pelloq/navigation/feature-stack';
import { useTrackFeatureStart } from '@pelloq/tracking/usage';
import { MisconductApplyScreen } from './detail/MisconductApplyScreen';
import { MisconductDetailsScreen } from './detail/MisconductDetailsScreen';
import { MisconductUpgradeDetailScreen } from './detail/MisconductUpgradeDetailScreen';
import { FilterScreen } from './filter/FilterScreen';
import { OrganizationScreen } from './filter/OrganizationScreen';
import { MisconductListScreen } from './list/MisconductListScreen';
import type { MisconductRoutes } from './routes';

/**
 * The annotation keeps the literal type. Without it, the array would widen to `string[]` and no
 * longer name a certain parameter.
 */
const requiredParams: 'supBadBehaviorNo'[] = ['supBadBehaviorNo'];

/**
 * The three screens that work on one record require its number. The details screen starts with an
 * empty title, because it sets one that depends on the type of record.
 */
export const MisconductModuleRouter: RouteTable<MisconductRoutes> = {
  MisconductListScreen: { component: MisconductListScreen, options: { title: '不良行为' } },
  MisconductDetailsScreen: {
    component: MisconductDetailsScreen,
    requiredParams: requiredParams,
    options: { title: '' },
  },
  MisconductUpgradeDetailScreen: {
    component: MisconductUpgradeDetailScreen,
    requiredParams: requiredParams,
    options: { title: '不良行为记录详情' },
  },
  MisconductApplyScreen: {
    component: MisconductApplyScreen,
    requiredParams: requiredParams,
    options: { title: '申请解除' },
  },
  OrganizationScreen: { component: OrganizationScreen, options: { title: '筛选' } },
  FilterScreen: { component: FilterScreen, options: { title: '筛选' } },
};

export const { FeatureStack, generateRouter } = createFeatureStack(MisconductModuleRouter);

export function MisconductMiniApp(props: FeatureStackProps) {
  useTrackFeatureStart('不良行为');

  return <FeatureStack {...props} />;
}
