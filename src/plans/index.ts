export { GroupProcurementPlanInfoScreen } from './GroupProcurementPlanInfoScreen';
export { GroupProcurementPlanListScreen } from './GroupProcurementPlanListScreen';
