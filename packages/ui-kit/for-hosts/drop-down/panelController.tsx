import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { namelessWindow } from '../../modal/modalWindowProps';
import { Overlay } from '../../overlay';
import type { OverlayKey } from '../../overlay/store';

export type PanelController = {
  /** Shows the panel, its upper edge this many points below the top of the screen. */
  show: (marginTop?: number) => void;
  hide: () => void;
};

/** `name` is what a screen reader calls the panel. */
export function showPanel(
  panel: ReactNode,
  marginTop: number,
  onCloseRequest: () => void,
  name = namelessWindow,
): OverlayKey {
  return Overlay.show(
    <Overlay.View modal overlayOpacity={0} autoKeyboardInsets style={styles.center} onCloseRequest={onCloseRequest}>
      <View style={styles.column} pointerEvents="box-none">
        <View role="dialog" aria-modal aria-label={name} style={[styles.panel, { marginTop }]}>
          {panel}
        </View>
      </View>
    </Overlay.View>,
  );
}

let newest: OverlayKey | undefined;

/**
 * Without hooks, so that a component may call it like any function. A component that was drawn again holds a new
 * controller, which still has to hide the panel that an earlier one has shown.
 */
export function panelController(
  renderPanel: () => ReactNode,
  onCloseRequest?: () => void,
  name?: string,
): PanelController {
  let own: OverlayKey | undefined;
  const hide = () => {
    const key = own ?? newest;
    if (key !== undefined) Overlay.hide(key);
  };

  return {
    show: (marginTop = 0) => {
      hide();
      own = newest = showPanel(renderPanel(), marginTop, onCloseRequest ?? hide, name);
    },
    hide,
  };
}

const styles = StyleSheet.create({
  center: { justifyContent: 'center' },
  column: { flex: 1 },
  panel: { flexShrink: 1, boxShadow: '0 8px 16px rgba(4, 4, 15, 0.08)' },
});
