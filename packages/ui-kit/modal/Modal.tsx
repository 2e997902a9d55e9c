import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { type EdgeInsets, useSafeAreaInsets } from 'react-native-safe-area-context';
import type { Side } from '../overlay/Sheet';
import { Palette } from '../theme';
import type { ModalWindowProps } from './modalWindowProps';
import { SheetWindow, type SheetWindowProps } from './SheetWindow';

export const ModalPosition = { top: 'top', bottom: 'bottom', left: 'left', right: 'right' } as const;
export type ModalPosition = Side;

export type ModalProps = Omit<ModalWindowProps, 'onShow' | 'onBackPress' | 'style' | 'children'> &
  Pick<SheetWindowProps, 'openListener' | 'closeListener' | 'testIDs'> & {
    visible?: boolean;
    /** Called after the back key or a press on the backdrop. The caller has to set `visible` to false. */
    onRequestClose?: () => void;
    /** Whether a press on the backdrop calls `onRequestClose`. */
    onBackdropEnable?: boolean;
    position?: ModalPosition;
    /** Height of a panel at the top or bottom, without the safe area. */
    height?: number;
    /** Width of a panel on the left or right. */
    width?: number;
    backgroundColor?: string;
    borderRadius?: number;
    containerStyle?: StyleProp<ViewStyle>;
    /**
     * Content of the modal. A function receives whether the modal has opened, so that it can render heavy content
     * later.
     */
    children?: ReactNode | ((shown: boolean) => ReactNode);
  };

export function Modal({
  visible = false,
  onRequestClose,
  onBackdropEnable = true,
  position = ModalPosition.bottom,
  height,
  width,
  backgroundColor = Palette.Theme.White,
  borderRadius = 10,
  containerStyle,
  closeListener,
  children,
  ...sheet
}: ModalProps) {
  const insets = useSafeAreaInsets();
  const [windowShown, setWindowShown] = useState(false);

  return (
    <SheetWindow
      {...sheet}
      visible={visible}
      side={position}
      backdropOpacity={0.3}
      onShow={() => setWindowShown(true)}
      onBackPress={onRequestClose}
      onBackdropPress={onBackdropEnable ? onRequestClose : undefined}
      closeListener={() => {
        setWindowShown(false);
        closeListener?.();
      }}
      style={[
        styles.panel,
        { backgroundColor },
        panelStyle({ position, height, width, borderRadius }, insets),
        containerStyle,
      ]}
    >
      {typeof children === 'function' ? children(windowShown && visible) : children}
    </SheetWindow>
  );
}

type PanelShape = Required<Pick<ModalProps, 'position' | 'borderRadius'>> & Pick<ModalProps, 'height' | 'width'>;

/** Adds safe-area padding at the screen edges that the panel touches, and rounds the corners on its free side. */
function panelStyle({ position, height, width, borderRadius: radius }: PanelShape, insets: EdgeInsets): ViewStyle {
  const insetPadding = { paddingTop: insets.top, paddingBottom: insets.bottom };

  switch (position) {
    case 'top':
      return {
        paddingTop: insets.top,
        height: height && height + insets.top,
        borderBottomLeftRadius: radius,
        borderBottomRightRadius: radius,
      };
    case 'bottom':
      return {
        paddingBottom: insets.bottom,
        height: height && height + insets.bottom,
        borderTopLeftRadius: radius,
        borderTopRightRadius: radius,
      };
    case 'left':
      return { ...insetPadding, width, borderTopRightRadius: radius, borderBottomRightRadius: radius };
    case 'right':
      return { ...insetPadding, width, borderTopLeftRadius: radius, borderBottomLeftRadius: radius };
  }
}

const styles = StyleSheet.create({
  panel: { overflow: 'hidden' },
});
