import { placeholder } from '@pelloq/navigation/placeholder';

export const ChooseSupplierScreen = placeholder('选择分供方');
