import { Query } from '@pelloq/ui-kit/query';
import type { ReactNode } from 'react';
import { Strings } from '../look';
import type { AssessDetail, AssessSimpleDetail } from '../service/assessments';
import { useAssessDetail } from './useAssessDetail';

type LoadedAssessmentProps = {
  /** Row of the assessment in the list that opened the screen. Undefined if a deep link opened the screen. */
  row?: Partial<AssessSimpleDetail>;
  history?: boolean;
  /** URL path of the details. Defaults to the endpoint for purchasers. */
  url?: string;
  children: (detail: AssessDetail) => ReactNode;
};

/** Loads the details of an assessment and renders `children` with them. Shows a loading or error state until then. */
export const AssessmentLoader = (props: LoadedAssessmentProps) => (
  <Loader key={`${props.row?.id}_${props.row?.uniqueId}_${props.history}`} {...props} />
);

function Loader({ row, history, url, children }: LoadedAssessmentProps) {
  const { queryResult, assessDetail } = useAssessDetail({ assessSimpleDetail: row, history, url });
  return (
    <Query queryResult={queryResult} translateBusinessError={found => (found ? null : new Error(Strings.netError))}>
      {assessDetail && children(assessDetail)}
    </Query>
  );
}
