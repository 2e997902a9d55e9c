import { placeholder } from '@pelloq/navigation/placeholder';

export const CreditscoreListScreen = placeholder('考核评价');
