import { Colors, DivideBorderStyles } from '@pelloq/business/look';
import { TitleValueRow } from '@pelloq/business/title-value-row';
import { LightBgTag } from '@pelloq/ui-kit/tag';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { useNavigation } from '@react-navigation/native';
import { Image, StyleSheet, View } from 'react-native';
import { Images } from '../images';
import type { EvaluationListItem } from './evaluations';

type ResultCardProps = { data: EvaluationListItem };

export function EvaluationResultCard({ data }: ResultCardProps) {
  const navigation = useNavigation();
  const lines = [
    ['订单编号', data.orderSysNo],
    ['所属组织', data.organizationName],
    ['收货项目', data.projectName],
    ['下单日期', data.orderDate],
  ];

  return (
    <View style={styles.card}>
      <View style={styles.heading}>
        <Text style={styles.type}>{data.evType}</Text>
        <Text style={styles.score}>{data.evScore}</Text>
        <Text style={styles.unit}>分</Text>
        <LightBgTag title={data.evStatusStr} color={statusColors[data.evStatus]} style={styles.status} />
      </View>
      {lines.map(([title, value]) => (
        <TitleValueRow key={title} title={title} value={value} titleStyle={styles.title} />
      ))}
      <Touchable
        onPress={() => navigation.navigate('InitiateComplaintScreen')}
        style={[styles.more, DivideBorderStyles.top]}
      >
        <Text style={styles.moreText}>查看详情</Text>
        <Image source={Images.ic_arrow_right} style={styles.arrow} />
      </Touchable>
    </View>
  );
}

export const WarningResultCard = (_: ResultCardProps) => <EmptyCard text="预警结果" />;
export const RatingResultCard = (_: ResultCardProps) => <EmptyCard text="评级结果" />;

const EmptyCard = ({ text }: { text: string }) => (
  <View style={[styles.card, styles.emptyCard]}>
    <Text style={styles.type}>{text}</Text>
  </View>
);

const statusColors = { 0: Colors.SuccessColor, 1: Colors.AccentColor, 2: Colors.DangerColor };

const styles = StyleSheet.create({
  card: { gap: 6, paddingTop: 14, paddingHorizontal: 16, borderRadius: 8, backgroundColor: Colors.White },
  emptyCard: { paddingBottom: 14 },
  heading: { flexDirection: 'row', alignItems: 'center', marginBottom: 6 },
  type: { fontSize: 16, fontWeight: 'bold', color: Colors.PrimaryFontColor },
  score: { marginLeft: 10, fontSize: 18, fontWeight: 'bold', color: Colors.DangerColor },
  unit: { marginLeft: 2, fontSize: 12, color: Colors.SecondaryFontColor },
  status: { marginLeft: 'auto', alignSelf: 'center' },
  title: { width: 60 },
  more: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 2, height: 44, marginTop: 8 },
  moreText: { fontSize: 14, color: Colors.SecondaryFontColor },
  arrow: { width: 12, height: 12 },
});
