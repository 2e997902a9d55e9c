import { EmptyView } from '@pelloq/ui-kit/empty';
import { ActivityIndicator, useDelayedSpinner } from '@pelloq/ui-kit/loading';
import { type ComponentType, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ErrorScreenButtons } from './ErrorScreenButtons';

const fetches = new WeakMap<object, () => Promise<unknown>>();

/** Preloads the code of a component created by `createLazyComponent`. Does nothing for other components. */
export const preloadLazyComponent = async (root: object) => fetches.get(root)?.();

/**
 * Creates a screen whose code is loaded when it first opens. If loading fails in a browser, the screen shows a retry
 * button instead of crashing the app. With `overApp`, for overlays, nothing is shown until the code has loaded.
 *
 * Use this instead of `React.lazy`, which opened screens later and left the app blank when a file failed to load.
 */
export function createLazyComponent<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  { overApp = false } = {},
) {
  let loaded: ComponentType<Props> | undefined;
  const fetch = async () => {
    loaded ??= await load();
    return loaded;
  };

  function LazyRoot(props: Props) {
    const [Root, setRoot] = useState(() => loaded);
    const [failed, setFailed] = useState(false);

    function open() {
      setFailed(false);
      fetch().then(
        root => setRoot(() => root),
        () => setFailed(true),
      );
    }
    const openOnMount = useEffectEvent(() => {
      if (!Root) open();
    });
    useEffect(() => openOnMount(), []);

    if (Root) return <Root {...props} />;
    if (overApp) return null;
    if (failed) {
      return <EmptyView status="network" title="网络错误" button={<ErrorScreenButtons {...props} onRetry={open} />} />;
    }
    return <Waiting />;
  }

  fetches.set(LazyRoot, fetch);
  return LazyRoot;
}

const Waiting = () => <View style={styles.loading}>{useDelayedSpinner() && <ActivityIndicator />}</View>;

const styles = StyleSheet.create({
  loading: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
