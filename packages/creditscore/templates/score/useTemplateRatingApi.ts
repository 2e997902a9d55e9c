import { type ResponseEnvelope, useHttpClient } from '@pelloq/http';
import { toWriteRequest } from '@pelloq/records/write';
import { getRequiredData } from '../../service/requests';
import type { EvaluationKind } from '../tasks/taskRecords';
import type { TemplateDefinition, TemplateRatingRequest, TemplateRatingResult } from './scoreRecords';

/** Returns functions to load and save an evaluation. They throw an error if the response contains no data. */
export function useTemplateRatingApi(kind: EvaluationKind, id: string | number, templateId: string | number) {
  const name = 'creditscore';
  const requestResult = useHttpClient<ResponseEnvelope<TemplateRatingResult>>({
    name,
    url: `/result/v1/template/${kind === 'company' ? 'org' : 'project'}/detail/:id`,
    // Keeps null values, because the items are sent back to the service unchanged.
    option: { keepNulls: true },
  });
  const requestTemplate = useHttpClient<ResponseEnvelope<TemplateDefinition>>({
    name,
    url: '/assess/v1/template/detail/noAuth/:id',
  });
  const sendRating = useHttpClient(toWriteRequest({ name, url: '/result/v1/template/rating' }));

  return {
    async result(): Promise<TemplateRatingResult> {
      const found = getRequiredData((await requestResult({ parameters: { id } })).data);
      return {
        ...found,
        templateRatingResultItemResultVos: recordsIn(found.templateRatingResultItemResultVos),
        templateRatingResultLogResultVos: recordsIn(found.templateRatingResultLogResultVos),
      };
    },
    templateQuery: async () => getRequiredData((await requestTemplate({ parameters: { id: templateId } })).data),
    // The service may respond with `false` and no message. The empty default lets the caller show its own message.
    rating: async (data: TemplateRatingRequest) => getRequiredData((await sendRating({ data })).data, ''),
  };
}

const recordsIn = <Row>(rows?: (Row | null)[] | null) => rows?.filter(row => row !== null);
