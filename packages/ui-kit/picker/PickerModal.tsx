import { useComponentColors } from '../theme';
import { PickerPanel, type PickerPanelProps } from './PickerPanel';
import { PickerWindow } from './PickerWindow';

export type PickerModalProps<Item extends object> = PickerPanelProps<Item> & {
  visible?: boolean;
};

/** Bottom sheet with picker wheels. Whenever it opens, the selection is reset to `values`. */
export function PickerModal<Item extends object>({ visible, ...panel }: PickerModalProps<Item>) {
  return (
    <PickerWindow title={panel.title} visible={visible} onRequestClose={panel.onRequestClose}>
      <PickerModalOverlay {...panel} />
    </PickerWindow>
  );
}

/** Picker panel with the colors of the theme. */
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
