/*
 * Shows a header that opens the controller's content in an overlay below itself and closes it
 * again. Opening measures the header first and shows the panel from the measuring callback. The
 * overlay key in `panel` decides whether a panel is open, while `isOpen` only drives the arrow,
 * the accessibility state and the press action. The caller's controller object receives the same
 * two functions, so it can open and close the panel too.
 */
import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../icon';
import { measureInWindow } from '../../measure';
import { Overlay } from '../../overlay';
import type { OverlayKey } from '../../overlay/store';
import { Text, type TextProps } from '../../text';
import { Palette } from '../../theme';
import { Touchable } from '../../touchable';
import { showDropDownPanel } from './createPanelController';

export type DropDownController = {
  dropDownItem?: ReactNode;
  /** Set by the `DropDown` component. The caller can use it to open the panel. */
  show?: () => void;
  hide?: () => void;
};

export type DropDownProps = {
  title?: string;
  titleProps?: TextProps;
  /** Whether the panel is initially open. */
  isExpand?: boolean;
  controller: DropDownController;
};

/** Header that opens a panel directly below itself. */
export function DropDown({ title, titleProps, isExpand = false, controller }: DropDownProps) {
  const [isOpen, setIsOpen] = useState(false);
  const header = useRef<View>(null);
  // A ref, so that callbacks created in an earlier render still see the current key.
  const panel = useRef<OverlayKey>(undefined);

  const close = () => {
    if (panel.current !== undefined) Overlay.hide(panel.current);
    // Clearing the key is what allows the next `open` to show a panel.
    panel.current = undefined;
    setIsOpen(false);
  };
  const open = () => {
    if (!header.current) return;
    // Measures again on every press, since the header may have scrolled.
    measureInWindow(header.current, (_x, y, _width, height) => {
      // The header may have unmounted or another call may have opened a panel before the
      // measurement arrives. A second panel would overwrite the key of the first, which could then
      // no longer be hidden from here.
      if (!header.current || panel.current !== undefined) return;
      // A header at y 100 with height 44 puts the panel 144 below the top of the window.
      panel.current = showDropDownPanel(controller.dropDownItem, y + height, close, title);
      setIsOpen(true);
    });
  };

  // Runs after every render, so the controller's functions use the current props.
  useEffect(() => {
    Object.assign(controller, { show: open, hide: close });
  });
  const openInitially = useEffectEvent(() => {
    if (isExpand) open();
  });
  // Opens the panel on mount only, so a later change of `isExpand` has no effect. Unmounting hides
  // a panel that is still open.
  useEffect(() => {
    openInitially();
    return () => {
      if (panel.current !== undefined) Overlay.hide(panel.current);
    };
  }, []);

  return (
    <Touchable ref={header} aria-expanded={isOpen} style={styles.header} onPress={isOpen ? close : open}>
      <Text {...titleProps} style={[styles.title, titleProps?.style]}>
        {title}
      </Text>
      <View style={isOpen ? styles.arrowOpen : styles.arrowClosed}>
        <Icon name="icnavigation_arrow_right" size={16} />
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  title: { fontSize: 16, color: Palette.Text.Primary },
  arrowOpen: { transform: [{ rotate: '90deg' }] },
  arrowClosed: { transform: [{ rotate: '270deg' }] },
});
