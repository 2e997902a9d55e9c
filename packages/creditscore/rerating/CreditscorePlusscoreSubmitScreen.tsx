/*
 * Loads the full assessment for the row in the route, then opens the rerating form without appeal
 * mode.
 */
import type { CreditScreenProps } from '../routes';
import { LoadedAssessment } from '../sections';
import { ReratingForm } from './ReratingForm';

export const CreditscorePlusscoreSubmitScreen = ({ route }: CreditScreenProps<'CreditscorePlusscoreSubmitScreen'>) => (
  <LoadedAssessment row={route.params}>{detail => <ReratingForm detail={detail} />}</LoadedAssessment>
);
