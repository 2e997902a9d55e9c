/*
 * Chooses what appears under a step's title. `NodeDescription` first handles the deadline: an
 * unfinished step whose time has run out shrinks to a single closing line. Otherwise `NodeContent`
 * switches on the node code and combines change records, remaining time, contact card, price
 * rounds and hints. The detail context supplies the list of steps, the tender and the actions that
 * the links and buttons trigger.
 */
import { formatServerDate } from '@pelloq/look/date';
import { RemainingTimeText, useIsBeforeDeadline } from '@pelloq/look/remaining-time';
import { Text } from '@pelloq/ui-kit/text';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../colors';
import { useTenderDetailContext } from '../detail/BidTrackingContent';
import type { TenderNode } from '../records';
import { AdjustPriceRounds } from './AdjustPriceRounds';
import { ChangeRecordRow } from './ChangeRecordRow';
import { ContactCard } from './ContactCard';
import { canOpenStepChangeNotices, hasTenderStepEnded, isPastDeadline, TenderNodeCode } from './nodeRules';
import { WarmTip } from './WarmTip';

/**
 * `position` is the node's index in the full `trackingInfo` list, which `hasTenderStepEnded`
 * receives together with it. An index into a filtered list would refer to another step.
 */
type NodeDescriptionProps = { node: TenderNode; position: number };

/** Content below a step's title: its changes, the remaining time and hints for the supplier. */
export function NodeDescription({ node, position }: NodeDescriptionProps) {
  const { success, deadLineStamp } = node;
  const isAhead = useIsBeforeDeadline(deadLineStamp);
  // A missing, null or zero stamp means that there is no deadline to pass, whatever the hook
  // returns for it.
  const hasPassed = Boolean(deadLineStamp) && !isAhead;
  // Completed steps skip this branch, so their contact card and change records stay visible after
  // the deadline.
  if (!success && hasPassed) {
    return <Text style={styles.text}>{formatServerDate(deadLineStamp, 'MM-dd hh:mm')}已截止</Text>;
  }
  // An unfinished step that gets here has not passed `deadLineStamp`, so for it `isLate` depends
  // on `isPastDeadline` alone. For a completed step either check can set it.
  return (
    <View style={styles.description}>
      <NodeContent node={node} position={position} isLate={hasPassed || isPastDeadline(node)} />
    </View>
  );
}

function NodeContent({ node, position, isLate }: NodeDescriptionProps & { isLate: boolean }) {
  const { trackingInfo, tenderDetails, openContactSheet } = useTenderDetailContext();
  const { nodeCode, arrive, success, note, adjustPriceInfo, contactInfo } = node;
  const hasEnded = hasTenderStepEnded(trackingInfo, position);
  // Dropping the note here removes the hint from all cases below, because `WarmTip` renders
  // nothing for undefined.
  const tip = hasEnded ? undefined : note;

  switch (nodeCode) {
    case TenderNodeCode.moment:
      return <Text style={styles.text}>{formatServerDate(node.releasTimeStamp, undefined, '-')}</Text>;

    case TenderNodeCode.announcement:
      return <ChangeRecords node={node} />;

    case TenderNodeCode.signUp: {
      // The contact can be changed only while sign-up is running. A missing buffer becomes 0 and
      // fails the test, and so does the first step, at position 0. A step at position 1 with a
      // buffer of 60000 that is neither late nor ended gets the button.
      const canUpdate = !isLate && (node.deadLineStampBuffer ?? 0) > 0 && position > 0 && !hasEnded;
      return (
        <>
          {isLate ? (
            <ChangeRecordRow time={node.deadLineStamp} content="报名截止" />
          ) : (
            <TimeLeft label="剩余时间" deadline={node.deadLine} />
          )}
          {arrive && success && (
            <ContactCard contact={contactInfo ?? {}} onUpdate={canUpdate ? openContactSheet : undefined} />
          )}
          {arrive && !success && !isLate && <WarmTip>{tip}</WarmTip>}
        </>
      );
    }

    case TenderNodeCode.tenderFile:
      // Only an exact 0 means unreleased. With a null or missing stamp the step goes on to its
      // change records.
      if (node.releasTimeStamp === 0) return <ChangeRecordRow content="等待招标方发布招标文件" />;
      return <ChangeRecords node={node} />;

    case TenderNodeCode.tenderFile2:
      // This code tests `releasTime` instead of the stamp, again for the number 0 only; a date
      // string counts as released.
      return node.releasTime === 0 ? <UnreleasedText /> : <ChangeRecords node={node} />;

    case TenderNodeCode.bid: {
      // A step that the tender hasn't reached still shows its remaining time if the tender has no
      // `bidStatus`. Being late overrides both conditions.
      const isOpen = !isLate && (arrive || !tenderDetails.bidStatus);
      return (
        <>
          <ChangeRecords node={node} />
          {adjustPriceInfo?.length ? (
            <AdjustPriceRounds rounds={adjustPriceInfo} tip={isLate ? undefined : tip} />
          ) : (
            <WarmTip>{tip}</WarmTip>
          )}
          {isOpen && <TimeLeft label="剩余时间：" deadline={node.deadLine} />}
          {isLate && arrive && <Text style={styles.text}>已截止</Text>}
        </>
      );
    }

    default: {
      // Only a result is displayed as not released yet, because qualification reviews have no `releasTime`.
      const isUnreleased = nodeCode === TenderNodeCode.result && node.releasTime === 0;
      return (
        <>
          {isUnreleased ? <UnreleasedText /> : <ChangeRecords node={node} />}
          <WarmTip>{tip}</WarmTip>
        </>
      );
    }
  }
}

const UnreleasedText = () => <Text style={[styles.text, { color: Colors.PrimaryFontColor }]}>待发布</Text>;

/**
 * Returns nothing without a deadline, so the label never stands alone.
 */
function TimeLeft({ label, deadline }: { label: string; deadline: TenderNode['deadLine'] }) {
  if (!deadline) return null;
  return (
    <Text style={styles.text}>
      {label}
      <RemainingTimeText time={deadline} showMinutes={false} color={Colors.PrimaryColor} />
    </Text>
  );
}

function ChangeRecords({ node }: { node: TenderNode }) {
  const { usesOldChangeIds: hasOldChangeKeys, actions } = useTenderDetailContext();
  // The index keeps keys distinct when two changes share a timestamp. A null or missing
  // `changeInfo` renders nothing.
  return node.changeInfo?.map(({ timeStamp, content, sysNo, bidChangeNo, isRead }, index) => {
    // The two generations of services use different IDs. A `sysNo` of 0 is falsy, so that change
    // keeps its text but gets no link. A link also needs a completed step and the consent of
    // `canOpenStepChangeNotices`.
    const number = hasOldChangeKeys ? sysNo : bidChangeNo;
    return (
      <ChangeRecordRow
        key={`${timeStamp} ${index}`}
        time={timeStamp}
        content={content}
        isUnread={!isRead}
        onOpen={
          number && node.success && canOpenStepChangeNotices(node)
            ? () => actions.finCheck(node.nodeCode, number)
            : undefined
        }
      />
    );
  });
}

const styles = StyleSheet.create({
  description: { gap: 8, marginTop: 6 },
  text: { fontSize: 13, lineHeight: 20, color: Colors.PlaceholderTextColor },
});
