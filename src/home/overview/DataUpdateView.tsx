import { jsonLike, useKeyValue } from '@pelloq/platform/storage';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

/** Whether a stored record is still good enough. */
export enum DataUpdateStrategy {
  /** Until it is older than `expiredDuration`. */
  EXPIRED_DURATION = 0,
  ALWAYS_UPDATE = 1,
  ALWAYS_LOCAL = 2,
}

type DataUpdateViewProps<Data> = ViewProps & {
  /** Where the record is kept. */
  storageKey: string;
  onLoadData?: () => Promise<Data>;
  /** An example of the record, as for `jsonLike`. */
  like: Data;
  /** Takes the record in use: the stored one, null without any, or one just loaded. */
  onDataChange?: (data: Data | null) => void;
  /** A record that the caller has already; nothing is loaded then. */
  data?: Data;
  /** Keeps `data` as it is when the view first shows. */
  shouldSaveData?: boolean;
  updateStrategy?: DataUpdateStrategy;
  /** In seconds; without it a stored record never grows old. */
  expiredDuration?: number;
  /** A change of it decides anew between the stored record and loading. */
  extraKey?: string;
};

/** Keeps a copy of its record on the phone, and loads another only when it has to. */
export function DataUpdateView<Data>({
  storageKey,
  like,
  onLoadData,
  onDataChange,
  data,
  shouldSaveData = false,
  updateStrategy = DataUpdateStrategy.ALWAYS_LOCAL,
  expiredDuration = 0,
  extraKey = '',
  style,
  ...view
}: DataUpdateViewProps<Data>) {
  const [stored = null, store] = useKeyValue<Data | null | undefined>(storageKey, 'null', jsonLike(like));
  const [storedAt = 0, storeTime] = useKeyValue(`${storageKey}_timestamp`, '0', jsonLike(0));

  const saveGiven = useEffectEvent(() => {
    if (shouldSaveData && data !== undefined) store(JSON.stringify(data));
  });

  function needsLoad() {
    if (stored === null || updateStrategy === DataUpdateStrategy.ALWAYS_UPDATE) return true;
    const expires = updateStrategy === DataUpdateStrategy.EXPIRED_DURATION && expiredDuration > 0;
    return expires && Date.now() - storedAt > expiredDuration * 1000;
  }

  const decide = useEffectEvent(async (isCurrent: () => boolean) => {
    if (data !== undefined || !needsLoad()) return onDataChange?.(stored);
    const loaded = await onLoadData?.().catch(() => undefined);
    if (loaded === undefined || !isCurrent()) return;
    store(JSON.stringify(loaded));
    if (expiredDuration > 0) storeTime(JSON.stringify(Date.now()));
    onDataChange?.(loaded);
  });

  useEffect(() => saveGiven(), []);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the key exists to decide anew
  useEffect(() => {
    let current = true;
    decide(() => current);
    return () => {
      current = false;
    };
  }, [extraKey]);

  return <View {...view} style={[styles.fill, style]} />;
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
});
