import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../icon';
import { measureInWindow } from '../../measure';
import { Overlay } from '../../overlay';
import type { OverlayKey } from '../../overlay/store';
import { Text, type TextProps } from '../../text';
import { Palette } from '../../theme';
import { Touchable } from '../../touchable';
import { showPanel } from './panelController';

export type DropDownController = {
  dropDownItem?: ReactNode;
  /** Written by the header, for its owner to call. */
  show?: () => void;
  hide?: () => void;
};

export type DropDownProps = {
  title?: string;
  titleProps?: TextProps;
  /** Whether the panel is open at first. */
  isExpand?: boolean;
  controller: DropDownController;
};

/** A header that unfolds a panel just below itself. */
export function DropDown({ title, titleProps, isExpand = false, controller }: DropDownProps) {
  const [isOpen, setIsOpen] = useState(false);
  const header = useRef<View>(null);
  const panel = useRef<OverlayKey>(undefined);

  const close = () => {
    if (panel.current !== undefined) Overlay.hide(panel.current);
    panel.current = undefined;
    setIsOpen(false);
  };
  const open = () => {
    if (!header.current) return;
    // The header may have moved since it was drawn, with the list that it stands in.
    measureInWindow(header.current, (_x, y, _width, height) => {
      if (!header.current || panel.current !== undefined) return;
      panel.current = showPanel(controller.dropDownItem, y + height, close, title);
      setIsOpen(true);
    });
  };

  useEffect(() => {
    Object.assign(controller, { show: open, hide: close });
  });
  const openAtFirst = useEffectEvent(() => {
    if (isExpand) open();
  });
  useEffect(() => {
    openAtFirst();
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
