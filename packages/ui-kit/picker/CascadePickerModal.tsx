import { Palette } from '../theme';
import type { PickerModalProps } from './PickerModal';
import { PickerPanel } from './PickerPanel';
import { PickerWindow } from './PickerWindow';

export type CascadePickerModalProps<Item extends object> = Omit<PickerModalProps<Item>, 'cascade'>;

/** Picker for the levels of a tree, one wheel per level. Its header has fixed colors instead of those of the theme. */
export function CascadePickerModal<Item extends object>({
  visible,
  title = '',
  textStyles,
  ...panel
}: CascadePickerModalProps<Item>) {
  return (
    <PickerWindow title={title} visible={visible} onRequestClose={panel.onRequestClose}>
      <PickerPanel
        {...panel}
        cascade
        title={title}
        textStyles={{
          cancle: [{ color: Palette.Text.Subordinate }, textStyles?.cancle],
          title: [{ color: Palette.Text.Primary }, textStyles?.title],
          confirm: [{ color: Palette.Text.Blue }, textStyles?.confirm],
        }}
      />
    </PickerWindow>
  );
}
