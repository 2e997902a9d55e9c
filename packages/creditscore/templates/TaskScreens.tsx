import type { CreditScreenProps } from '../routes';
import { TemplateTasks } from './tasks/TemplateTasks';

export const EvaluationCompanyScreen = ({ navigation }: CreditScreenProps<'EvaluationCompanyScreen'>) => (
  <TemplateTasks kind="company" navigation={navigation} />
);

export const EvaluationProjectScreen = ({ navigation }: CreditScreenProps<'EvaluationProjectScreen'>) => (
  <TemplateTasks kind="project" navigation={navigation} />
);
