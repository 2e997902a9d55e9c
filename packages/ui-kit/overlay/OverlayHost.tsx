import { useIsVisible, VisibilityProvider } from '@pelloq/hooks';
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
import { HideableView } from './HideableView';
import { useIsScreenInFront } from './openScreens';
import {
  addOverlayHost,
  enableOverlayExitAnimation,
  markOverlayHostHidden,
  type OverlayEntry,
  removeOverlay,
  useOverlayStore,
} from './store';

export type OverlayHostProps = {
  /** Set for a host inside a modal. All new overlays are then shown there. */
  inWindow?: boolean;
  /** Component rendered around all overlays, to provide the same contexts as for screens. */
  Frame?: ComponentType<{ children: ReactNode }>;
  /** The app itself. Only needed if side panels can move it. */
  children?: ReactNode;
};

const EntryContext = createContext<OverlayEntry | undefined>(undefined);

/**
 * Renders dialogs, toasts and other overlays on top of its siblings. The app's root contains one host, and each open
 * modal contains another.
 */
export function OverlayHost({ inWindow = false, Frame = Fragment, children }: OverlayHostProps) {
  const id = useId();
  const { hosts, entries, covers, rootTransform } = useOverlayStore();
  const isInSight = useIsVisible();
  useLayoutEffect(() => addOverlayHost(id, inWindow), [id, inWindow]);
  useLayoutEffect(() => (isInSight ? undefined : markOverlayHostHidden(id)), [id, isInSight]);

  const own = hosts.includes(id) ? entries.filter(entry => entry.host === id) : [];
  return (
    <>
      {children && (
        <Animated.View aria-hidden={covers > 0 || undefined} style={[styles.app, { transform: rootTransform }]}>
          {children}
        </Animated.View>
      )}
      <View style={StyleSheet.absoluteFill} pointerEvents="box-none">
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

/** Shows an overlay only while its screen is in front. A hidden overlay stays mounted and keeps its inputs. */
function WithScreen({ screen, children }: { screen?: string; children: ReactNode }) {
  const isInFront = useIsScreenInFront(screen);
  return (
    <HideableView isHidden={!isInFront} style={StyleSheet.absoluteFill} pointerEvents="box-none">
      <VisibilityProvider when={isInFront}>{children}</VisibilityProvider>
    </HideableView>
  );
}

/**
 * Keeps an overlay mounted after it was hidden, for an exit animation. The overlay has to call `remove` at the end of
 * the animation.
 */
export function useOverlayExitAnimation(animated: boolean) {
  const entry = useContext(EntryContext);
  const key = entry?.key;
  useEffect(() => (animated && key !== undefined ? enableOverlayExitAnimation(key) : undefined), [animated, key]);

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
