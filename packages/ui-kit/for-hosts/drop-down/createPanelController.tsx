import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { defaultModalLabel } from '../../modal/modalWindowProps';
import { Overlay } from '../../overlay';
import type { OverlayKey } from '../../overlay/store';

export type PanelController = {
  /** Shows the panel. `marginTop` is its distance from the top of the screen. */
  show: (marginTop?: number) => void;
  hide: () => void;
};

/** Shows a panel on top of the app. `name` is its accessibility label. */
export function showDropDownPanel(
  panel: ReactNode,
  marginTop: number,
  onCloseRequest: () => void,
  name = defaultModalLabel,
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

let lastShown: OverlayKey | undefined;

/**
 * Creates a controller that shows and hides a panel. This function isn't a hook, so components may call it anywhere.
 * Each render creates a new controller, which must still be able to hide a panel that an earlier one has shown.
 */
export function createPanelController(
  renderPanel: () => ReactNode,
  onCloseRequest?: () => void,
  name?: string,
): PanelController {
  let shown: OverlayKey | undefined;
  const hide = () => {
    const key = shown ?? lastShown;
    if (key !== undefined) Overlay.hide(key);
  };

  return {
    show: (marginTop = 0) => {
      hide();
      shown = lastShown = showDropDownPanel(renderPanel(), marginTop, onCloseRequest ?? hide, name);
    },
    hide,
  };
}

const styles = StyleSheet.create({
  center: { justifyContent: 'center' },
  column: { flex: 1 },
  panel: { flexShrink: 1, boxShadow: '0 8px 16px rgba(4, 4, 15, 0.08)' },
});
