import { getOS } from '@pelloq/platform/system';
import { StyleSheet, View, type ViewProps } from 'react-native';

/**
 * Keeps what it holds while that is out of sight. Android goes on showing the windows in a view that is only hidden; from
 * one that clips they are taken out, as it has no size then, and put back.
 */
export const Hideable = ({ isHidden, style, ...view }: ViewProps & { isHidden: boolean }) => (
  <View {...view} removeClippedSubviews={getOS() === 'android'} style={[style, isHidden && styles.hidden]} />
);

const styles = StyleSheet.create({
  hidden: { display: 'none' },
});
