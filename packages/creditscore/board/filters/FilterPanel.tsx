import { ScreenHeader } from '@pelloq/navigation/screen-header';
import { Modal } from '@pelloq/ui-kit/modal';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

type FilterPanelProps = { visible: boolean; dismiss: () => void; children: ReactNode };

/**
 * Full-screen modal with filters of the data board. Changes are discarded when it closes, unless its content has passed
 * them on.
 */
export const FilterPanel = ({ visible, dismiss, children }: FilterPanelProps) => (
  <Modal aria-label="筛选" visible={visible} borderRadius={0} containerStyle={styles.panel} onRequestClose={dismiss}>
    <ScreenHeader title="筛选" onBackPress={dismiss} />
    {children}
  </Modal>
);

const styles = StyleSheet.create({
  // Needs no bottom padding, because its buttons already leave space for the phone's safe area. `top` stretches the
  // modal to the full screen: on Android, the window height excludes the system bars.
  panel: { top: 0, paddingBottom: 0 },
});
