import { placeholder } from '@pelloq/navigation/placeholder';

export const EvaluationProjectScreen = placeholder('项目评价');
