/*
 * Passes `testScreens` a table of the mini app's screens, with the route parameters that a screen
 * needs and a Chinese text as `shows`; the list screen has no parameters.
 */
import type { MisconductRoutes } from '@pelloq/module-misconduct';
import { testScreens } from './harness';

testScreens<MisconductRoutes>('MisconductMiniApp', {
  MisconductListScreen: { shows: 'Merridan建设集团' },
  MisconductDetailsScreen: { params: { supBadBehaviorNo: 'BL20261001' }, shows: '未按合同约定时间供货' },
  MisconductUpgradeDetailScreen: { params: { supBadBehaviorNo: 'BL20261002' }, shows: '累计升级' },
  MisconductApplyScreen: { params: { supBadBehaviorNo: 'BL20261001' }, shows: '提交' },
  OrganizationScreen: { params: {}, shows: '华中公司' },
  FilterScreen: { params: {}, shows: '专业分包' },
});
