import { placeholder } from '@pelloq/navigation/placeholder';

export const EvaluationSearchScreen = placeholder('搜索');
