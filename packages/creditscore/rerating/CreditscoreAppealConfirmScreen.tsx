/*
 * Fills the appeal confirmation route with a placeholder created from 评价详情.
 */
import { placeholder } from '@pelloq/navigation/placeholder';

export const CreditscoreAppealConfirmScreen = placeholder('评价详情');
