import { type ResponseEnvelope, useFollowWrites, useHttpClient } from '@pelloq/http';
import { useEffect, useState } from 'react';
import { Image } from 'react-native';
import { AppURL } from '../../constants';

type BannerData = { picturePaths?: string[] };

/** The banner as last received, asked for anew each time the user comes back to the home tab. */
export function useHomeBanner() {
  const request = useHttpClient<ResponseEnvelope<BannerData>>({ name: 'quarn', url: AppURL.HOME.BANNER });
  const [bannerData, setBannerData] = useState<BannerData>();

  async function refresh() {
    const { success, data } = (await request()).data;
    if (!success || !data || JSON.stringify(data) === JSON.stringify(bannerData)) return;
    // What stands in for the banner stays until there is a picture to show.
    const [first] = data.picturePaths ?? [];
    if (first) await Image.prefetch(first).catch(ignore);
    setBannerData(data);
  }
  const reload = useFollowWrites(() => refresh().catch(ignore), { onFocus: true });
  useEffect(() => void reload(), [reload]);

  return { bannerData };
}

const ignore = () => {};
