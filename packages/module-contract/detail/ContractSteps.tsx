import { useApplicationContext } from '@pelloq/application';
import { Steps, StepsDotIcon, StepsStep } from '@pelloq/ui-kit/steps';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../colors';
import { type ContractStepItem, currentStep, type StepAction } from './contractSteps';

type ContractStepsProps = { dataSource: ContractStepItem[]; onAction: (action: StepAction) => void };

/** What has become of a contract, and what its supplier can do about it now. */
export function ContractSteps({ dataSource, onAction }: ContractStepsProps) {
  const { primaryColor } = useApplicationContext();
  return (
    <View style={styles.card}>
      <Steps
        dir="vertical"
        dotLine
        current={currentStep(dataSource)}
        primaryColor={primaryColor}
        progressDot={({ index }) => {
          const { nodeStatus } = dataSource[index];
          return (
            <StepsDotIcon status={nodeStatus} primaryColor={nodeStatus === 'wait' ? WAITING_COLOR : primaryColor} />
          );
        }}
      >
        {dataSource.map((item, index) => (
          <StepsStep
            key={`${index} ${item.nodeTitle}`}
            title={<ContractStepTitle item={item} onAction={onAction} />}
            description={<Description rows={item.description} />}
          />
        ))}
      </Steps>
    </View>
  );
}

const WAITING_COLOR = Colors.DisabledColor;
const REJECT_COLOR = Colors.DangerColor;

type ContractStepTitleProps = { item: ContractStepItem; onAction: (action: StepAction) => void };

const ContractStepTitle = ({ item, onAction }: ContractStepTitleProps) => (
  <View style={styles.titleRow}>
    <Text style={styles.title}>{item.nodeTitle}</Text>
    {item.actions.map(action => (
      <StepActionButton key={action.kind} action={action} onPress={() => onAction(action)} />
    ))}
  </View>
);

function StepActionButton({ action, onPress }: { action: StepAction; onPress: () => void }) {
  const { primaryColor } = useApplicationContext();
  if (action.kind === 'hint') return <Text style={styles.hint}>{action.title}</Text>;

  const color = action.kind === 'reject' ? REJECT_COLOR : primaryColor;
  return (
    <View style={styles.action}>
      <Touchable hitSlop={{ top: 8, bottom: 8 }} onPress={onPress} style={[styles.button, { borderColor: color }]}>
        <Text style={[styles.label, { color }]}>{action.title}</Text>
      </Touchable>
      {'note' in action && <Text style={styles.note}>{action.note}</Text>}
    </View>
  );
}

const Description = ({ rows }: { rows: string[] }) => (
  <View style={styles.description}>
    {rows.map(row => (
      <Text key={row} style={styles.row}>
        {row}
      </Text>
    ))}
  </View>
);

const styles = StyleSheet.create({
  card: { padding: 16, paddingTop: 20, borderRadius: 8, backgroundColor: Colors.White },
  // The dot stands beside the first line.
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 28, marginTop: -7 },
  title: { flex: 1, fontSize: 14, fontWeight: '500', color: Colors.PrimaryFontColor },
  action: { alignItems: 'center', gap: 4 },
  button: { height: 28, justifyContent: 'center', paddingHorizontal: 16, borderWidth: 1, borderRadius: 14 },
  label: { fontSize: 13, fontWeight: '500' },
  note: { fontSize: 11, color: Colors.PlaceholderTextColor },
  hint: { fontSize: 12, color: Colors.ErrorColor },
  description: { gap: 4 },
  row: { fontSize: 12, lineHeight: 18, color: Colors.PlaceholderTextColor },
});
