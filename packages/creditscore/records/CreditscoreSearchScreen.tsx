import { placeholder } from '@pelloq/navigation/placeholder';

export const CreditscoreSearchScreen = placeholder('搜索');
