export { AddScoreApplicationScreen } from './AddScoreApplicationScreen';
export { EvaluationListScreen } from './EvaluationListScreen';
export { InitiateComplaintScreen } from './InitiateComplaintScreen';
