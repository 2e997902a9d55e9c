/*
 * Renders the two form elements that select from a tree of options. Both parse their raw options,
 * taking labels from `label` or `title`, and pass them to one shared field. That field shows the
 * labels of the stored values and opens the cascade modal, whose selection is stored as one
 * comma-separated string.
 */
import { storeElementValue, toDisplayText } from '../element';
import { type FormElementProps, FormItem } from '../form/FormItem';
import { PickerField } from '../form/PickerField';
import { type CascadeOption, mapOptionsByValue, parseCascadeOptions, parseSelectedOptionValues } from './options';
import { useCascadePickerModal } from './useCascadePickerModal';

type CascadeProps = FormElementProps & {
  value?: unknown;
  placeholder?: unknown;
  multiple?: boolean;
  canSelectNonLeaf?: boolean;
};

export const Cascader = ({ options, ...props }: CascadeProps & { options?: unknown }) => (
  <CascadeSelectField {...props} options={parseCascadeOptions(options, 'label')} />
);

export const TreeSelect = ({ treeData, ...props }: CascadeProps & { treeData?: unknown }) => (
  <CascadeSelectField {...props} canSelectNonLeaf options={parseCascadeOptions(treeData, 'title')} />
);

function CascadeSelectField(props: CascadeProps & { options: CascadeOption[] }) {
  const { value, placeholder, options, multiple, canSelectNonLeaf, status = 'normal', ...item } = props;
  const picker = useCascadePickerModal();
  // Keys are strings, as are the parsed `values`, so a stored '1' finds an option whose value is
  // the number 1.
  const optionsByValue = mapOptionsByValue(options);
  const values = parseSelectedOptionValues(value);

  const open = () =>
    picker.show({
      data: options,
      multiple,
      canSelectNonLeaf,
      // Keeps selected values that are no longer among the options.
      chosen: multiple ? values.map(one => optionsByValue.get(one) ?? { label: one, value: one }) : undefined,
      // Selecting the values 1 and 2 stores '1,2'. Confirming with nothing ticked stores '', which
      // is parsed back to an empty list.
      onSelect: chosen => storeElementValue(props, chosen.map(option => option.value).join(',')),
    });

  return (
    <FormItem {...item} status={status}>
      <PickerField
        text={values.map(one => optionsByValue.get(one)?.label ?? one).join(',')}
        placeholder={toDisplayText(placeholder)}
        status={status}
        isBeside={item.labelPos === 'row'}
        onPress={open}
      />
      {picker.renderModal()}
    </FormItem>
  );
}
