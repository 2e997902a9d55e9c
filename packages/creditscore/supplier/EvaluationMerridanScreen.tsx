import { placeholder } from '@pelloq/navigation/placeholder';

export const EvaluationMerridanScreen = placeholder('评价结果');
