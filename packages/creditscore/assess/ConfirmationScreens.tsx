import type { CreditScreenProps } from '../routes';
import { ConfirmationPage } from './ConfirmationPage';

export const CreditscorePlusscoreConfirmScreen = ({
  route,
}: CreditScreenProps<'CreditscorePlusscoreConfirmScreen'>) => <ConfirmationPage row={route.params.data} />;

export const CreditscoreAppealConfirmScreen = ({ route }: CreditScreenProps<'CreditscoreAppealConfirmScreen'>) => (
  <ConfirmationPage isAppeal row={route.params.data} />
);
