import { AppButton } from '@pelloq/forms/app-button';
import { BottomActionBar } from '@pelloq/forms/bottom-action-bar';
import { Colors } from '@pelloq/look';
import { KeyboardAwareScrollView } from '@pelloq/ui-kit/keyboard';
import { StyleSheet, View } from 'react-native';
import { AddScoreBasics } from './AddScoreBasics';
import { AddScoreRule } from './AddScoreRule';

/**
 * Prototype of the form that applies for a higher score. Its buttons do nothing, because there is no service for it
 * yet.
 */
export const AddScoreApplicationScreen = () => (
  <View style={styles.page}>
    <KeyboardAwareScrollView contentContainerStyle={styles.content}>
      <AddScoreBasics />
      <AddScoreRule />
    </KeyboardAwareScrollView>
    <BottomActionBar>
      <AppButton text="保存" plain />
      <AppButton text="提交" />
    </BottomActionBar>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.White },
  content: { paddingBottom: 24 },
});
