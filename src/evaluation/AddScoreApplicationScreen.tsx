import { Button } from '@pelloq/ui-kit/button';
import { KeyboardAwareScrollView } from '@pelloq/ui-kit/keyboard';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../look';
import { AddScoreBasics } from './AddScoreBasics';
import { AddScoreRule } from './AddScoreRule';
import { FormBottomBar } from './FormBottomBar';

/** A first form of the application: nothing takes it yet, so its buttons do nothing. */
export const AddScoreApplicationScreen = () => (
  <View style={styles.page}>
    <KeyboardAwareScrollView contentContainerStyle={styles.content}>
      <AddScoreBasics />
      <AddScoreRule />
    </KeyboardAwareScrollView>
    <FormBottomBar>
      <Button title="保存" style={[styles.button, styles.outlined]} textStyle={styles.outlinedText} />
      <Button title="提交" style={[styles.button, styles.filled]} textStyle={styles.filledText} />
    </FormBottomBar>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.White },
  content: { paddingBottom: 24 },
  button: { flex: 1, height: 40, borderRadius: 4 },
  outlined: { borderWidth: 1, borderColor: Colors.PrimaryColor, backgroundColor: Colors.White },
  outlinedText: { fontSize: 15, color: Colors.PrimaryColor },
  filled: { backgroundColor: Colors.PrimaryColor },
  filledText: { fontSize: 15, color: Colors.White },
});
