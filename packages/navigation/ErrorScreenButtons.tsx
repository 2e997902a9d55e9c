import { EmptyBorderButton, EmptySolidButton } from '@pelloq/ui-kit/empty';
import { StyleSheet, View } from 'react-native';

type WaysOutProps = {
  /** Shows a back button if given and there is a screen to go back to. */
  navigation?: { canGoBack: () => boolean; goBack: () => void };
  onRetry: () => void;
};

/** Back and retry buttons for a screen that failed to render and may have no header. */
export const ErrorScreenButtons = ({ navigation, onRetry }: WaysOutProps) => (
  <View style={styles.buttons}>
    {navigation?.canGoBack() && <EmptyBorderButton description="返回" onPress={() => navigation.goBack()} />}
    <EmptySolidButton onPress={onRetry} />
  </View>
);

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: 12 },
});
