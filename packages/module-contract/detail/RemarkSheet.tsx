/*
 * Asks for a remark in a bottom sheet and hands it to the caller. `RemarkSheet` controls
 * visibility and closing, and `RemarkForm` keeps the typed text in its own state. The form is
 * keyed by `number`, so a new number mounts a fresh form that starts from `remark`. Sending the
 * remark is left to `onConfirm`.
 */
import { useApplicationContext } from '@pelloq/application';
import { AppButton } from '@pelloq/forms/app-button';
import { TextArea } from '@pelloq/ui-kit/input';
import { Modal } from '@pelloq/ui-kit/modal';
import { KeyboardSpacer } from '@pelloq/ui-kit/overlay';
import { Text } from '@pelloq/ui-kit/text';
import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { Colors } from '../colors';

type RemarkSheetProps = {
  visible: boolean;
  /** Changes each time the sheet opens, which resets the form to the given `remark`. */
  number: number;
  remark: string;
  /**
   * Blocks confirming while the remark is blank; a remark of spaces alone counts as blank.
   */
  isRequired: boolean;
  onConfirm: (remark: string) => void;
  onClose: () => void;
};

/** Bottom sheet for the remark that the supplier adds when confirming or rejecting a contract. */
export function RemarkSheet({ visible, number, onClose, ...form }: RemarkSheetProps) {
  // Shared by the cancel button, the confirm button and the modal's own close request, so the
  // keyboard is dismissed in every case.
  function close() {
    Keyboard.dismiss();
    onClose();
  }

  return (
    <Modal aria-label="备注" visible={visible} onRequestClose={close}>
      <RemarkForm key={number} {...form} onClose={close} />
      <KeyboardSpacer />
    </Modal>
  );
}

function RemarkForm({ remark: initial, isRequired, onConfirm, onClose }: Omit<RemarkSheetProps, 'visible' | 'number'>) {
  const isSibling = useApplicationContext().appName === 'tandrel';
  // The initial text is read on mount only. A changed `remark` with the same `number` has no
  // effect on an open form.
  const [remark, setRemark] = useState(initial);

  return (
    <View style={styles.form}>
      <Text style={styles.label}>
        {isRequired && <Text style={styles.required}>* </Text>}
        备注：
      </Text>
      <TextArea value={remark} onChangeValue={setRemark} maxLength={150} placeholder="请填写备注" />
      <View style={styles.buttons}>
        <AppButton text="取消" plain shape="round" onPress={onClose} />
        <AppButton
          text="确认"
          shape="round"
          disable={isRequired && remark.trim() === ''}
          themeColor={isSibling ? Colors.AccentColor : Colors.InfoColor}
          // Prevents a second press while the sheet is still sliding away.
          debounceTime={3000}
          debounceOption={{ leading: true, trailing: false }}
          onPress={() => {
            // Passes the text as typed, without trimming, and closes the sheet without waiting for
            // a result.
            onConfirm(remark);
            onClose();
          }}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: 12, padding: 16 },
  label: { fontSize: 15, fontWeight: '500', color: Colors.PrimaryFontColor },
  required: { color: Colors.ErrorColor },
  buttons: { flexDirection: 'row', gap: 12, marginTop: 8 },
});
