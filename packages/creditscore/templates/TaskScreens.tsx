/*
 * Binds one shared task list to two screens, which differ only in the `kind` that they pass on
 * along with `navigation`.
 */
import type { CreditScreenProps } from '../routes';
import { EvaluationTaskList } from './tasks/EvaluationTaskList';

export const EvaluationCompanyScreen = ({ navigation }: CreditScreenProps<'EvaluationCompanyScreen'>) => (
  <EvaluationTaskList kind="company" navigation={navigation} />
);

export const EvaluationProjectScreen = ({ navigation }: CreditScreenProps<'EvaluationProjectScreen'>) => (
  <EvaluationTaskList kind="project" navigation={navigation} />
);
