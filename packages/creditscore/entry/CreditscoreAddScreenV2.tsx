import { placeholder } from '@pelloq/navigation/placeholder';

export const CreditscoreAddScreenV2 = placeholder('新增评价');
