/*
 * Displays the selected members in a sheet and edits a draft of the selection, not the selection
 * itself. The parent opens the sheet through the `show` handle, which copies `value` into the
 * draft. Removing members changes the draft, and confirming passes it to `onChange` and closes the
 * sheet. Closing it in another way leaves the parent's selection unchanged.
 */
import { Modal } from '@pelloq/ui-kit/modal';
import { ScrollView } from '@pelloq/ui-kit/scroll-view';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { type Ref, useImperativeHandle, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Colors } from '../colors';
import { ApprovalMemberItem2 } from '../controls/ApprovalMemberItem2';
import type { ApprovalMember } from '../records';

export type ConfirmModalHandle = { show: () => void };

type ConfirmModalProps = {
  ref: Ref<ConfirmModalHandle>;
  value: ApprovalMember[];
  /** Role name to display for every member. */
  roleName?: string;
  onChange: (members: ApprovalMember[]) => void;
};

/**
 * Bottom sheet with the selected members, where they can be removed. The changes apply only after the user has
 * confirmed them.
 */
export function ConfirmModal({ ref, value, roleName, onChange }: ConfirmModalProps) {
  const { height } = useWindowDimensions();
  const [visible, setVisible] = useState(false);
  // This initial value is replaced each time the sheet opens, so changes to `value` don't reach
  // the draft while it is open.
  const [members, setMembers] = useState(value);
  const close = () => setVisible(false);

  // There is no dependency list, so the handle is renewed with each render and `show` copies the
  // latest `value`.
  useImperativeHandle(ref, () => ({
    show() {
      // Without this copy, the sheet would reopen with an outdated draft. If A and B are selected
      // and B is removed without confirming, the draft is just A, but reopening must display A and
      // B again.
      setMembers(value);
      setVisible(true);
    },
  }));

  // The title and the count use the draft, so they go down with each removal. Members are removed
  // by `id`, which is also their key and must be unique.
  return (
    <Modal aria-label={`已选${members.length}人`} visible={visible} height={height * 0.6} onRequestClose={close}>
      <View style={styles.head}>
        <Text style={styles.title}>
          已选<Text style={styles.count}>{members.length}</Text>人
        </Text>
        <Touchable
          onPress={() => {
            onChange(members);
            close();
          }}
          style={styles.confirm}
        >
          <Text style={styles.confirmTitle}>确认</Text>
        </Touchable>
      </View>
      <ScrollView contentContainerStyle={styles.members}>
        {members.map(({ id, name, orgName, position }) => (
          <ApprovalMemberItem2
            key={id}
            name={name}
            roleName={roleName}
            companyName={orgName}
            job={position}
            onDelete={() => setMembers(members.filter(member => member.id !== id))}
          />
        ))}
      </ScrollView>
    </Modal>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', padding: 16, paddingBottom: 8 },
  title: { fontSize: 17, fontWeight: 'bold', color: Colors.Text },
  count: { color: Colors.PrimaryColor },
  confirm: { paddingHorizontal: 16, paddingVertical: 7, borderRadius: 4, backgroundColor: Colors.PrimaryColor },
  confirmTitle: { fontSize: 14, color: Colors.White },
  members: { paddingHorizontal: 12, paddingBottom: 16 },
});
