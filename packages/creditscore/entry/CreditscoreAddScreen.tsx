import { placeholder } from '@pelloq/navigation/placeholder';

export const CreditscoreAddScreen = placeholder('采购方录入');
