export { UpgradeSetup, type UpgradeSetupProps } from './UpgradeSetup';
export { type UpgradeRequest, type UpgradeResponse, useUpgrade } from './useUpgrade';
