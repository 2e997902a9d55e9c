import { ScreenHeader } from '@pelloq/navigation/screen-header';
import { Modal } from '@pelloq/ui-kit/modal';
import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';

type FilterPanelProps = { visible: boolean; dismiss: () => void; children: ReactNode };

/** Covers the board while it is being filtered. What was chosen in it is dropped unless its content hands it on. */
export function FilterPanel({ visible, dismiss, children }: FilterPanelProps) {
  const { height } = useWindowDimensions();
  return (
    <Modal
      aria-label="筛选"
      visible={visible}
      borderRadius={0}
      containerStyle={[styles.panel, { height }]}
      onRequestClose={dismiss}
    >
      <ScreenHeader title="筛选" onBackPress={dismiss} />
      {children}
    </Modal>
  );
}

const styles = StyleSheet.create({
  // The buttons at its foot keep clear of the phone's edge themselves.
  panel: { paddingBottom: 0 },
});
