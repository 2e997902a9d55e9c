import { useEmitter } from '@pelloq/ui-kit/emitter';
import { createContext, type ReactNode, use, useEffect, useState } from 'react';
import { EMITTER_MESSAGE_COUNT } from './events';

export type NoticeCounts = {
  /**
   * Number of notices from each application, by application code. Undefined if the service has returned no list of
   * applications.
   */
  applications?: Record<string, number>;
  /** Total reported by the service. It can be higher than the sum of the listed applications. */
  total: number;
};

type MessageContextState = {
  messageCounts?: NoticeCounts;
  todoCounts?: NoticeCounts;
  /** Replaces all message counts with those of a new response. */
  setMessageCounts?: (counts: NoticeCounts) => void;
  setTodoCounts?: (counts: NoticeCounts) => void;
  /** Subtracts one unread message from an application's count. */
  countRead?: (appCode: string) => void;
  /** Ids of the messages read since the screen opened. All message lists show them as read. */
  readIds: ReadonlySet<number>;
  setRead?: (id: number, isRead: boolean) => void;
};

const MessageContext = createContext<MessageContextState>({ readIds: new Set() });

export const useMessageContext = () => use(MessageContext);

export function getNoticeTotal({ applications, total }: NoticeCounts = { total: 0 }) {
  return applications ? Object.values(applications).reduce((all, count) => all + count, 0) : total;
}

/** Provides the current counts to the message screen and sends their sum to the main screen's badge. */
export function MessageProvider({ children }: { children: ReactNode }) {
  const [messageCounts, setMessageCounts] = useState<NoticeCounts>();
  const [todoCounts, setTodoCounts] = useState<NoticeCounts>();
  const [readIds, setReadIds] = useState<ReadonlySet<number>>(new Set());
  const total = getNoticeTotal(messageCounts) + getNoticeTotal(todoCounts);

  const { emit } = useEmitter(EMITTER_MESSAGE_COUNT);
  // biome-ignore lint/correctness/useExhaustiveDependencies: has to emit after each change, even with an equal sum
  useEffect(() => emit(total), [messageCounts, todoCounts]);

  const countRead = (appCode: string) =>
    setMessageCounts(counts => {
      const count = counts?.applications?.[appCode] ?? 0;
      if (!counts || count === 0) return counts;
      return { applications: { ...counts.applications, [appCode]: count - 1 }, total: counts.total - 1 };
    });

  const setRead = (id: number, isRead: boolean) =>
    setReadIds(ids => new Set(isRead ? [...ids, id] : [...ids].filter(other => other !== id)));

  const state = { messageCounts, todoCounts, setMessageCounts, setTodoCounts, countRead, readIds, setRead };
  return <MessageContext value={state}>{children}</MessageContext>;
}
