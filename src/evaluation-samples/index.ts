/**
 * Evaluation screens that only show sample data. Navigation commands can still open them by their route names. The real
 * evaluation screens are in `packages/creditscore`, where two of them have the same route names.
 */
export { AddScoreApplicationScreen } from './AddScoreApplicationScreen';
export { EvaluationListScreen } from './EvaluationListScreen';
export { InitiateComplaintScreen } from './InitiateComplaintScreen';
