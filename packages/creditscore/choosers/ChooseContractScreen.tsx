import { placeholder } from '@pelloq/navigation/placeholder';

export const ChooseContractScreen = placeholder('选择合同');
