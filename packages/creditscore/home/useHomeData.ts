/*
 * Loads the home screen's data with three requests: one for the banners, one for the counts and
 * one for the help documents. Both hooks turn missing data into empty arrays, so the screen can
 * check `length` without handling undefined. Each hook passes on a way to refetch, which the
 * screen's reload uses.
 */
import { useLastDefinedValue } from '@pelloq/hooks';
import { getExplicitErrorIfNoData, type ResponseEnvelope, useHttpQuery, useReloadAfterWrites } from '@pelloq/http';
import type { BannerItem } from './PALVEXGallery';

/**
 * The screen shows a missing `count` as 0 and replaces a missing `desc` with its own status label.
 */
export type AssessCount = { code: number; desc?: string; count?: number };
export type HelpDocument = { name: string; url: string };

type Content = {
  bannerList?: { url?: string; attachments?: { fileUrl?: string }[] }[];
  /** URL of the image to show if there are no banners. */
  baseMapUrl?: string;
};

/** ID under which the platform stores the banners of this home screen. */
const MODULE_CODE = '1000000000000000001';

export function useHomeBannerList() {
  const query = useHttpQuery<ResponseEnvelope<Content>>({
    name: 'default',
    url: '/mobileSite/main/loadCMSImage',
    method: 'POST',
    option: { data: { moduleCode: MODULE_CODE } },
  });
  // Until a response arrives, the empty object leads to an empty list, for which the gallery
  // renders nothing.
  return { ...query, bannerList: toBannerItems(query.data?.data ?? {}) };
}

function toBannerItems({ bannerList = [], baseMapUrl }: Content): BannerItem[] {
  // The fallback image becomes a single banner without a link, so the gallery needs no special
  // case for it.
  if (bannerList.length === 0) return baseMapUrl ? [{ standardUrl: '', srcFullUrl: baseMapUrl }] : [];
  // Only the first attachment of a banner is used; further ones are ignored.
  return bannerList.map(({ url = '', attachments }) => ({
    standardUrl: url,
    srcFullUrl: attachments?.[0]?.fileUrl ?? '',
  }));
}

/** Loads the number of assessments by status and the help documents for the home screen. */
export function useHomeAssessData() {
  const counts = useHttpQuery<ResponseEnvelope<{ realtimeAssessCount?: AssessCount[] }>>({
    name: 'creditscore',
    url: '/home/v1.1/assessCount',
    translateRespError: getExplicitErrorIfNoData,
  });
  const documents = useHttpQuery<ResponseEnvelope<HelpDocument[]>>({
    name: 'creditscore',
    url: '/home/v1.1/helpCenterDocument',
    translateRespError: getExplicitErrorIfNoData,
  });
  // Only the counts are reloaded here. Help documents are fetched again through `refetch` alone.
  useReloadAfterWrites(() => counts.refetch(), { onFocus: true });
  // Keeps the last counts on display when `counts.data` becomes undefined, so the card doesn't
  // vanish for a moment.
  const latestCounts = useLastDefinedValue(counts.data);

  return {
    loading: !(counts.called && documents.called),
    assess: latestCounts?.data?.realtimeAssessCount ?? [],
    help: documents.data?.data ?? [],
    // Starts both requests together; the promise rejects as soon as one of them does.
    refetch: () => Promise.all([counts.refetch(), documents.refetch()]),
  };
}
