import { errorBySuccess } from '@pelloq/http';
import { Toast } from '@pelloq/ui-kit/toast';

const FIRST_PAGE = 1;

/**
 * As `translateRespError` of a paged list: a refused first page counts as an empty one, and the refusal is told in
 * passing. Of a further page the list's footer offers another try.
 */
export function emptyWhenRefused(answer: Parameters<typeof errorBySuccess>[0]) {
  const refusal = errorBySuccess(answer);
  if (!refusal || JSON.parse(answer.config.data).pageNum > FIRST_PAGE) return refusal;
  Toast.fail(refusal.message);
}
