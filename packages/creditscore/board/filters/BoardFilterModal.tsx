import { ScreenHeader } from '@pelloq/navigation/screen-header';
import { Modal } from '@pelloq/ui-kit/modal';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

type FilterPanelProps = { visible: boolean; dismiss: () => void; children: ReactNode };

/** Full-screen modal for the filters of the data board. Closing it discards changes that the user hasn't confirmed. */
export const BoardFilterModal = ({ visible, dismiss, children }: FilterPanelProps) => (
  <Modal aria-label="筛选" visible={visible} borderRadius={0} containerStyle={styles.panel} onRequestClose={dismiss}>
    <ScreenHeader title="筛选" onBackPress={dismiss} />
    {children}
  </Modal>
);

const styles = StyleSheet.create({
  // `top` makes the modal cover the full screen, because on Android the window height excludes the system bars. The
  // buttons at the bottom already leave space for the phone's safe area, so the modal needs no padding there.
  panel: { top: 0, paddingBottom: 0 },
});
