import { placeholder } from '@pelloq/navigation/placeholder';

export const ChooseCategoryScreen = placeholder('选择品类');
