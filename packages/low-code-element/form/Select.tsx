/*
 * Lets the user pick one or several options from an action sheet. `PickerField` opens the sheet,
 * `choose` turns the pressed option into the next value, and `change` stores it and then emits
 * `onChange`. With multiple selection, the value is a list whose entries appear as tags, and
 * pressing a tag removes its entry through the same `change`.
 */
import { useActionSheetModal } from '@pelloq/ui-kit/action-sheet';
import { Icon } from '@pelloq/ui-kit/icon';
import { Text } from '@pelloq/ui-kit/text';
import { Palette } from '@pelloq/ui-kit/theme';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { StyleSheet, View } from 'react-native';
import { emitElementEvent, storeElementValue, toDisplayText, toObjectList } from '../element';
import { type ElementOption, toList } from './choices';
import { type FormElementProps, FormItem } from './FormItem';
import { PickerField } from './PickerField';

type SelectProps = FormElementProps & {
  value?: unknown;
  options?: ElementOption[];
  placeholder?: unknown;
  isMultiple?: boolean;
};

export function Select(props: SelectProps) {
  const { value, options, placeholder, isMultiple = false, status = 'normal', ...item } = props;
  const sheet = useActionSheetModal();
  const choices = toObjectList<ElementOption>(options);
  // Both modes read the value as a list: a single value becomes one entry, and a missing or empty
  // one gives no entries, which makes the placeholder appear.
  const chosen = toList(value);
  // Compares strictly, so the number 2 doesn't match an option with the value "2". A value without
  // a matching option, or whose option has no label, is shown as it is.
  const labelOf = (one: unknown) => toDisplayText(choices.find(option => option.value === one)?.label ?? one);

  function change(next: unknown) {
    storeElementValue(props, next);
    emitElementEvent(props, 'onChange', { value: next });
  }

  // Multiple selection appends in the order of picking and ignores repeats: with ["a"], choosing
  // "b" gives ["a", "b"], while choosing "a" again neither stores nor emits anything. Single
  // selection passes the bare option value and emits even if it is unchanged.
  function choose(option: unknown) {
    if (!isMultiple) change(option);
    else if (!chosen.includes(option)) change([...chosen, option]);
  }

  const open = () =>
    sheet.show({
      title: toDisplayText(item.label),
      actions: choices.map(option => ({ children: toDisplayText(option.label), onPress: () => choose(option.value) })),
    });

  // The tags are passed as children, which `PickerField` shows instead of `text`. In single mode
  // or with nothing chosen, the expression is false and `text` or the placeholder is shown.
  return (
    <FormItem {...item} status={status}>
      <PickerField
        text={chosen.length ? labelOf(chosen[0]) : ''}
        placeholder={toDisplayText(placeholder) || '请选择'}
        status={status}
        isBeside={item.labelPos === 'row'}
        onPress={open}
      >
        {isMultiple && chosen.length > 0 && (
          <View style={styles.tags}>
            {chosen.map((one, index) => (
              <Touchable
                // Remounts all, so that the second tap of a double tap doesn't remove the next one.
                key={`${index} of ${chosen.length}`}
                action="remove"
                disabled={status !== 'normal'}
                onPress={() => change(chosen.filter(other => other !== one))}
                aria-label={`移除${labelOf(one)}`}
                style={styles.tag}
              >
                <Text style={[styles.tagText, status === 'disabled' && styles.disabled]}>{labelOf(one)}</Text>
                {status === 'normal' && <Icon name="icnavigation_close" size={12} color={Palette.Text.Subordinate} />}
              </Touchable>
            ))}
          </View>
        )}
      </PickerField>
      {sheet.renderModal()}
    </FormItem>
  );
}

const styles = StyleSheet.create({
  tags: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  tag: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: 4,
    backgroundColor: Palette.Ribs.Background,
  },
  tagText: { flexShrink: 1, fontSize: 14, color: Palette.Text.Primary },
  disabled: { color: Palette.Text.Tip },
});
