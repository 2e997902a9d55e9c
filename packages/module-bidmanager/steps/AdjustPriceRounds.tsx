/*
 * Lists the price adjustment rounds that have started, each with its outcome and, if it has
 * attachments, a link to them. The link calls `openAdjustments` from the detail context without
 * naming a round, so it does the same in every row. Below the list, the state of the last round
 * alone decides whether the tip appears.
 */
import { Text } from '@pelloq/ui-kit/text';
import { Palette } from '@pelloq/ui-kit/theme';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { StyleSheet, View } from 'react-native';
import { useTenderDetailContext } from '../detail/BidTrackingContent';
import type { AdjustPriceRound } from '../records';
import { WarmTip } from './WarmTip';

type AdjustPriceRoundsProps = {
  rounds: AdjustPriceRound[];
  /** Hint for the supplier, displayed while the last round is still waiting for its new price. */
  tip?: string;
};

/** List of the rounds in which the purchaser asks the suppliers to adjust their prices. */
export function AdjustPriceRounds({ rounds, tip }: AdjustPriceRoundsProps) {
  const { actions } = useTenderDetailContext();
  // Taken from the unfiltered list: if round 1 has started and round 2 hasn't, `last` is round 2
  // and no tip appears. For an empty list it is undefined, which also hides the tip.
  const last = rounds.at(-1);

  return (
    <>
      {rounds
        .filter(round => round.startAdjustPrice)
        .map(round => (
          <View key={round.order} style={styles.round}>
            <Text style={styles.text}>
              已开启调价第{round.order}轮调价{'\u2003'}
              {getOutcome(round)}
            </Text>
            {round.hasAdjustAttachment && (
              <Touchable hitSlop={10} onPress={actions.openAdjustments}>
                <Text style={[styles.text, styles.link]}>查看调价附件</Text>
              </Touchable>
            )}
          </View>
        ))}
      {last?.startAdjustPrice && !last.hasAdjustPrice && <WarmTip>{tip}</WarmTip>}
    </>
  );
}

/**
 * Abandonment is tested first, so it wins if both flags are set. A missing `hasAdjustPrice` reads
 * as not adjusted.
 */
function getOutcome({ abandonAdjustPrice, hasAdjustPrice }: AdjustPriceRound) {
  if (abandonAdjustPrice) return '放弃调价';
  return hasAdjustPrice ? '已调价' : '未调价';
}

const styles = StyleSheet.create({
  round: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 10 },
  text: { fontSize: 13, lineHeight: 20, color: Palette.Text.Subordinate },
  link: { color: Palette.Text.Link },
});
