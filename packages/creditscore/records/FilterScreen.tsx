import { placeholder } from '@pelloq/navigation/placeholder';

export const FilterScreen = placeholder('筛选');
