import { placeholder } from '@pelloq/navigation/placeholder';

export const EvaluationEditScreen = placeholder('评分');
