import { placeholder } from '@pelloq/navigation/placeholder';

export const ChooseCategorySuppilerScreen = placeholder('选择品类');
