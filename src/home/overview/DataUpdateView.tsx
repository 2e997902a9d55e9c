import { createTypeCheckingJsonParser, useKeyValue } from '@pelloq/platform/storage';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

/** When to load the data again instead of using the stored copy. */
export enum DataUpdateStrategy {
  /** Loads the data again once the stored copy is older than `expiredDuration`. */
  EXPIRED_DURATION = 0,
  ALWAYS_UPDATE = 1,
  ALWAYS_LOCAL = 2,
}

type DataUpdateViewProps<Data> = ViewProps & {
  /** Key under which the copy of the data is stored. */
  storageKey: string;
  onLoadData?: () => Promise<Data>;
  /** Example of the data, used to validate the stored copy (see `createTypeCheckingJsonParser`). */
  like: Data;
  /** Called with the data in use: the stored copy, the newly loaded data, or null if there is none. */
  onDataChange?: (data: Data | null) => void;
  /** Data that the caller has already loaded. Prevents `onLoadData` from being called. */
  data?: Data;
  /** Whether to store `data` on mount. */
  shouldSaveData?: boolean;
  updateStrategy?: DataUpdateStrategy;
  /** Lifetime of the stored copy in seconds. Without it, the copy never expires. */
  expiredDuration?: number;
  /** The view checks again whether to load new data when this value changes. */
  extraKey?: string;
};

/** Container that stores a copy of its data on the phone and loads new data only when necessary. */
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
  const [stored = null, store] = useKeyValue<Data | null | undefined>(
    storageKey,
    'null',
    createTypeCheckingJsonParser(like),
  );
  const [storedAt = 0, storeTime] = useKeyValue(`${storageKey}_timestamp`, '0', createTypeCheckingJsonParser(0));

  const storeGivenData = useEffectEvent(() => {
    if (shouldSaveData && data !== undefined) store(JSON.stringify(data));
  });

  function needsLoad() {
    if (stored === null || updateStrategy === DataUpdateStrategy.ALWAYS_UPDATE) return true;
    const expires = updateStrategy === DataUpdateStrategy.EXPIRED_DURATION && expiredDuration > 0;
    return expires && Date.now() - storedAt > expiredDuration * 1000;
  }

  const updateData = useEffectEvent(async (isCurrent: () => boolean) => {
    if (data !== undefined || !needsLoad()) return onDataChange?.(stored);
    const loaded = await onLoadData?.().catch(() => undefined);
    if (loaded === undefined || !isCurrent()) return;
    store(JSON.stringify(loaded));
    if (expiredDuration > 0) storeTime(JSON.stringify(Date.now()));
    onDataChange?.(loaded);
  });

  useEffect(() => storeGivenData(), []);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new extraKey has to trigger the check again
  useEffect(() => {
    let current = true;
    updateData(() => current);
    return () => {
      current = false;
    };
  }, [extraKey]);

  return <View {...view} style={[styles.fill, style]} />;
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
});
