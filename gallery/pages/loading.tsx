/*
 * Draws loading indicators without any state: the bare one in different sizes and a second colour,
 * then Loading on its own, with a text, with its own colours and as a spinner.
 */
import { ActivityIndicator, Loading } from '@pelloq/ui-kit/loading';
import { Palette } from '@pelloq/ui-kit/theme';
import { StyleSheet } from 'react-native';
import { Sample, Samples } from '../Sample';

export const title = 'Loading';

export function Page() {
  return (
    <Samples>
      <Sample name="ActivityIndicator">
        <ActivityIndicator />
        <ActivityIndicator size={32} color={Palette.Theme.Danger} />
        <ActivityIndicator size={80} />
      </Sample>
      <Sample name="Loading" style={styles.box}>
        <Loading />
      </Sample>
      <Sample name="With a text" style={styles.box}>
        <Loading text="提交中..." />
      </Sample>
      <Sample name="On a ground of its own" style={styles.box}>
        <Loading text="请稍后..." color="#fff" loadingTextStyle={styles.white} backgroundStyle={styles.dark} />
      </Sample>
      <Sample name="The platform's indicator" style={styles.box}>
        <Loading type="spinner" size="large" />
      </Sample>
    </Samples>
  );
}

/**
 * Each Loading sample gets a fixed height of 130 to be laid out in. The white text and indicator
 * depend on the dark background, and would vanish on a white one.
 */
const styles = StyleSheet.create({
  box: { height: 130 },
  dark: { backgroundColor: '#323232' },
  white: { color: '#fff' },
});
