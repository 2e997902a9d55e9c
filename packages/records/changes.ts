import { useState, useSyncExternalStore } from 'react';

/** Subjects with a pending change. A subject is the name of what is changed, such as a record with its ID. */
const pending = new Set<string>();
const changeCounts = new Map<string, number>();
const listeners = new Set<() => void>();

function notify() {
  for (const listener of listeners) listener();
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

export const isWritePending = (subject: string) => pending.has(subject);

export function markWriteStarted(subject: string) {
  pending.add(subject);
  notify();
}

export function markWriteEnded(subject: string, hasSucceeded: boolean) {
  pending.delete(subject);
  if (hasSucceeded) changeCounts.set(subject, (changeCounts.get(subject) ?? 0) + 1);
  notify();
}

/**
 * Returns whether a subject is being changed (`running`), even from another screen, and whether `record` is outdated.
 * `record` is the loaded record that the caller renders. It is outdated if the subject has been changed since the
 * record was first rendered.
 */
export function useWriteStatus(subject: string, record?: object) {
  const running = useSyncExternalStore(subscribe, () => isWritePending(subject));
  const changeCount = useSyncExternalStore(subscribe, () => changeCounts.get(subject));
  const [rendered, setRendered] = useState({ record, changeCount });
  if (rendered.record !== record) setRendered({ record, changeCount });
  return { running, isOutdated: record !== undefined && rendered.changeCount !== changeCount };
}
