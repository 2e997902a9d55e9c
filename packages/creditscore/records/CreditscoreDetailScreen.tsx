/*
 * Shows one assessment opened from a list; the row from the route selects what is loaded and tells
 * the page about an appeal.
 */
import type { CreditScreenProps } from '../routes';
import { AssessmentDetailPage } from './AssessmentDetailPage';
import { AssessmentLoader } from './AssessmentLoader';

export function CreditscoreDetailScreen({ route }: CreditScreenProps<'CreditscoreDetailScreen'>) {
  const { data: row, history } = route.params;
  return (
    <AssessmentLoader row={row} history={history}>
      {detail => <AssessmentDetailPage detail={detail} row={row} />}
    </AssessmentLoader>
  );
}
