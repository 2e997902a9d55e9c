/*
 * Shows how a supplier scores compared with others of the same kind. The data comes from
 * useSupplierRadar, and the card content handles the loading state until it arrives. The texts are
 * filled in directly from that data, while the same object goes on to the lazily loaded chart. The
 * legend is drawn here rather than by the chart, so both have to use the same colors.
 */
import { Colors } from '@pelloq/look';
import { createLazyComponent } from '@pelloq/navigation';
import { Text } from '@pelloq/ui-kit/text';
import { StyleSheet, View } from 'react-native';
import { HomeCardContent } from '../../home-cards/HomeCard';
import { type SupplierRadar, useSupplierRadar } from './supplierRating';

/**
 * Loaded lazily, because the chart is further down the page and needs a library that the rest of the home tab doesn't
 * use.
 */
const EvaluationRadar = createLazyComponent(() => import('./EvaluationRadar').then(root => root.EvaluationRadar));

export function MyEvaluation() {
  // The data is also undefined for a supplier with a resultCount of 0, so the scores, the chart
  // and the legend are all left out then.
  const { radarData, loading } = useSupplierRadar();

  return (
    <HomeCardContent loading={loading} rows={12}>
      {radarData && <Evaluation data={radarData} />}
    </HomeCardContent>
  );
}

function Evaluation({ data }: { data: SupplierRadar }) {
  // These defaults replace undefined only, so a real score of 0 is still shown as 0. The ranking
  // has no default because it can also be null, which the next line covers.
  const { score = '--', avgScore = '--', ranking, resultCount = '--', quotaDimension } = data;
  // Turns the rank into the share of suppliers behind this one: a ranking of 5 gives 95%. Number()
  // drops the trailing zeros of toFixed, so 33.3 gives 66.7% and not 66.70%.
  const beaten = ranking == null ? '--' : `${Number((100 - ranking).toFixed(2))}%`;

  return (
    <>
      <View style={styles.scores}>
        <View>
          <Text style={styles.ownTitle}>我的得分</Text>
          <Text style={styles.score}>{score}</Text>
        </View>
        <View style={styles.comparison}>
          <Text style={styles.label}>
            平均得分 <Text style={styles.figure}>{avgScore}</Text>
          </Text>
          <Text style={styles.label}>
            您的得分已超过 <Text style={styles.figure}>{beaten}</Text> 的同类分供方
          </Text>
        </View>
      </View>
      <Text style={styles.label}>累计 {resultCount} 次评价</Text>
      {quotaDimension?.length ? (
        <View style={styles.radar}>
          <EvaluationRadar data={data} />
        </View>
      ) : null}
      <View style={styles.legend}>
        <LegendEntry color={Colors.PrimaryColor} text="我的得分" />
        <LegendEntry color={Colors.AccentColor} text="平均水平" />
      </View>
    </>
  );
}

/**
 * The colors passed in must match the series in getRadarChartData: PrimaryColor for the own
 * scores, AccentColor for the average.
 */
const LegendEntry = ({ color, text }: { color: string; text: string }) => (
  <View style={styles.legendEntry}>
    <View style={[styles.square, { backgroundColor: color }]} />
    <Text style={styles.legendText}>{text}</Text>
  </View>
);

/**
 * The fixed height of the radar box reserves the space while the chart is still loading, so the
 * legend below doesn't jump.
 */
const styles = StyleSheet.create({
  scores: { flexDirection: 'row', justifyContent: 'space-between', gap: 16, paddingTop: 16 },
  ownTitle: { fontSize: 14, color: Colors.PrimaryFontColor },
  score: { fontSize: 36, lineHeight: 50, fontWeight: 'bold', color: Colors.PrimaryColor },
  comparison: { flexShrink: 1, justifyContent: 'space-between', paddingBottom: 8 },
  label: { fontSize: 12, color: Colors.PlaceholderTextColor },
  figure: { fontSize: 18, fontWeight: 'bold', color: Colors.PrimaryColor },
  radar: { height: 300 },
  legend: { flexDirection: 'row', justifyContent: 'flex-end', gap: 20, marginTop: 8 },
  legendEntry: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  square: { width: 8, height: 8 },
  legendText: { fontSize: 12, color: Colors.SecondaryFontColor },
});
