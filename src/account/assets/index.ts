export { EnterpriseAssetsDetailScreen } from './EnterpriseAssetsDetailScreen';
export { EnterpriseAssetsScreen } from './EnterpriseAssetsScreen';
