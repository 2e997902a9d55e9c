import { placeholder } from '@pelloq/navigation/placeholder';

export const CreditscoreSupplierDetailScreen = placeholder('评价详情');
