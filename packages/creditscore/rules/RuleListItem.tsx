/*
 * Shows one rule as a pressable row with its name, type, dimension and cycle. The row keeps no
 * state. A press on the name or on the free area runs the same `callback`, while the question mark
 * opens the definition. React Native gives a press to the innermost touchable, so the nested
 * buttons don't trigger the row as well.
 */
import { LightBgTag } from '@pelloq/ui-kit/tag';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { StyleSheet, View } from 'react-native';
import { Colors, DivideBorderStyles } from '../look';
import { RuleSubtypeEnum } from '../service/codes';
import type { RuleRow } from '../service/ruleRecords';
import { RuleDefinitionTip } from './RuleDefinitionTip';

/**
 * `callback` gets no argument, so the parent has to bind the rule in the function it passes.
 */
type RuleListItemProps = { detail: RuleRow; callback: () => void };

export function RuleListItem({ detail, callback }: RuleListItemProps) {
  const { ruleName, ruleComment, ruleType, ruleTypeDesc, dimension, cycleDesc } = detail;
  // Affects only the background of the type label. Any other type, or a missing one, gets the
  // primary colour.
  const isCredit = ruleType === RuleSubtypeEnum.credit;

  return (
    // Hidden from screen readers, so that they can reach the two buttons inside: one selects the rule, the other shows
    // its definition.
    <Touchable accessible={false} onPress={callback} style={[styles.row, DivideBorderStyles.bottom]}>
      <View style={styles.line}>
        <View style={styles.title}>
          <Touchable onPress={callback} style={styles.press}>
            <Text style={styles.name}>{ruleName}</Text>
          </Touchable>
          <RuleDefinitionTip title={ruleName} message={ruleComment} />
        </View>
        {ruleTypeDesc && (
          <Text style={[styles.type, { backgroundColor: isCredit ? Colors.SuccessColor : Colors.PrimaryColor }]}>
            {ruleTypeDesc}
          </Text>
        )}
      </View>
      <View style={styles.line}>
        <Text style={styles.dimension}>{dimension}</Text>
        {cycleDesc && <LightBgTag title={cycleDesc} color={Colors.LinkColor} />}
      </View>
    </Touchable>
  );
}

/**
 * `press` may shrink, so a long name wraps instead of pushing the question mark out of the row.
 * `overflow` is needed on `type` because iOS doesn't round the background of a text without it.
 */
const styles = StyleSheet.create({
  row: { gap: 8, marginLeft: 15, paddingVertical: 14, paddingRight: 15 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 6 },
  press: { flexShrink: 1 },
  name: { fontSize: 15, lineHeight: 22, fontWeight: 'bold', color: Colors.PrimaryFontColor },
  type: {
    paddingHorizontal: 6,
    borderRadius: 2,
    overflow: 'hidden',
    fontSize: 12,
    lineHeight: 18,
    color: Colors.White,
  },
  dimension: { flexShrink: 1, fontSize: 13, color: Colors.PlaceholderTextColor },
});
