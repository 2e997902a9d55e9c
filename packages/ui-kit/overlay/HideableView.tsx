import { getOS } from '@pelloq/platform/system';
import { StyleSheet, View, type ViewProps } from 'react-native';

/**
 * Hides its children without unmounting them. On Android, native modals inside a hidden view would stay visible.
 * `removeClippedSubviews` detaches them, since a hidden view has no size.
 */
export const HideableView = ({ isHidden, style, ...view }: ViewProps & { isHidden: boolean }) => (
  <View {...view} removeClippedSubviews={getOS() === 'android'} style={[style, isHidden && styles.hidden]} />
);

const styles = StyleSheet.create({
  hidden: { display: 'none' },
});
