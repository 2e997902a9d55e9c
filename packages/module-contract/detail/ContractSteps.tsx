/*
 * Renders the process of a contract as a vertical timeline, with the allowed actions beside each
 * step's title. The steps arrive already converted in `dataSource`, while `query` supplies the
 * loading state and tells whether there are steps at all. A press travels from `StepActionButton`
 * through `ContractStepTitle` to `onAction`, carrying the whole action object, so the screen
 * decides what happens next.
 */
import { useApplicationContext } from '@pelloq/application';
import { Query, type QueryProps } from '@pelloq/ui-kit/query';
import { Steps, StepsDotIcon, StepsStep } from '@pelloq/ui-kit/steps';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../colors';
import type { ContractProcessNode } from '../records';
import { type ContractStepItem, getCurrentStepIndex, type StepAction } from './processData';

type ContractStepsProps = {
  query: QueryProps<ContractProcessNode[]>['queryResult'];
  /**
   * Display items derived from the data of `query`, in the order in which they are drawn.
   */
  dataSource: ContractStepItem[];
  /** Disables the buttons while a pending request may change which actions are allowed. */
  isLocked: boolean;
  onAction: (action: StepAction) => void;
};

/** Timeline of a contract's process, with buttons for the actions that the supplier can take now. */
export function ContractSteps({ query, dataSource, isLocked, onAction }: ContractStepsProps) {
  const { primaryColor } = useApplicationContext();
  // Hides the card only when the loaded list is empty. While `data` is still undefined the card
  // stays, so that `Query` can show its own state.
  if (query.data?.length === 0) return null;
  return (
    <View style={styles.card}>
      <Query queryResult={query}>
        <Steps
          dir="vertical"
          dotLine
          current={getCurrentStepIndex(dataSource)}
          primaryColor={primaryColor}
          progressDot={({ index }) => {
            // `Steps` passes just the index, so the dots rely on `dataSource` having the same
            // order as the `StepsStep` children below.
            const { nodeStatus } = dataSource[index];
            return (
              <StepsDotIcon status={nodeStatus} primaryColor={nodeStatus === 'wait' ? WAITING_COLOR : primaryColor} />
            );
          }}
        >
          {dataSource.map((item, index) => (
            <StepsStep
              key={`${index} ${item.nodeTitle}`}
              title={<ContractStepTitle item={item} isLocked={isLocked} onAction={onAction} />}
              description={<Description rows={item.description} />}
            />
          ))}
        </Steps>
      </Query>
    </View>
  );
}

/**
 * Dot color of steps that haven't been reached; the other steps use the app's primary color.
 */
const WAITING_COLOR = Colors.DisabledColor;
const REJECT_COLOR = Colors.DangerColor;

type ContractStepTitleProps = { item: ContractStepItem } & Pick<ContractStepsProps, 'isLocked' | 'onAction'>;

/**
 * The kind of an action is its key, so a step can hold at most one action of each kind, such as
 * one `confirm` and one `reject`.
 */
const ContractStepTitle = ({ item, isLocked, onAction }: ContractStepTitleProps) => (
  <View style={styles.titleRow}>
    <Text style={styles.title}>{item.nodeTitle}</Text>
    {item.actions.map(action => (
      <StepActionButton key={action.kind} action={action} isLocked={isLocked} onPress={() => onAction(action)} />
    ))}
  </View>
);

type StepActionButtonProps = { action: StepAction; isLocked: boolean; onPress: () => void };

function StepActionButton({ action, isLocked, onPress }: StepActionButtonProps) {
  const { primaryColor } = useApplicationContext();
  // A hint is plain text: it can't be pressed and looks the same while the buttons are locked.
  if (action.kind === 'hint') return <Text style={styles.hint}>{action.title}</Text>;

  // Rejecting stands out in the danger color; the other buttons follow the app's primary color.
  const color = action.kind === 'reject' ? REJECT_COLOR : primaryColor;
  return (
    <View style={styles.action}>
      <Touchable
        hitSlop={{ top: 8, bottom: 8 }}
        disabled={isLocked}
        onPress={onPress}
        style={[styles.button, { borderColor: color }, isLocked && styles.locked]}
      >
        <Text style={[styles.label, { color }]}>{action.title}</Text>
      </Touchable>
      {'note' in action && <Text style={styles.note}>{action.note}</Text>}
    </View>
  );
}

/**
 * Rows are keyed by their text, so two equal rows in one step would clash.
 */
const Description = ({ rows }: { rows: string[] }) => (
  <View style={styles.description}>
    {rows.map(row => (
      <Text key={row} style={styles.row}>
        {row}
      </Text>
    ))}
  </View>
);

/**
 * The minimum height of `titleRow` equals the height of a button, 28, so titles keep their
 * position whether or not a button without a note is beside them. The button's radius of 14 is
 * half its height, which rounds its ends fully.
 */
const styles = StyleSheet.create({
  card: { padding: 16, paddingTop: 20, borderRadius: 8, backgroundColor: Colors.White },
  // Aligns the timeline's dot with the first line of the title.
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 28, marginTop: -7 },
  title: { flex: 1, minWidth: 0, fontSize: 14, fontWeight: '500', color: Colors.PrimaryFontColor },
  action: { alignItems: 'center', gap: 4 },
  button: { height: 28, justifyContent: 'center', paddingHorizontal: 16, borderWidth: 1, borderRadius: 14 },
  locked: { opacity: 0.5 },
  label: { fontSize: 13, fontWeight: '500' },
  note: { fontSize: 11, color: Colors.PlaceholderTextColor },
  hint: { fontSize: 12, color: Colors.ErrorColor },
  description: { gap: 4 },
  row: { fontSize: 12, lineHeight: 18, color: Colors.PlaceholderTextColor },
});
