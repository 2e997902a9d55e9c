import { GlobalItemRow } from '@pelloq/look/title-value-row';
import { Divider } from '@pelloq/ui-kit/divider';
import { ScrollView } from '@pelloq/ui-kit/scroll-view';
import { Fragment, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../../colors';

/** Label and value of a row. `endsGroup` adds a divider below it. */
export type DetailRow = { title: string; value: ReactNode; endsGroup?: boolean };

type DetailRendererProps = {
  data: DetailRow[];
  /** Width of the label column in percent. */
  titleWidth?: number;
  /** Content below the rows, on the same card. */
  children?: ReactNode;
};

/** Tab page with a card of labels and values. */
export function DetailRenderer({ data, titleWidth = 30, children }: DetailRendererProps) {
  return (
    <ScrollView tabIndex={0} contentContainerStyle={styles.page}>
      <View style={styles.card}>
        {data.map(({ title, value, endsGroup }, index) => (
          <Fragment key={title}>
            <GlobalItemRow
              title={title}
              value={value}
              titleStyle={styles.title}
              titleContainerStyle={{ width: `${titleWidth}%`, paddingRight: 12 }}
              valueStyle={styles.value}
              valueContainerStyle={{ width: `${100 - titleWidth}%` }}
            />
            {endsGroup && index < data.length - 1 && <Divider />}
          </Fragment>
        ))}
        {children}
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { padding: 12 },
  card: { gap: 8, padding: 14, borderRadius: 8, backgroundColor: Colors.White },
  title: { fontSize: 13, lineHeight: 20, color: Colors.PlaceholderTextColor },
  value: { fontSize: 13, lineHeight: 20, color: Colors.PrimaryFontColor },
});
