/*
 * Renders the confirmation page, outside appeal mode, for the record in the route parameters.
 */
import type { CreditScreenProps } from '../routes';
import { ConfirmationPage } from './ConfirmationPage';

export const CreditscorePlusscoreConfirmScreen = ({
  route,
}: CreditScreenProps<'CreditscorePlusscoreConfirmScreen'>) => <ConfirmationPage row={route.params.data} />;
