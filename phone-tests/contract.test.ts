/*
 * Opens the contract screens, the PALVEX ones as a buyer and the others without naming a user.
 */
import type { ContractRoutes } from '@pelloq/module-contract';
import { testScreens } from './harness';

testScreens<ContractRoutes>('ContractMiniApp', {
  MConManagementScreen: { shows: 'Merridan' },
  MConDetailsScreen: { params: { sysNo: 315_061 }, shows: 'Merridan', sheetButton: '驳回' },
  PALVEXManagementScreen: { as: 'buyer', shows: 'HT-' },
  PALVEXDetailsScreen: { as: 'buyer', params: { sysNo: 520_000 }, shows: 'HT-' },
});
