import { placeholder } from '@pelloq/navigation/placeholder';

export const CreditAddScreen = placeholder('新增信用');
