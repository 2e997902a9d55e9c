/*
 * Provides a sheet in which the user picks the approvers to remind. `show` stores the caller's
 * callbacks and opens the sheet, whose list loads the approvers and keeps the selection.
 * Confirming closes the sheet and passes the selected IDs to the callback; sending the reminder is
 * left to the caller. The caller also has to render the result of `renderModal`, or `show` has no
 * visible effect.
 */
import { Modal } from '@pelloq/ui-kit/modal';
import { Query } from '@pelloq/ui-kit/query';
import { ScrollView } from '@pelloq/ui-kit/scroll-view';
import { Text } from '@pelloq/ui-kit/text';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../../colors';
import { FooterOperate } from '../../controls/FooterOperate';
import { RemindUserRow } from './RemindUserRow';
import { useRemindUsers } from './useRemindUsers';

type Callbacks = { onSelect?: (userIds: string[]) => void };

/** Returns a sheet for selecting the approvers to remind. */
export function useRemindSelector(processInstanceId: string) {
  const [visible, setVisible] = useState(false);
  // Kept in state because the callback arrives with `show` but is called only when the user
  // confirms.
  const [callbacks, setCallbacks] = useState<Callbacks>({});
  const close = () => setVisible(false);

  return {
    show(next: Callbacks) {
      setCallbacks(next);
      setVisible(true);
    },
    renderModal: () => (
      <Modal aria-label="选择催办人" visible={visible} onRequestClose={close}>
        <RemindUserList
          processInstanceId={processInstanceId}
          onClose={close}
          onSelect={userIds => {
            close();
            callbacks.onSelect?.(userIds);
          }}
        />
      </Modal>
    ),
  };
}

type RemindUserListProps = {
  processInstanceId: string;
  onSelect: (userIds: string[]) => void;
  onClose: () => void;
};

/** Mounted only while the sheet is open, so that each opening reloads the list. */
function RemindUserList({ processInstanceId, onSelect, onClose }: RemindUserListProps) {
  // While the list is loading, `users` is empty, so nothing is selected and the primary button is
  // disabled.
  const { data: users = [], ...query } = useRemindUsers(processInstanceId);
  // Approvers who are still resting can't be selected and don't count in the button's total.
  const available = users.filter(({ restsUntil }) => !restsUntil).map(({ remindUserId }) => remindUserId);
  // Undefined until the user first toggles a row. An initial array would be fixed before the
  // approvers have loaded.
  const [selected, setSelected] = useState<string[]>();
  // Everyone available is selected by default. With three approvers of whom one is resting, the
  // button shows 2/2, and 1/2 after one is unchecked.
  const selectedIds = selected ?? available;

  // Starts from `selectedIds` and not from `selected`, so that the first press removes one
  // approver from the default selection and keeps the others.
  const toggle = (id: string) =>
    setSelected(selectedIds.includes(id) ? selectedIds.filter(other => other !== id) : [...selectedIds, id]);

  return (
    <View style={styles.panel}>
      <Text style={styles.title}>选择催办人</Text>
      <View style={styles.list}>
        <Query queryResult={query}>
          <ScrollView>
            {users.map(user => (
              <RemindUserRow
                key={user.remindUserId}
                user={user}
                checked={selectedIds.includes(user.remindUserId)}
                onPress={() => toggle(user.remindUserId)}
              />
            ))}
          </ScrollView>
        </Query>
      </View>
      <FooterOperate
        primaryTitle={`发送催办消息(${selectedIds.length}/${available.length})`}
        primaryDisable={selectedIds.length === 0}
        onPrimaryPress={() => onSelect(selectedIds)}
        secondTitle="取消"
        onSecondPress={onClose}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { height: 480 },
  title: { paddingVertical: 16, fontSize: 17, fontWeight: 'bold', textAlign: 'center', color: Colors.Text },
  list: { flex: 1 },
});
