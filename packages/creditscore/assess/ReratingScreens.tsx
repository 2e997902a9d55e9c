/*
 * Loads a stored assessment for two routes and shows the same form for both, in appeal mode for
 * the second. The form is created in the loader's callback, so it has its details from the first
 * render, when it captures the original.
 */
import { AssessmentLoader } from '../records/AssessmentLoader';
import type { CreditScreenProps } from '../routes';
import { ReratingForm } from './ReratingForm';

export const CreditscorePlusscoreSubmitScreen = ({ route }: CreditScreenProps<'CreditscorePlusscoreSubmitScreen'>) => (
  <AssessmentLoader row={route.params}>{detail => <ReratingForm detail={detail} />}</AssessmentLoader>
);

export const CreditscoreAppealSubmitScreen = ({ route }: CreditScreenProps<'CreditscoreAppealSubmitScreen'>) => (
  <AssessmentLoader row={route.params}>{detail => <ReratingForm isAppeal detail={detail} />}</AssessmentLoader>
);
