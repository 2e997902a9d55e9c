import { LoadedAssessment } from '../records/LoadedAssessment';
import type { CreditScreenProps } from '../routes';
import { ReratingForm } from './ReratingForm';

export const CreditscorePlusscoreSubmitScreen = ({ route }: CreditScreenProps<'CreditscorePlusscoreSubmitScreen'>) => (
  <LoadedAssessment row={route.params}>{detail => <ReratingForm detail={detail} />}</LoadedAssessment>
);

export const CreditscoreAppealSubmitScreen = ({ route }: CreditScreenProps<'CreditscoreAppealSubmitScreen'>) => (
  <LoadedAssessment row={route.params}>{detail => <ReratingForm isAppeal detail={detail} />}</LoadedAssessment>
);
