/*
 * Delegates the whole screen to `TemplateTasks`, passing on only a fixed kind and the navigation.
 */
import type { CreditScreenProps } from '../routes';
import { TemplateTasks } from './tasks/TemplateTasks';

export const EvaluationProjectScreen = ({ navigation }: CreditScreenProps<'EvaluationProjectScreen'>) => (
  <TemplateTasks kind="project" navigation={navigation} />
);
