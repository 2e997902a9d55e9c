import { type ResponseEnvelope, useHttpClient, useReloadAfterWrites } from '@pelloq/http';
import { useEffect, useState } from 'react';
import { Image } from 'react-native';
import { AppURL } from '../../constants';

type BannerData = { picturePaths?: string[] };

/** Banner pictures of the home tab. Reloaded each time the user returns to the tab. */
export function useHomeBanner() {
  const request = useHttpClient<ResponseEnvelope<BannerData>>({ name: 'quarn', url: AppURL.HOME.BANNER });
  const [bannerData, setBannerData] = useState<BannerData>();

  async function refresh() {
    const { success, data } = (await request()).data;
    if (!success || !data || JSON.stringify(data) === JSON.stringify(bannerData)) return;
    // Loads the first picture before showing it, so that the placeholder stays visible until then.
    const [first] = data.picturePaths ?? [];
    if (first) await Image.prefetch(first).catch(ignore);
    setBannerData(data);
  }
  const reload = useReloadAfterWrites(() => refresh().catch(ignore), { onFocus: true });
  useEffect(() => void reload(), [reload]);

  return { bannerData };
}

const ignore = () => {};
