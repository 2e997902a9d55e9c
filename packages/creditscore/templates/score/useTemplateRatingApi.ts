import { writing } from '@pelloq/business/write';
import { type ResponseEnvelope, useHttpClient } from '@pelloq/http';
import { Strings } from '../../look';
import type { TemplateKind } from '../tasks/taskRecords';
import type { TemplateDefinition, TemplateRatingRequest, TemplateRatingResult } from './scoreRecords';

type Answer<Data> = Promise<{ data?: ResponseEnvelope<Data> }>;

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
      const found = await contentOf(requestResult({ parameters: { id } }), Strings.netError);
      return {
        ...found,
        templateRatingResultItemResultVos: recordsIn(found.templateRatingResultItemResultVos),
        templateRatingResultLogResultVos: recordsIn(found.templateRatingResultLogResultVos),
      };
    },
    templateQuery: () => contentOf(requestTemplate({ parameters: { id: templateId } }), Strings.netError),
    rating: (data: TemplateRatingRequest) => contentOf(sendRating({ data })),
  };
}

async function contentOf<Data>(answer: Answer<Data>, otherwise = '') {
  const { data: body } = await answer;
  // A refused rating may come with a plain no.
  if (!body?.data || body.success === false) throw new Error(body?.message || body?.desc || otherwise);
  return body.data;
}

const recordsIn = <Row>(rows?: (Row | null)[] | null) => rows?.filter(row => row !== null);
