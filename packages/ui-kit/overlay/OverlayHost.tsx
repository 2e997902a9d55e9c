import { InSight, useInSight } from '@pelloq/hooks';
import {
  type ComponentType,
  createContext,
  Fragment,
  type ReactNode,
  useContext,
  useEffect,
  useId,
  useLayoutEffect,
} from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { guardProps } from '../presses';
import { Hideable } from './Hideable';
import { useIsInFront } from './screens';
import { addHost, animateOut, hideHost, type OverlayEntry, removeOverlay, useOverlays } from './store';

export type OverlayHostProps = {
  /** For the host of a window of its own, such as an open modal: it shows what opens from now on. */
  inWindow?: boolean;
  /** Stands around all overlays, to give them what screens find around themselves. */
  Frame?: ComponentType<{ children: ReactNode }>;
  /** The app, when panels may move it aside. */
  children?: ReactNode;
};

const EntryContext = createContext<OverlayEntry | undefined>(undefined);

/** Draws the overlays above its siblings; the root renders one as its last child, each open modal another. */
export function OverlayHost({ inWindow = false, Frame = Fragment, children }: OverlayHostProps) {
  const id = useId();
  const { hosts, entries, covers, rootTransform } = useOverlays();
  const isInSight = useInSight();
  useLayoutEffect(() => addHost(id, inWindow), [id, inWindow]);
  useLayoutEffect(() => (isInSight ? undefined : hideHost(id)), [id, isInSight]);

  const own = hosts.includes(id) ? entries.filter(entry => entry.host === id) : [];
  return (
    <>
      {children && (
        <Animated.View
          aria-hidden={covers > 0 || undefined}
          {...guardProps}
          style={[styles.app, { transform: rootTransform }]}
        >
          {children}
        </Animated.View>
      )}
      <View style={StyleSheet.absoluteFill} pointerEvents="box-none" {...guardProps}>
        <Frame>
          {[...own.filter(entry => !entry.floating), ...own.filter(entry => entry.floating)].map(entry => (
            <EntryContext key={entry.key} value={entry}>
              <WithScreen screen={entry.screen}>{entry.element}</WithScreen>
            </EntryContext>
          ))}
        </Frame>
      </View>
    </>
  );
}

/** Keeps what was entered in an overlay until its screen is back. */
function WithScreen({ screen, children }: { screen?: string; children: ReactNode }) {
  const isInFront = useIsInFront(screen);
  return (
    <Hideable isHidden={!isInFront} style={StyleSheet.absoluteFill} pointerEvents="box-none">
      <InSight when={isInFront}>{children}</InSight>
    </Hideable>
  );
}

/** Lets a view of an overlay move out of sight after it was hidden; it calls `remove` when it has. */
export function useOverlayExit(animated: boolean) {
  const entry = useContext(EntryContext);
  const key = entry?.key;
  useEffect(() => (animated && key !== undefined ? animateOut(key) : undefined), [animated, key]);

  return {
    leaving: entry?.leaving ?? false,
    remove: () => {
      if (key !== undefined) removeOverlay(key);
    },
  };
}

const styles = StyleSheet.create({
  app: { flex: 1 },
});
