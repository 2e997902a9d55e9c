/*
 * Fills the bonus confirmation route with a placeholder created from 评价详情.
 */
import { placeholder } from '@pelloq/navigation/placeholder';

export const CreditscorePlusscoreConfirmScreen = placeholder('评价详情');
