import { type ResponseEnvelope, useHttpClient } from '@pelloq/http';
import { useDetailLoader } from '@pelloq/records/detail-loader';
import type { AssessDetail, AssessSimpleDetail } from '../service/assessments';
import { recordOf, resultOf } from '../service/requests';

type Wanted = {
  /** A row of a list; without one there is nothing to load. */
  assessSimpleDetail?: Pick<Partial<AssessSimpleDetail>, 'id' | 'uniqueId' | 'appealFlag'>;
  /** Whether the row stands for an earlier version. */
  history?: boolean;
  /** Path that answers it; the purchasers' own unless given. */
  url?: string;
};

/** The whole of an assessment that a list has shown. `queryResult` goes to `Query`. */
export function useAssessDetail({ assessSimpleDetail: row, history, url = '/assess/v1/assessResult/detail' }: Wanted) {
  const requestDetail = useHttpClient<ResponseEnvelope<AssessDetail>>({ name: 'creditscore', url });
  const requestNewId = useHttpClient<ResponseEnvelope<number>>({
    name: 'creditscore',
    url: '/assess/v1/assessResult/appealNewId',
  });

  const queryResult = useDetailLoader(async () => {
    if (row?.id === undefined) return undefined;
    const id = history ? row.uniqueId : row.appealFlag ? await findAppealed(row.id) : row.id;
    return resultOf((await requestDetail({ params: { id } })).data);
  });

  /** An appeal makes a new record of the assessment. */
  const findAppealed = async (id: number) => recordOf((await requestNewId({ params: { id } })).data);

  return { queryResult, assessDetail: queryResult.data };
}
