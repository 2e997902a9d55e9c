import { placeholder } from '@pelloq/navigation/placeholder';

export const CreditscoreAppealSubmitScreen = placeholder('评价详情');
