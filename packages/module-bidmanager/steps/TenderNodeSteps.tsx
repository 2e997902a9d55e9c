/*
 * Draws the tender's steps as a vertical timeline, or an empty view if there are none. Steps,
 * certification and actions come from the detail context; each node is passed to `NodeTitle` and
 * `NodeDescription`, and `getStepMarker` decides its dot.
 */
import { useApplicationContext } from '@pelloq/application';
import { EmptyView } from '@pelloq/ui-kit/empty';
import { Steps, StepsDotIcon, StepsStep } from '@pelloq/ui-kit/steps';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../colors';
import { useTenderDetailContext } from '../detail/BidTrackingContent';
import { NodeDescription } from './NodeDescription';
import { NodeTitle } from './NodeTitle';
import { getStepMarker, isKnownTenderStep } from './nodeRules';
import { WarmTip } from './WarmTip';

/** Timeline of a tender's steps, with the actions that the supplier can take in each. */
export function TenderNodeSteps() {
  const { trackingInfo, certification } = useTenderDetailContext();
  const { primaryColor } = useApplicationContext();
  // Only an explicit false blocks participation. If `isEntry` is missing, the note below is still
  // shown, but the steps keep their actions and colors.
  const canParticipate = certification?.isEntry !== false;

  return (
    <View style={styles.card}>
      {!certification?.isEntry && <WarmTip>{certification?.note}</WarmTip>}
      {trackingInfo.length === 0 ? (
        <EmptyView title="暂无数据" />
      ) : (
        <Steps
          dir="vertical"
          dotLine
          primaryColor={primaryColor}
          progressDot={({ index }) => {
            // The dot finds its node by index, so each node needs a `StepsStep`. That is why
            // unknown steps are rendered without title and description: filtering them out would
            // shift the dots of later steps.
            const { isRing, isGrey } = getStepMarker(trackingInfo[index], canParticipate);
            return (
              <StepsDotIcon
                status={isRing ? 'process' : 'finish'}
                primaryColor={isGrey ? Colors.PlaceholderTextColor : primaryColor}
              />
            );
          }}
        >
          {trackingInfo.map((node, position) => (
            <StepsStep
              key={node.nodeName}
              title={isKnownTenderStep(node) ? <NodeTitle node={node} canParticipate={canParticipate} /> : undefined}
              description={isKnownTenderStep(node) ? <NodeDescription node={node} position={position} /> : undefined}
            />
          ))}
        </Steps>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 16, padding: 16, paddingTop: 20, borderRadius: 8, backgroundColor: Colors.White },
});
