/*
 * Loads the assessment that the route parameters refer to and hands its details to the rerating
 * form.
 */
import { LoadedAssessment } from '../records/LoadedAssessment';
import type { CreditScreenProps } from '../routes';
import { ReratingForm } from './ReratingForm';

export const CreditscorePlusscoreSubmitScreen = ({ route }: CreditScreenProps<'CreditscorePlusscoreSubmitScreen'>) => (
  <LoadedAssessment row={route.params}>{detail => <ReratingForm detail={detail} />}</LoadedAssessment>
);
