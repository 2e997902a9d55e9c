import type { CreditScreenProps } from '../routes';
import { AssessmentReport } from './AssessmentReport';
import { LoadedAssessment } from './LoadedAssessment';

export function CreditscoreDetailScreen({ route }: CreditScreenProps<'CreditscoreDetailScreen'>) {
  const { data: row, history } = route.params;
  return (
    <LoadedAssessment row={row} history={history}>
      {detail => <AssessmentReport detail={detail} row={row} />}
    </LoadedAssessment>
  );
}
