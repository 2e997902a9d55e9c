import { placeholder } from '@pelloq/navigation/placeholder';

export const ChooseCategoryScreenV2 = placeholder('选择品类');
