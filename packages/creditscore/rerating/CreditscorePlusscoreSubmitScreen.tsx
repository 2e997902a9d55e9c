import { placeholder } from '@pelloq/navigation/placeholder';

export const CreditscorePlusscoreSubmitScreen = placeholder('评价详情');
