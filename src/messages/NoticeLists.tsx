import { Toast } from '@pelloq/ui-kit/toast';
import { StyleSheet, View } from 'react-native';
import { QueryPagingList } from '../paged-list';
import { useThirdJump } from '../partner-apps';
import { MessageCard, type MessageCardData } from './MessageCard';
import { useMessageContext } from './MessageContext';
import { type MessageRecord, type TodoRecord, useMessageList, useMessageRead, useTodoList } from './messageLists';

export function MessageList({ appCode }: { appCode?: string }) {
  const { pager } = useMessageList({ appCode });
  const { requestRead } = useMessageRead();
  const { countRead } = useMessageContext();
  const openRecord = useOpenRecord();

  async function open(message: MessageRecord) {
    openRecord(message);
    if (message.status !== 'UN_READ') return;
    try {
      await requestRead([String(message.id)]);
      pager.setData(pager.data.map(row => (row.id === message.id ? { ...row, status: 'READ' } : row)));
      countRead?.(message.appCode);
    } catch {
      Toast.fail('设置通知未读失败!');
    }
  }

  return (
    <QueryPagingList
      {...pager}
      {...listLook}
      keyExtractor={message => `${message.id}`}
      renderItem={({ item }) => (
        <MessageCard data={{ ...toCard(item), status: item.status }} onPress={() => open(item)} />
      )}
    />
  );
}

export function TodoList({ appCode, status }: { appCode?: string; status: 'TODO' | 'DONE' }) {
  const { pager } = useTodoList({ appCode, status });
  const openRecord = useOpenRecord();

  return (
    <QueryPagingList
      {...pager}
      {...listLook}
      keyExtractor={(todo, index) => `${todo.date} ${index}`}
      renderItem={({ item }) => <MessageCard data={toCard(item)} onPress={() => openRecord(item)} />}
    />
  );
}

/** Opens the application that a row belongs to. */
function useOpenRecord() {
  const { handleAPPJump } = useThirdJump();
  return ({ appKey = '', appUrl, mobileType }: TodoRecord) =>
    handleAPPJump({ ticketFlag: Boolean(appKey), innerAppKey: appKey, jumpUrl: appUrl, type: mobileType });
}

const toCard = ({ title, date, content, buttonTips, appUrl }: TodoRecord): MessageCardData => ({
  title,
  msgTime: date,
  msgContent: content,
  actionText: buttonTips,
  appUrl,
});

const styles = StyleSheet.create({
  list: { flex: 1 },
  content: { padding: 12 },
  gap: { height: 12 },
});

const listLook = {
  style: styles.list,
  contentContainerStyle: styles.content,
  ItemSeparatorComponent: () => <View style={styles.gap} />,
};
