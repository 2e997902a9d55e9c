import { Colors } from '@pelloq/look';
import { Skeleton } from '@pelloq/ui-kit/skeleton';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { HomeEmptyView } from './HomeEmptyView';

type HomeCardProps = { style?: StyleProp<ViewStyle>; children: ReactNode };

export const HomeCard = ({ style, children }: HomeCardProps) => <View style={[styles.card, style]}>{children}</View>;

type CardBodyProps = {
  loading: boolean;
  /** Number of text lines in the loading skeleton. */
  rows?: number;
  /** Content of the card. If it is empty, the card shows a "no data" message. */
  children?: ReactNode;
};

export function HomeCardContent({ loading, rows = 4, children }: CardBodyProps) {
  if (loading) return <Skeleton paragraphRows={rows} lineStyle={styles.line} style={styles.skeleton} />;
  return children || <HomeEmptyView style={styles.empty} />;
}

const styles = StyleSheet.create({
  card: { paddingHorizontal: 16, paddingBottom: 16, borderRadius: 8, backgroundColor: Colors.White },
  skeleton: { paddingHorizontal: 0, paddingTop: 16, paddingBottom: 4 },
  line: { borderRadius: 4 },
  empty: { paddingVertical: 12 },
});
