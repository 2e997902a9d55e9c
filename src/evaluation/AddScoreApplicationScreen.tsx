/*
 * Lays out the application form as two sections in a scrolling area above a fixed bar with two
 * buttons. The sections get no props from here, so this screen holds none of their input.
 */
import { BarButton, BottomBar } from '@pelloq/business/bottom-bar';
import { KeyboardAwareScrollView } from '@pelloq/ui-kit/keyboard';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../look';
import { AddScoreBasics } from './AddScoreBasics';
import { AddScoreRule } from './AddScoreRule';

/** A first form of the application: nothing takes it yet, so its buttons do nothing. */
export const AddScoreApplicationScreen = () => (
  <View style={styles.page}>
    <KeyboardAwareScrollView contentContainerStyle={styles.content}>
      <AddScoreBasics />
      <AddScoreRule />
    </KeyboardAwareScrollView>
    <BottomBar>
      <BarButton text="保存" plain />
      <BarButton text="提交" />
    </BottomBar>
  </View>
);

/**
 * The bottom padding leaves space between the last section and the bar when the form is scrolled
 * to its end.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.White },
  content: { paddingBottom: 24 },
});
