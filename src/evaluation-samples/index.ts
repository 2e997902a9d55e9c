/**
 * Evaluation screens with sample data, which navigation commands can still open by name. The real screens, two of which
 * have the same route names, are in `packages/creditscore` and open through `CreditScoreMiniApp`.
 */
export { AddScoreApplicationScreen } from './AddScoreApplicationScreen';
export { EvaluationListScreen } from './EvaluationListScreen';
export { InitiateComplaintScreen } from './InitiateComplaintScreen';
