import { useDetailLoader } from '@pelloq/records/detail-loader';
import { Query } from '@pelloq/ui-kit/query';
import { AssessmentLoader } from '../records/AssessmentLoader';
import type { CreditScreenProps } from '../routes';
import type { AssessDetail } from '../service/assessments';
import { AssessEntryForm } from './AssessEntryForm';
import { useAssessBackfill } from './useAssessBackfill';

/** Screen to assess a supplier by one rule. If a draft is passed, the user continues with it. */
export function CreditscoreAddScreen({ route }: CreditScreenProps<'CreditscoreAddScreen'>) {
  const draft = route.params;
  if (draft?.id === undefined) return <AssessEntryForm />;
  return <AssessmentLoader row={draft}>{detail => <Draft detail={detail} />}</AssessmentLoader>;
}

/** Loads the rule of a draft before showing the form, which can't be rendered without it. */
function Draft({ detail }: { detail: AssessDetail }) {
  const { getBackfillData } = useAssessBackfill();
  const queryResult = useDetailLoader(() => getBackfillData(detail));
  const backfill = queryResult.data;
  return <Query queryResult={queryResult}>{backfill && <AssessEntryForm draft={{ detail, backfill }} />}</Query>;
}
