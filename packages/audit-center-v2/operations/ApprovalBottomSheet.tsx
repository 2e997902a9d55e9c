/*
 * Wraps its children in a bottom sheet that can be opened and closed by a device event as well as
 * by its parent. The parent owns `visible`; the event, the back button and a press on the backdrop
 * all go through `setVisible`. The sheet also stores its event name as that of the current one.
 */
import { KeyValueStorage } from '@pelloq/platform/storage';
import { SheetWindow } from '@pelloq/ui-kit/modal';
import { KeyboardSpacer } from '@pelloq/ui-kit/overlay';
import { type ReactNode, useEffect } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { Colors } from '../colors';
import { CURRENT_MODAL_EVENT_NAME } from '../keys';
import { useSheetEvent } from '../sheetEvents';

type ApprovalBottomSheetProps = {
  title: string;
  /** Name of the device event that opens (true) or closes (false) the sheet. */
  visibleEventKey: string;
  visible: boolean;
  setVisible: (visible: boolean) => void;
  children: ReactNode;
};

export function ApprovalBottomSheet({
  title,
  visibleEventKey,
  visible,
  setVisible,
  children,
}: ApprovalBottomSheetProps) {
  const { height } = useWindowDimensions();
  // An event without a value counts as false and closes the sheet.
  useSheetEvent(visibleEventKey, (shows = false) => setVisible(shows));

  // biome-ignore lint/correctness/useExhaustiveDependencies: names the sheet that was shown or hidden last
  useEffect(() => {
    // Also runs on mount, even if the sheet is hidden, so the last sheet to run this effect
    // determines the stored name.
    KeyValueStorage.setItem(CURRENT_MODAL_EVENT_NAME, visibleEventKey);
  }, [visibleEventKey, visible]);

  const close = () => setVisible(false);
  // The sheet fits its content up to 80% of the window: at most 640 for a height of 800.
  return (
    <SheetWindow
      aria-label={title}
      visible={visible}
      onBackPress={close}
      onBackdropPress={close}
      style={[styles.panel, { maxHeight: height * 0.8 }]}
    >
      {children}
      <KeyboardSpacer />
    </SheetWindow>
  );
}

const styles = StyleSheet.create({
  panel: {
    overflow: 'hidden',
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
    backgroundColor: Colors.White,
  },
});
