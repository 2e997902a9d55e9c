import { wasErrorShown } from '@pelloq/http/core';
import { CardList } from '@pelloq/records/card-list';
import { Toast } from '@pelloq/ui-kit/toast';
import { useRef } from 'react';
import { useThirdJump } from '../partner-apps';
import { MessageCard, type MessageCardData } from './MessageCard';
import { useMessageContext } from './MessageContext';
import { type MessageRecord, type TodoRecord, useMessageList, useMessageRead, useTodoList } from './messageLists';
import { useReloadListOnCountChange } from './useReloadListOnCountChange';

type NoticeListProps = {
  /** Code of the application that has sent the notices, such as the one for orders. Omit it to list all notices. */
  appCode?: string;
  /** Latest response with the notice counts. Each new response reloads the list. Undefined while the list is hidden. */
  counts: object | undefined;
};

export function MessageList({ appCode, counts }: NoticeListProps) {
  const { pager } = useMessageList({ appCode });
  const list = useReloadListOnCountChange(pager, counts);
  const { requestRead } = useMessageRead();
  const { countRead, readIds, setRead } = useMessageContext();
  const openRecord = useOpenRecord();
  const isUnread = ({ id, status }: MessageRecord) => status === 'UN_READ' && !readIds.has(id);

  // A second press can arrive before the message is shown as read, and would be counted twice.
  const markedIds = useRef(new Set<MessageRecord['id']>());

  async function open(message: MessageRecord) {
    openRecord(message);
    if (!isUnread(message) || markedIds.current.has(message.id)) return;
    markedIds.current.add(message.id);
    setRead?.(message.id, true);
    try {
      await requestRead([String(message.id)]);
      countRead?.(message.appCode);
    } catch (failure) {
      markedIds.current.delete(message.id);
      setRead?.(message.id, false);
      if (!wasErrorShown(failure)) Toast.fail('设置通知未读失败!');
    }
  }

  return (
    <CardList
      {...pager}
      ref={list}
      getId={({ id }) => id}
      renderItem={({ item }) => (
        <MessageCard data={toCard(item)} isUnread={isUnread(item)} onPress={() => open(item)} />
      )}
    />
  );
}

export function TodoList({ appCode, counts, status }: NoticeListProps & { status: 'TODO' | 'DONE' }) {
  const { pager } = useTodoList({ appCode, status });
  const list = useReloadListOnCountChange(pager, counts);
  const openRecord = useOpenRecord();

  return (
    <CardList
      {...pager}
      ref={list}
      getId={({ date }) => date}
      renderItem={({ item }) => <MessageCard data={toCard(item)} onPress={() => openRecord(item)} />}
    />
  );
}

/** Returns a function that opens the partner app page that a notice links to. */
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
