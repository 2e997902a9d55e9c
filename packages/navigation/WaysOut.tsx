import { EmptyBorderButton, EmptySolidButton } from '@pelloq/ui-kit/empty';
import { StyleSheet, View } from 'react-native';

type WaysOutProps = {
  /** Of the screen, if it is one. */
  navigation?: { canGoBack: () => boolean; goBack: () => void };
  onRetry: () => void;
};

/** Below the message of a screen that could not be drawn, and may have no header either. */
export const WaysOut = ({ navigation, onRetry }: WaysOutProps) => (
  <View style={styles.buttons}>
    {navigation?.canGoBack() && <EmptyBorderButton description="返回" onPress={() => navigation.goBack()} />}
    <EmptySolidButton onPress={onRetry} />
  </View>
);

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: 12 },
});
