import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { StyleSheet, View } from 'react-native';
import { CreditscoreIconFont } from '../../icons';
import { Colors } from '../../look';

type EvaluationFilterBarProps = {
  /** Name of the chosen organisation. */
  organizationData?: string;
  /** Names of the chosen categories. */
  classData?: string[];
  onOrganizationPress: () => void;
  onClassPress: () => void;
  onFilterPress: () => void;
};

export const EvaluationFilterBar = ({
  organizationData,
  classData = [],
  onOrganizationPress,
  onClassPress,
  onFilterPress,
}: EvaluationFilterBarProps) => (
  <View style={styles.bar}>
    <Chooser text={shortened(organizationData) || '被评组织'} onPress={onOrganizationPress} />
    <Chooser text={shortened(classData.join('/')) || '品类'} onPress={onClassPress} />
    <Touchable hitSlop={8} onPress={onFilterPress} style={styles.filter}>
      <Text style={styles.text}>筛选</Text>
      <CreditscoreIconFont name="creditscore-huaban" size={14} color="#65686F" />
    </Touchable>
  </View>
);

/** Two of them share a row with the filter, whatever was chosen. */
const shortened = (text = '') => (text.length > 3 ? `${text.slice(0, 3)}...` : text);

const Chooser = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Touchable hitSlop={{ top: 12, bottom: 12 }} onPress={onPress} style={styles.chooser}>
    <Text style={styles.text}>{text}</Text>
    <CreditscoreIconFont name="creditscore-arrow-down" size={12} color="#65686F" />
  </Touchable>
);

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 28,
    height: 44,
    paddingHorizontal: 15,
    backgroundColor: Colors.White,
  },
  chooser: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  text: { fontSize: 14, color: Colors.PrimaryFontColor },
  filter: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    height: 28,
    marginLeft: 'auto',
    paddingHorizontal: 12,
    borderRadius: 14,
    backgroundColor: Colors.PrimaryBgColor,
  },
});
