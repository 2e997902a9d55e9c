import { useComponentColors } from '../theme';
import { PickerPanel, type PickerPanelProps } from './PickerPanel';
import { PickerWindow } from './PickerWindow';

export type PickerModalProps<Item extends object> = PickerPanelProps<Item> & {
  visible?: boolean;
};

/** Wheels in a sheet from the bottom; the choice starts from `values` at each opening. */
export function PickerModal<Item extends object>({ visible, ...panel }: PickerModalProps<Item>) {
  return (
    <PickerWindow title={panel.title} visible={visible} onRequestClose={panel.onRequestClose}>
      <PickerModalOverlay {...panel} />
    </PickerWindow>
  );
}

/** The panel in the theme's colours. */
export function PickerModalOverlay<Item extends object>({ textStyles, ...panel }: PickerPanelProps<Item>) {
  const colors = useComponentColors('Picker');

  return (
    <PickerPanel
      {...panel}
      textStyles={{
        cancle: [{ color: colors.cancleText }, textStyles?.cancle],
        title: [textStyles?.title, { color: colors.titleTxt }],
        confirm: [{ color: colors.confirmText }, textStyles?.confirm],
      }}
    />
  );
}
