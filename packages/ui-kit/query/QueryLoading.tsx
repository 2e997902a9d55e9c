/*
 * Fills its parent and centers an indicator with a text in it, but only once `useDelayedSpinner`
 * returns true; until then the area stays blank.
 */
import { StyleSheet, View } from 'react-native';
import { ActivityIndicator, useDelayedSpinner } from '../loading';
import { useLocaleConsumer } from '../locale';
import { Text } from '../text';
import { useComponentColors } from '../theme';

/**
 * Replaces the locale's text; an empty string counts as given.
 */
export type QueryLoadingProps = { loadingText?: string };

export function QueryLoading({ loadingText }: QueryLoadingProps) {
  const { queryLoadingColor, queryLoadingTextColor } = useComponentColors('PagingList');
  const { queryLoading } = useLocaleConsumer('Paing_Loading').componentLocal;

  const isLong = useDelayedSpinner();

  // The outer view is there from the start, so the space is taken before the indicator shows.
  return (
    <View style={styles.fill}>
      {isLong && (
        <>
          <ActivityIndicator color={queryLoadingColor} />
          <Text style={[styles.text, { color: queryLoadingTextColor }]}>{loadingText ?? queryLoading}</Text>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  text: { marginTop: 15, fontSize: 14 },
});
