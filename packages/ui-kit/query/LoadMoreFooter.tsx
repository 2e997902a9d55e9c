/*
 * Shows the end of a paged list according to its load state: an indicator while a page loads, a
 * plain text at the end, or a text to press for a retry or for more. The component doesn't change
 * the state itself: a press only calls the caller's handler, and the footer changes when a new
 * `state` is passed.
 */
import { StyleSheet, View } from 'react-native';
import { ActivityIndicator } from '../loading';
import { useLocaleConsumer } from '../locale';
import { Text } from '../text';
import { listLightTheme, useComponentColors } from '../theme';
import { Touchable } from '../touchable';
import { LoadMoreState } from './loadState';

export type LoadMoreFooterProps = {
  state: LoadMoreState;
  onFailClick?: () => void;
  onMoreClick?: () => void;
  /** Color of the texts and the loading indicator. */
  color?: string;
  /** Texts by state. Missing ones keep their default. */
  texts?: { loading?: string; loadingComplete?: string; loadingFailed?: string; loadingMore?: string };
};

export function LoadMoreFooter({ state, onFailClick, onMoreClick, color, texts }: LoadMoreFooterProps) {
  const colors = useComponentColors('PagingList', { loadingColor: color, footerTextColor: color });
  const { componentLocal } = useLocaleConsumer('Paging');
  // The caller's texts come last, so they win over those of the locale.
  const shown = { ...componentLocal, ...texts };
  const textStyle = [styles.text, { color: color ?? listLightTheme.footerTextColor }];

  // Only the failed and the complete state can be pressed, so no press here asks for a page while
  // one is loading.
  switch (state) {
    case LoadMoreState.ING:
      return (
        <View style={styles.row}>
          <ActivityIndicator size={16} color={colors.loadingColor} />
          <Text style={[styles.text, styles.besideIndicator, { color: colors.footerTextColor }]}>{shown.loading}</Text>
        </View>
      );
    case LoadMoreState.END:
      return (
        <View style={styles.row}>
          <Text style={textStyle}>{shown.loadingComplete}</Text>
        </View>
      );
    case LoadMoreState.FAIL:
      return (
        <Touchable style={styles.button} onPress={() => onFailClick?.()}>
          <Text style={textStyle}>{shown.loadingFailed}</Text>
        </Touchable>
      );
    case LoadMoreState.COMPLETE:
      return (
        <Touchable style={styles.button} onPress={() => onMoreClick?.()}>
          <Text style={textStyle}>{shown.loadingMore}</Text>
        </Touchable>
      );
    // Any other state leaves the footer empty.
    default:
      return <View />;
  }
}

/**
 * The footer's height depends on the state: a button is 40 high including its padding, a row has
 * 40 of padding plus its content.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', padding: 20 },
  button: { height: 40, alignItems: 'center', justifyContent: 'center', padding: 10 },
  text: { fontSize: 14 },
  besideIndicator: { marginLeft: 7 },
});
