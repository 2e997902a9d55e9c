/*
 * Draws trace log entries as a vertical timeline, in the order in which they are passed. The steps
 * component receives the number of entries as its current position, which is one past the last
 * index: 3 for entries 0 to 2. Each title gets a callback bound to its entry, so the parent alone
 * decides where a press leads.
 */
import { useApplicationContext } from '@pelloq/application';
import { Icon } from '@pelloq/ui-kit/icon';
import { Steps, StepsDotIcon, StepsStep } from '@pelloq/ui-kit/steps';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../colors';
import type { TraceLogEntry } from './record';

/**
 * Shared by the connecting line and the dots, so that both keep the same colour.
 */
const lineColor = 'rgba(2, 126, 204, 0.5)';

/**
 * `onOpen` receives the whole entry, because the caller needs its data source as well as its
 * number.
 */
type TraceTimelineProps = { entries: TraceLogEntry[]; onOpen: (entry: TraceLogEntry) => void };

/** Timeline of the events that led to an upgraded record. Each event links to its original record. */
export const TraceTimeline = ({ entries, onOpen }: TraceTimelineProps) => (
  <Steps dir="vertical" dotLine current={entries.length} primaryColor={lineColor}>
    {entries.map((entry, index) => (
      <StepsStep
        key={`${entry.supBadBehaviorNo}${index}`}
        icon={<StepsDotIcon primaryColor={lineColor} />}
        title={<TraceTitle entry={entry} onOpen={() => onOpen(entry)} />}
        description={<Text style={styles.time}>操作时间：{entry.createTime}</Text>}
      />
    ))}
  </Steps>
);

/**
 * Leaves out the link if the entry is itself an upgrade. An entry without a source still gets one,
 * since undefined differs from `UPGRADE`.
 */
function TraceTitle({ entry, onOpen }: { entry: TraceLogEntry; onOpen: () => void }) {
  const { primaryColor } = useApplicationContext();
  return (
    <View style={styles.row}>
      <Text style={styles.title}>{entry.logContent}</Text>
      {entry.badBehaviorSource !== 'UPGRADE' && (
        <Touchable hitSlop={10} onPress={onOpen} style={styles.button}>
          <Text style={[styles.buttonText, { color: primaryColor }]}>查看详情</Text>
          <Icon name="icnavigation_arrow_right" size={10} color={primaryColor} />
        </Touchable>
      )}
    </View>
  );
}

/**
 * The title takes the remaining width and may shrink, so long text wraps beside the link. The link
 * is 22 high, and its hit slop of 10 extends the touch area to 42.
 */
const styles = StyleSheet.create({
  // Aligns the timeline's dot with the first line of the title.
  row: { flexDirection: 'row', alignItems: 'flex-start', justifyContent: 'space-between', gap: 10, marginTop: -5 },
  title: { flex: 1, minWidth: 0, fontSize: 14, lineHeight: 20, fontWeight: 'bold', color: Colors.PrimaryFontColor },
  time: { marginTop: 3, marginBottom: 12, fontSize: 13, color: Colors.PlaceholderTextColor },
  button: { flexDirection: 'row', alignItems: 'center', gap: 2, height: 22 },
  buttonText: { fontSize: 12 },
});
