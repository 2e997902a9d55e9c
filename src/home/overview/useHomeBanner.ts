import { type ResponseEnvelope, useHttpClient } from '@pelloq/http';
import { useWhenShown } from '@pelloq/records/when-shown';
import { useState } from 'react';
import { Image } from 'react-native';
import { AppURL } from '../../constants';

type BannerData = { picturePaths?: string[] };

/** The banner as last received, asked for anew each time the home tab comes into view. */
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
  useWhenShown(() => refresh().catch(ignore));

  return { bannerData };
}

const ignore = () => {};
