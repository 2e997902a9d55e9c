/*
 * Renders the form elements that choose by pressing: radio buttons, checkboxes and a switch. They
 * have no state: each derives what is selected from `value` and hands the next value to
 * `storeElementValue`. `toList` gives list-valued elements, here and in the select field, one way
 * to read a value that may be missing, single or a list.
 */
import { ButtonCheckBox, CheckBox } from '@pelloq/ui-kit/checkbox';
import { Switch as KitSwitch } from '@pelloq/ui-kit/switch';
import { Palette } from '@pelloq/ui-kit/theme';
import { StyleSheet, View } from 'react-native';
import { emitElementEvent, storeElementValue, toDisplayText, toObjectList } from '../element';
import { type FormElementProps, FormItem } from './FormItem';

export type ElementOption = { label?: unknown; value?: unknown };

type ChoiceProps = FormElementProps & {
  value?: unknown;
  options?: ElementOption[];
  /** "horizontal" arranges the options in rows, any other value in one column. */
  arrangeDirection?: string;
};

/**
 * Only undefined, null and the empty string count as no selection; 0 and false are real option
 * values, so 0 gives [0]. An array is copied, so changing the result leaves the stored value
 * alone.
 */
export const toList = (value: unknown): unknown[] => {
  if (Array.isArray(value)) return [...value];
  return value === undefined || value === null || value === '' ? [] : [value];
};

/**
 * The button group knows only labels and positions. Labels, selected index and pressed position
 * all refer to `known`, so they have to keep the same order. If no option matches, the index is
 * -1. The handler itself checks the status, so presses on a locked element store nothing.
 */
export function Radio(props: ChoiceProps) {
  const { value, options, arrangeDirection = 'horizontal', status = 'normal', ...item } = props;
  const isNormal = status === 'normal';
  const known = toObjectList<ElementOption>(options);
  return (
    <FormItem {...item} status={status}>
      <ButtonCheckBox
        data={known.map(({ label }) => toDisplayText(label))}
        selectIndex={known.findIndex(option => option.value === value)}
        onItemSelect={(_, position) => isNormal && storeElementValue(props, known[position].value)}
        container={arrangeDirection !== 'horizontal' && styles.column}
        unSelectdBoxContainer={!isNormal && styles.greyed}
      />
    </FormItem>
  );
}

export function Checkbox(props: ChoiceProps) {
  const { value, options, arrangeDirection = 'horizontal', status = 'normal', ...item } = props;
  const chosen = toList(value);

  // Checking appends and unchecking removes all equal entries: from ["a", "b"], unchecking "a"
  // gives ["b"], and checking it again gives ["b", "a"]. Entries that match no option stay in the
  // list.
  function toggle(option: unknown, checked: boolean) {
    const next = checked ? [...chosen, option] : chosen.filter(other => other !== option);
    storeElementValue(props, next);
    emitElementEvent(props, 'onChange', { value: next });
  }

  return (
    <FormItem {...item} status={status}>
      <View style={arrangeDirection === 'horizontal' ? styles.boxes : styles.boxColumn}>
        {toObjectList<ElementOption>(options).map((option, index) => (
          <CheckBox
            key={index}
            label={toDisplayText(option.label)}
            checked={chosen.includes(option.value)}
            disabled={status !== 'normal'}
            onChange={checked => toggle(option.value, checked)}
          />
        ))}
      </View>
    </FormItem>
  );
}

/**
 * A missing value shows as off, and toggling stores a boolean. Beside a label, the switch moves to
 * the far end of the row.
 */
export function Switch(props: FormElementProps & { value?: unknown }) {
  const { value, status = 'normal', ...item } = props;
  return (
    <FormItem {...item} status={status}>
      <View style={item.labelPos === 'row' && styles.atEnd}>
        <KitSwitch
          aria-label={toDisplayText(item.label)}
          value={Boolean(value)}
          disabled={status !== 'normal'}
          onChange={isOn => storeElementValue(props, isOn)}
        />
      </View>
    </FormItem>
  );
}

const styles = StyleSheet.create({
  column: { flexDirection: 'column', alignItems: 'flex-start' },
  greyed: { backgroundColor: Palette.Ribs.Disable },
  boxes: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 20, rowGap: 12 },
  boxColumn: { alignItems: 'flex-start', gap: 12 },
  atEnd: { alignSelf: 'flex-end' },
});
