/**
 * Screens of the evaluation on sample data, which commands still open by their names. The working ones of the same names
 * are in `packages/creditscore`, behind `CreditScoreMiniApp`.
 */
export { AddScoreApplicationScreen } from './AddScoreApplicationScreen';
export { EvaluationListScreen } from './EvaluationListScreen';
export { InitiateComplaintScreen } from './InitiateComplaintScreen';
