import type { StyleProp, ViewStyle } from 'react-native';
import { SheetWindow } from '../modal';
import {
  type ActionSheetOptions,
  ActionSheetView,
  actionSheetPanelStyle,
  getActionSheetAriaLabel,
} from './ActionSheetView';

export type ActionSheetModalProps = ActionSheetOptions & {
  visible: boolean;
  /** Style of the white panel. */
  modalStyle?: StyleProp<ViewStyle>;
  useAnimated?: boolean;
  /** Whether to dim the screen behind the sheet. */
  overlay?: boolean;
  /** Whether the back key and a press on the backdrop close the sheet. */
  closeOnClickOverlay?: boolean;
};

export function ActionSheetModal({
  visible,
  modalStyle,
  useAnimated = true,
  overlay = true,
  closeOnClickOverlay = true,
  ...options
}: ActionSheetModalProps) {
  const dismiss = closeOnClickOverlay ? options.option?.onDismiss : undefined;

  return (
    <SheetWindow
      aria-label={getActionSheetAriaLabel(options)}
      visible={visible}
      openTime={useAnimated ? 300 : 0}
      backdropOpacity={overlay ? 1 : 0}
      onBackPress={dismiss}
      onBackdropPress={dismiss}
      style={[actionSheetPanelStyle, modalStyle]}
    >
      <ActionSheetView {...options} />
    </SheetWindow>
  );
}
