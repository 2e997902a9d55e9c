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

/** Chooses whom to urge. */
export function useRemindSelector(processInstanceId: string) {
  const [visible, setVisible] = useState(false);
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

/** Lives as long as the selector is open, so that each opening shows who can be urged by then. */
function RemindUserList({ processInstanceId, onSelect, onClose }: RemindUserListProps) {
  const { data: users = [], ...query } = useRemindUsers(processInstanceId);
  const ready = users.filter(({ restsUntil }) => !restsUntil).map(({ remindUserId }) => remindUserId);
  const [chosen, setChosen] = useState<string[]>();
  const ticked = chosen ?? ready;

  const toggle = (id: string) =>
    setChosen(ticked.includes(id) ? ticked.filter(other => other !== id) : [...ticked, id]);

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
                checked={ticked.includes(user.remindUserId)}
                onPress={() => toggle(user.remindUserId)}
              />
            ))}
          </ScrollView>
        </Query>
      </View>
      <FooterOperate
        primaryTitle={`发送催办消息(${ticked.length}/${ready.length})`}
        primaryDisable={ticked.length === 0}
        onPrimaryPress={() => onSelect(ticked)}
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
