import { useEmitter } from '@pelloq/ui-kit/emitter';
import { createContext, type ReactNode, use, useEffect, useState } from 'react';
import { EMITTER_MESSAGE_COUNT } from './events';

export type Counts = {
  /** By application code; missing when the service has left out their list. */
  applications?: Record<string, number>;
  /** What the service counts in all, which may be more than it lists by application. */
  total: number;
};

type MessageContextState = {
  messageCounts?: Counts;
  todoCounts?: Counts;
  /** A new answer replaces all counts: an application that it doesn't list counts no more. */
  setMessageCounts?: (counts: Counts) => void;
  setTodoCounts?: (counts: Counts) => void;
  /** Takes one unread message off an application's count. */
  countRead?: (appCode: string) => void;
  /** Messages read since the screen opened, by id: every list that holds one shows it so. */
  readIds: ReadonlySet<number>;
  setRead?: (id: number, isRead: boolean) => void;
};

const MessageContext = createContext<MessageContextState>({ readIds: new Set() });

export const useMessageContext = () => use(MessageContext);

export function sum({ applications, total }: Counts = { total: 0 }) {
  return applications ? Object.values(applications).reduce((all, count) => all + count, 0) : total;
}

/** Holds the live counts of the message screen and tells the main screen their sum. */
export function MessageProvider({ children }: { children: ReactNode }) {
  const [messageCounts, setMessageCounts] = useState<Counts>();
  const [todoCounts, setTodoCounts] = useState<Counts>();
  const [readIds, setReadIds] = useState<ReadonlySet<number>>(new Set());
  const total = sum(messageCounts) + sum(todoCounts);

  const { emit } = useEmitter(EMITTER_MESSAGE_COUNT);
  // biome-ignore lint/correctness/useExhaustiveDependencies: told with each change of the counts, also of an equal sum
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
