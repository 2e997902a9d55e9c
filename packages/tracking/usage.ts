import { onAppStateChange } from '@pelloq/platform/system';
import { useEffect, useState } from 'react';
import { BusinessEvent, ClickEvent, PageEvent } from './events';

type Usage = { eventKey: string; eventName: string; properties?: Record<string, unknown> };

/** For other apps: a page was shown. The screens here tell of it by `browseTrack`. */
export const exposureTrack = ({ eventKey, eventName }: Usage) => new PageEvent(eventKey, eventName).send();

export const clickTrack = ({ eventKey, eventName, properties }: Usage) =>
  new ClickEvent(eventKey, eventName).setProperties({ ...properties }).send();

/** A page was looked at. */
export const browseTrack = ({ eventKey, eventName, properties }: Usage) =>
  new PageEvent(eventKey, eventName).setProperties({ ...properties }).send();

/** Counts the visits of a feature. */
export function useFeatureStart(business: string, eventKey = 'ev_business_start') {
  useEffect(() => {
    new BusinessEvent(eventKey, business).setProperties({ business }).send();
  }, [business, eventKey]);
}

const seconds = () => Math.floor(Date.now() / 1000);

/** Tells how long a screen was open, once it goes away. The time that the app spent in the background doesn't count. */
export function useBrowseDuration(usage: Omit<Usage, 'properties'> & { params?: Record<string, unknown> }) {
  const [first] = useState(usage);

  useEffect(() => {
    const start = seconds();
    let away = 0;
    let leftAt: number | undefined;
    const stopListening = onAppStateChange(state => {
      if (state === 'background') leftAt = seconds();
      if (state !== 'active' || leftAt === undefined) return;
      away += seconds() - leftAt;
      leftAt = undefined;
    });

    return () => {
      stopListening();
      const browseDuration = `${seconds() - start - away}秒`;
      browseTrack({ ...first, properties: { ...first.params, browseDuration } });
    };
  }, [first]);
}
