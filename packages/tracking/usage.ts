import { onAppLifecycleChange } from '@pelloq/platform/system';
import { useEffect, useState } from 'react';
import { BusinessEvent, ClickEvent, PageEvent } from './events';

type Usage = { eventKey: string; eventName: string; properties?: Record<string, unknown> };

/** Tracks that a page was shown. Only for other apps that use this package. This app's screens use `browseTrack`. */
export const exposureTrack = ({ eventKey, eventName }: Usage) => new PageEvent(eventKey, eventName).send();

export const clickTrack = ({ eventKey, eventName, properties }: Usage) =>
  new ClickEvent(eventKey, eventName).setProperties({ ...properties }).send();

/** Tracks a page view. */
export const browseTrack = ({ eventKey, eventName, properties }: Usage) =>
  new PageEvent(eventKey, eventName).setProperties({ ...properties }).send();

/** Tracks that the user has opened a feature. */
export function useTrackFeatureStart(business: string, eventKey = 'ev_business_start') {
  useEffect(() => {
    new BusinessEvent(eventKey, business).setProperties({ business }).send();
  }, [business, eventKey]);
}

const nowInSeconds = () => Math.floor(Date.now() / 1000);

/** Sends a usage event with the time that a screen was open, once it closes. Time in the background isn't counted. */
export function useBrowseDuration(usage: Omit<Usage, 'properties'> & { params?: Record<string, unknown> }) {
  const [initialUsage] = useState(usage);

  useEffect(() => {
    const start = nowInSeconds();
    let inBackground = 0;
    let backgroundSince: number | undefined;
    const stopListening = onAppLifecycleChange(state => {
      if (state === 'background') backgroundSince = nowInSeconds();
      if (state !== 'active' || backgroundSince === undefined) return;
      inBackground += nowInSeconds() - backgroundSince;
      backgroundSince = undefined;
    });

    return () => {
      stopListening();
      const browseDuration = `${nowInSeconds() - start - inBackground}秒`;
      browseTrack({ ...initialUsage, properties: { ...initialUsage.params, browseDuration } });
    };
  }, [initialUsage]);
}
