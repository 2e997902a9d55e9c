import { EmptyView } from '@pelloq/ui-kit/empty';
import { ActivityIndicator, useLongWait } from '@pelloq/ui-kit/loading';
import { type ComponentType, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { WaysOut } from './WaysOut';

const fetches = new WeakMap<object, () => Promise<unknown>>();

/** Fetches the code of a lazy root before it opens; any other component has its code already. */
export const fetchAhead = async (root: object) => fetches.get(root)?.();

/**
 * A screen whose code is fetched when it first opens. In a browser that is a file of its own, which may not arrive:
 * then the screen offers another try instead of taking the app down. What lies over the app (`overApp`) just doesn't
 * show until its code is there.
 */
export function lazyRoot<Props extends object>(load: () => Promise<ComponentType<Props>>, { overApp = false } = {}) {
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
    const openAtFirst = useEffectEvent(() => {
      if (!Root) open();
    });
    useEffect(() => openAtFirst(), []);

    if (Root) return <Root {...props} />;
    if (overApp) return null;
    if (failed) {
      return <EmptyView status="network" title="网络错误" button={<WaysOut {...props} onRetry={open} />} />;
    }
    return <Waiting />;
  }

  fetches.set(LazyRoot, fetch);
  return LazyRoot;
}

const Waiting = () => <View style={styles.loading}>{useLongWait() && <ActivityIndicator />}</View>;

const styles = StyleSheet.create({
  loading: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
