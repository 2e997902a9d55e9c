import { placeholder } from '@pelloq/navigation/placeholder';

export const CreditscoreDetailScreen = placeholder('评价详情');
