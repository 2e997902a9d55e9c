/*
 * Shows a form for a contact's name, phone and email in a bottom sheet and sends the result
 * through `update`. The typed values live in the form until submit, which validates them, closes
 * the sheet and starts the request. If that fails, the values come back as `failedContact`, which
 * opens the sheet again without the parent's `visible`.
 */
import { AppButton } from '@pelloq/forms/app-button';
import { PrimaryLoading } from '@pelloq/look/loading';
import { useWrite } from '@pelloq/records/write';
import { KeyboardAwareScrollView } from '@pelloq/ui-kit/keyboard';
import { Modal } from '@pelloq/ui-kit/modal';
import { Text } from '@pelloq/ui-kit/text';
import { TitledSheet } from '@pelloq/ui-kit/titled-sheet';
import { Toast } from '@pelloq/ui-kit/toast';
import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { Colors } from '../colors';
import type { Contact } from '../records';
import { FormTextRow } from './FormTextRow';
import { getContactValidationError } from './getContactValidationError';

type ContactInfoSheetProps = {
  visible: boolean;
  onRequestClose: () => void;
  /** Values that the form is filled with each time it opens. */
  initParams: Contact;
  update: (contact: Contact) => Promise<void>;
};

/**
 * Bottom sheet for updating the supplier's contact person for a bid. Closes on submit, and reopens with the entered
 * values if the request fails.
 */
export function ContactInfoSheet({ visible, onRequestClose, initParams, update }: ContactInfoSheetProps) {
  // Set only after a failed request. While it holds a contact, the sheet stays open even with
  // `visible` false, and the form starts from it instead of `initParams`.
  const [failedContact, setFailedContact] = useState<Contact>();
  // `reopen` gets the submitted contact and returns a callback, so the values stay bound to the
  // request that failed.
  const submission = useWrite(update, { done: '更新信息成功', reopen: contact => () => setFailedContact(contact) });

  // Clears both reasons for being open; with `failedContact` left in place, the sheet could not be
  // closed after a failure.
  function close() {
    setFailedContact(undefined);
    onRequestClose();
  }

  function submit(contact: Contact) {
    Keyboard.dismiss();
    // An invalid contact leaves the sheet open with its text intact and sends nothing.
    const error = getContactValidationError(contact);
    if (error) return Toast.fail(error);
    close();
    submission.run(contact);
  }

  return (
    <>
      {submission.running && <PrimaryLoading />}
      <Modal
        aria-label="确认联系方式"
        visible={visible || failedContact !== undefined}
        onRequestClose={close}
        height={500}
      >
        <TitledSheet title="确认联系方式" onClose={close} style={styles.sheet}>
          <ContactForm initial={failedContact ?? initParams} onSubmit={submit} />
        </TitledSheet>
      </Modal>
    </>
  );
}

/**
 * Copies `initial` into state on mount only, so a new `initial` doesn't overwrite text in a
 * mounted form.
 */
function ContactForm({ initial, onSubmit }: { initial: Contact; onSubmit: (contact: Contact) => void }) {
  const [contact, setContact] = useState(initial);
  const field = (name: keyof Contact) => ({
    required: true,
    value: contact[name],
    // Builds on the last state, so quick changes to two fields don't undo each other.
    onChangeText: (text: string) => setContact(last => ({ ...last, [name]: text })),
  });

  return (
    <KeyboardAwareScrollView contentContainerStyle={styles.form}>
      <FormTextRow {...field('name')} title="联系人" placeholder="请输入联系人姓名" maxLength={50} />
      <FormTextRow
        {...field('phone')}
        title="手机号"
        placeholder="请输入联系人手机号"
        maxLength={11}
        keyboardType="numeric"
      />
      <FormTextRow
        {...field('email')}
        title="邮箱"
        placeholder="请输入联系人邮箱"
        keyboardType="email-address"
        autoCapitalize="none"
      />
      <Text style={styles.tip}>报名阶段如需变更投标联系人及联系方式 请在此处及时更新！</Text>
      <View style={styles.button}>
        <AppButton text="确认更新" onPress={() => onSubmit(contact)} />
      </View>
    </KeyboardAwareScrollView>
  );
}

const styles = StyleSheet.create({
  sheet: { flex: 1 },
  form: { flexGrow: 1, paddingHorizontal: 16, paddingBottom: 16 },
  tip: {
    marginTop: 'auto',
    paddingVertical: 24,
    paddingHorizontal: 40,
    fontSize: 13,
    lineHeight: 20,
    textAlign: 'center',
    color: Colors.PlaceholderTextColor,
  },
  button: { flexDirection: 'row' },
});
