/*
 * Builds the screen as a placeholder from a single text.
 */
import { placeholder } from '@pelloq/navigation/placeholder';

export const EvaluationCompanyScreen = placeholder('企业评价');
