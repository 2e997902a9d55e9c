/*
 * Provides the rows and headings that the rule forms share: a pressable value with an arrow, a
 * read-only value, a section heading with an optional action, and a rule name with its tip. They
 * hold no state; what they show comes from props, and a press goes straight to the caller's
 * callback. The selectable and the read-only value share one text style, so both align to the
 * right and shorten long text in the middle.
 */
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../look';
import { CreditscoreIconFont } from '../look/icons';
import type { FormItem } from './FormItemList';
import { RuleDefinitionTip } from './RuleDefinitionTip';

type SelectValueRowProps = {
  /** Accessibility label of the row. */
  label?: string;
  value?: string | number;
  /**
   * Without a handler the row is disabled, but it still shows its value and arrow.
   */
  onPress?: () => void;
  palceholder?: string;
};

/** Shows a selected value, or a placeholder. Pressing it opens the screen or picker to change the selection. */
export function SelectValueRow({ label = '', value, onPress, palceholder = '请选择' }: SelectValueRowProps) {
  // Compares explicitly instead of testing for a falsy value, because the number 0 is a valid
  // selection and must not be replaced by the placeholder.
  const isEmpty = value === undefined || value === null || value === '';
  return (
    <Touchable
      role="button"
      aria-label={`${label} ${isEmpty ? palceholder : value}`.trim()}
      disabled={!onPress}
      onPress={onPress}
      style={styles.select}
    >
      <Text numberOfLines={1} ellipsizeMode="middle" style={[styles.chosen, isEmpty && styles.placeholder]}>
        {isEmpty ? palceholder : value}
      </Text>
      <CreditscoreIconFont name="creditscore-arrow-right" size={16} color={Colors.PlaceholderTextColor} />
    </Touchable>
  );
}

/** Creates a form row whose value is selected on another screen or in a picker. */
export const createSelectFormItem = (
  title: string,
  must: FormItem['must'],
  value: string | undefined,
  onPress?: () => void,
): FormItem => ({
  title,
  must,
  value: <SelectValueRow label={title} value={value} onPress={onPress} />,
  onPress,
});

/** Shows a selected value that can't be changed. */
export const ReadonlyValueCell = ({ value }: { value?: string }) => (
  <Text numberOfLines={1} ellipsizeMode="middle" style={[styles.chosen, styles.readonly]}>
    {value}
  </Text>
);

/**
 * The action on the right appears only if `rightText` is set; `rightOnPress` alone shows nothing.
 */
type SectionTitleProps = { title: string; rightText?: string; rightOnPress?: () => void };

export const SectionTitle = ({ title, rightText, rightOnPress }: SectionTitleProps) => (
  <View style={styles.section}>
    <Text role="heading" style={styles.sectionTitle}>
      {title}
    </Text>
    {rightText && (
      <Touchable role="button" onPress={rightOnPress} style={styles.action}>
        <Text style={styles.actionText}>{rightText}</Text>
      </Touchable>
    )}
  </View>
);

type RuleNameWithTipProps = { ruleName?: string; ruleComment?: string };

/**
 * The name is cut to one line, but the tip receives it in full as its title, together with the
 * rule's comment.
 */
export const RuleNameWithTip = ({ ruleName = '', ruleComment = '' }: RuleNameWithTipProps) => (
  <View style={styles.rule}>
    <Text numberOfLines={1} style={styles.ruleName}>
      {ruleName}
    </Text>
    <RuleDefinitionTip title={ruleName} message={ruleComment} />
  </View>
);

/**
 * `ruleName` needs `flexShrink`, because React Native doesn't shrink items by default and a long
 * name would push the tip out of the row. `placeholder` only overrides the color of `chosen`, so
 * it has to come after it in the style array.
 */
const styles = StyleSheet.create({
  select: { flexDirection: 'row', alignItems: 'center', gap: 4, paddingTop: 14 },
  chosen: { flex: 1, fontSize: 15, lineHeight: 22, textAlign: 'right', color: Colors.PrimaryFontColor },
  placeholder: { color: Colors.PlaceholderTextColor },
  readonly: { marginTop: 14 },
  section: { flexDirection: 'row', alignItems: 'center', height: 56, paddingLeft: 15 },
  sectionTitle: { flex: 1, fontSize: 17, fontWeight: 'bold', color: Colors.PrimaryFontColor },
  action: { padding: 15 },
  actionText: { fontSize: 15, color: Colors.LinkColor },
  rule: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 10, marginTop: 14 },
  ruleName: { flexShrink: 1, fontSize: 15, lineHeight: 22, color: Colors.SecondaryFontColor },
});
