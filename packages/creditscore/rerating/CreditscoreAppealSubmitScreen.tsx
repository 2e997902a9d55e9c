/*
 * Loads the full assessment for the row in the route, then opens the rerating form in appeal mode.
 */
import type { CreditScreenProps } from '../routes';
import { LoadedAssessment } from '../sections';
import { ReratingForm } from './ReratingForm';

export const CreditscoreAppealSubmitScreen = ({ route }: CreditScreenProps<'CreditscoreAppealSubmitScreen'>) => (
  <LoadedAssessment row={route.params}>{detail => <ReratingForm isAppeal detail={detail} />}</LoadedAssessment>
);
