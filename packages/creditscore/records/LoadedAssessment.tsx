import { Query } from '@pelloq/ui-kit/query';
import type { ReactNode } from 'react';
import { Strings } from '../look';
import type { AssessDetail, AssessSimpleDetail } from '../service/assessments';
import { useAssessDetail } from './useAssessDetail';

type LoadedAssessmentProps = {
  /** As a list has shown it; missing where a command has opened the screen. */
  row?: Partial<AssessSimpleDetail>;
  history?: boolean;
  /** Path that answers everything about it; the purchasers' own unless given. */
  url?: string;
  children: (detail: AssessDetail) => ReactNode;
};

/** The page of a listed assessment, once everything about it is known. */
export const LoadedAssessment = (props: LoadedAssessmentProps) => (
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
