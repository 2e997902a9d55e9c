import { type ResponseEnvelope, useHttpClient } from '@pelloq/http';
import { writing } from '@pelloq/records/write';
import { recordOf } from '../../service/requests';
import type { TemplateKind } from '../tasks/taskRecords';
import type { TemplateDefinition, TemplateRatingRequest, TemplateRatingResult } from './scoreRecords';

/** The requests of one evaluation. An answer that holds nothing is a failure. */
export function useTemplateRatingApi(kind: TemplateKind, id: string | number, templateId: string | number) {
  const name = 'creditscore';
  const requestResult = useHttpClient<ResponseEnvelope<TemplateRatingResult>>({
    name,
    url: `/result/v1/template/${kind === 'company' ? 'org' : 'project'}/detail/:id`,
    // Its items go back as they came.
    option: { keepNulls: true },
  });
  const requestTemplate = useHttpClient<ResponseEnvelope<TemplateDefinition>>({
    name,
    url: '/assess/v1/template/detail/noAuth/:id',
  });
  const sendRating = useHttpClient(writing({ name, url: '/result/v1/template/rating' }));

  return {
    async result(): Promise<TemplateRatingResult> {
      const found = recordOf((await requestResult({ parameters: { id } })).data);
      return {
        ...found,
        templateRatingResultItemResultVos: recordsIn(found.templateRatingResultItemResultVos),
        templateRatingResultLogResultVos: recordsIn(found.templateRatingResultLogResultVos),
      };
    },
    templateQuery: async () => recordOf((await requestTemplate({ parameters: { id: templateId } })).data),
    // A refused one may come with a plain no.
    rating: async (data: TemplateRatingRequest) => recordOf((await sendRating({ data })).data, ''),
  };
}

const recordsIn = <Row>(rows?: (Row | null)[] | null) => rows?.filter(row => row !== null);
