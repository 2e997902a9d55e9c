import { createFeatureStack, type FeatureRootProps, type RouteTable } from '@pelloq/navigation/feature-stack';
import { useFeatureStart } from '@pelloq/tracking/usage';
import { MisconductApplyScreen } from './detail/MisconductApplyScreen';
import { MisconductDetailsScreen } from './detail/MisconductDetailsScreen';
import { MisconductUpgradeDetailScreen } from './detail/MisconductUpgradeDetailScreen';
import { FilterScreen } from './filter/FilterScreen';
import { OrganizationScreen } from './filter/OrganizationScreen';
import { MisconductListScreen } from './list/MisconductListScreen';
import type { MisconductRoutes } from './routes';

const requiredParams: 'supBadBehaviorNo'[] = ['supBadBehaviorNo'];

export const MisconductModuleRouter: RouteTable<MisconductRoutes> = {
  MisconductListScreen: { component: MisconductListScreen, options: { title: '不良行为' } },
  MisconductDetailsScreen: { component: MisconductDetailsScreen, needs: requiredParams, options: { title: '' } },
  MisconductUpgradeDetailScreen: {
    component: MisconductUpgradeDetailScreen,
    needs: requiredParams,
    options: { title: '不良行为记录详情' },
  },
  MisconductApplyScreen: { component: MisconductApplyScreen, needs: requiredParams, options: { title: '申请解除' } },
  OrganizationScreen: { component: OrganizationScreen, options: { title: '筛选' } },
  FilterScreen: { component: FilterScreen, options: { title: '筛选' } },
};

export const { FeatureStack, generateRouter } = createFeatureStack(MisconductModuleRouter);

export function MisconductMiniApp(props: FeatureRootProps) {
  useFeatureStart('不良行为');

  return <FeatureStack {...props} />;
}
