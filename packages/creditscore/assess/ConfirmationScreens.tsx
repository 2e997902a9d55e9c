/*
 * Binds two routes to one confirmation page, which takes its record from `route.params.data`. Only
 * the appeal route sets `isAppeal`.
 */
import type { CreditScreenProps } from '../routes';
import { AssessConfirmationPage } from './AssessConfirmationPage';

export const CreditscorePlusscoreConfirmScreen = ({
  route,
}: CreditScreenProps<'CreditscorePlusscoreConfirmScreen'>) => <AssessConfirmationPage row={route.params.data} />;

export const CreditscoreAppealConfirmScreen = ({ route }: CreditScreenProps<'CreditscoreAppealConfirmScreen'>) => (
  <AssessConfirmationPage isAppeal row={route.params.data} />
);
