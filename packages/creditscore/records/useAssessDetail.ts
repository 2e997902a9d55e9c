import { type ResponseEnvelope, useHttpClient } from '@pelloq/http';
import { useDetailLoader } from '@pelloq/records/detail-loader';
import type { AssessDetail, AssessSimpleDetail } from '../service/assessments';
import { getRequiredData, unwrapEvaluationResponse } from '../service/requests';

type AssessDetailOptions = {
  /** Row of an assessment list. If it is undefined, nothing is loaded. */
  assessSimpleDetail?: Pick<Partial<AssessSimpleDetail>, 'id' | 'uniqueId' | 'appealFlag'>;
  /** Whether the row is an earlier version of the assessment. */
  history?: boolean;
  /** URL path of the details. Defaults to the endpoint for purchasers. */
  url?: string;
};

/** Loads the details of an assessment in a list. Pass `queryResult` to the `Query` component. */
export function useAssessDetail({
  assessSimpleDetail: row,
  history,
  url = '/assess/v1/assessResult/detail',
}: AssessDetailOptions) {
  const requestDetail = useHttpClient<ResponseEnvelope<AssessDetail>>({ name: 'creditscore', url });
  const requestNewId = useHttpClient<ResponseEnvelope<number>>({
    name: 'creditscore',
    url: '/assess/v1/assessResult/appealNewId',
  });

  const queryResult = useDetailLoader(async () => {
    if (row?.id === undefined) return undefined;
    const id = history ? row.uniqueId : row.appealFlag ? await getAppealRecordId(row.id) : row.id;
    return unwrapEvaluationResponse((await requestDetail({ params: { id } })).data);
  });

  /** Returns the ID of the new assessment that an appeal has created for this one. */
  const getAppealRecordId = async (id: number) => getRequiredData((await requestNewId({ params: { id } })).data);

  return { queryResult, assessDetail: queryResult.data };
}
