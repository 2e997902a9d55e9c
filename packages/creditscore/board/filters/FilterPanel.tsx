import { ScreenHeader } from '@pelloq/navigation/screen-header';
import { Modal } from '@pelloq/ui-kit/modal';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

type FilterPanelProps = { visible: boolean; dismiss: () => void; children: ReactNode };

/** Covers the board while it is being filtered. What was chosen in it is dropped unless its content hands it on. */
export const FilterPanel = ({ visible, dismiss, children }: FilterPanelProps) => (
  <Modal aria-label="筛选" visible={visible} borderRadius={0} containerStyle={styles.panel} onRequestClose={dismiss}>
    <ScreenHeader title="筛选" onBackPress={dismiss} />
    {children}
  </Modal>
);

const styles = StyleSheet.create({
  // The buttons at its foot keep clear of the phone's edge themselves. Android tells a window's height without its bars.
  panel: { top: 0, paddingBottom: 0 },
});
