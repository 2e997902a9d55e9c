/*
 * Renders the confirmation page in appeal mode for the record in the route parameters.
 */
import type { CreditScreenProps } from '../routes';
import { ConfirmationPage } from './ConfirmationPage';

export const CreditscoreAppealConfirmScreen = ({ route }: CreditScreenProps<'CreditscoreAppealConfirmScreen'>) => (
  <ConfirmationPage isAppeal row={route.params.data} />
);
