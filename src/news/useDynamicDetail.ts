/*
 * Loads the record of one news item by its id; the text itself isn't included, just the URL of its
 * HTML file.
 */
import type { RelatedDocument } from '@pelloq/file-viewer/related-documents';
import { type ResponseEnvelope, useHttpQuery } from '@pelloq/http';
import { AppURL } from '../constants';

export type DynamicDetail = {
  title: string;
  publishTime: string | number;
  /** URL of the HTML file that contains the text. */
  detailUrl?: string;
  fileList?: RelatedDocument[] | null;
};

export function useDynamicDetail({ id }: { id: string | number }) {
  const query = useHttpQuery<ResponseEnvelope<DynamicDetail>>({
    name: 'quarn',
    url: AppURL.HOME.DYNAMIC_DETAIL,
    option: { params: { id } },
  });
  // Null data becomes undefined, so callers have one case to check.
  return { query, dynamicDetail: query.data?.data ?? undefined };
}
