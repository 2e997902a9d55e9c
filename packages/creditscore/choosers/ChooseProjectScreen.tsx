import { placeholder } from '@pelloq/navigation/placeholder';

export const ChooseProjectScreen = placeholder('选择项目');
